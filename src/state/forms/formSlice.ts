import type { Action } from '@/core/action';

export type FormState = {};

export const initialState: FormState = {};

export function form(state: FormState = initialState, _action: Action): FormState {
  return state;
}
