import type { Action } from '@/core/action';

export type BadgesState = {};

export const initialState: BadgesState = {};

export function badges(state: BadgesState = initialState, _action: Action): BadgesState {
  return state;
}
