import type { Action } from '@/core/action';

export type SystemMessageState = {};

export const initialState: SystemMessageState = {};

export function systemMessage(state: SystemMessageState = initialState, _action: Action): SystemMessageState {
  return state;
}
