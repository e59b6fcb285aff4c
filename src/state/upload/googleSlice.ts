import type { Action } from '@/core/action';

export type GoogleState = {};

export const initialState: GoogleState = {};

export function google(state: GoogleState = initialState, _action: Action): GoogleState {
  return state;
}
