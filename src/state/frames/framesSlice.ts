import type { Action } from '@/core/action';

export type FramesState = {};

export const initialState: FramesState = {};

export function frames(state: FramesState = initialState, _action: Action): FramesState {
  return state;
}
