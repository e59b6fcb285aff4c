import type { Action } from '@/core/action';

export type CaptionsState = {};

export const initialState: CaptionsState = {};

export function captions(state: CaptionsState = initialState, _action: Action): CaptionsState {
  return state;
}
