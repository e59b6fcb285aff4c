import type { Action } from '@/core/action';

export type LocaleState = {};

export const initialState: LocaleState = {};

export function locale(state: LocaleState = initialState, _action: Action): LocaleState {
  return state;
}
