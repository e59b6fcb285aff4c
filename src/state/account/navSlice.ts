import type { Action } from '@/core/action';

export type NavState = {};

export const initialState: NavState = {};

export function nav(state: NavState = initialState, _action: Action): NavState {
  return state;
}
