import type { Action } from '@/core/action';

export type FacebookState = {};

export const initialState: FacebookState = {};

export function facebook(state: FacebookState = initialState, _action: Action): FacebookState {
  return state;
}
