import type { Action } from '@/core/action';

export type AbtestingState = {};

export const initialState: AbtestingState = {};

export function abtesting(state: AbtestingState = initialState, _action: Action): AbtestingState {
  return state;
}
