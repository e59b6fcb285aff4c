import type { Action } from '@/core/action';

export type BrazeState = {};

export const initialState: BrazeState = {};

export function braze(state: BrazeState = initialState, _action: Action): BrazeState {
  return state;
}
