import type { Action } from '@/core/action';

export type RedirectState = {};

export const initialState: RedirectState = {};

export function redirect(state: RedirectState = initialState, _action: Action): RedirectState {
  return state;
}
