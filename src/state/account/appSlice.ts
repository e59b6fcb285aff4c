import type { Action } from '@/core/action';

export type AppState = {};

export const initialState: AppState = {};

export function app(state: AppState = initialState, _action: Action): AppState {
  return state;
}
