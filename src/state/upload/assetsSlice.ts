import type { Action } from '@/core/action';

export type AssetsState = {};

export const initialState: AssetsState = {};

export function assets(state: AssetsState = initialState, _action: Action): AssetsState {
  return state;
}
