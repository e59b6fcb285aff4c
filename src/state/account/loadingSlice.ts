import type { Action } from '@/core/action';

export type LoadingState = {};

export const initialState: LoadingState = {};

export function loading(state: LoadingState = initialState, _action: Action): LoadingState {
  return state;
}
