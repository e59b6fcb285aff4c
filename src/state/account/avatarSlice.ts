import type { Action } from '@/core/action';

export type AvatarState = {};

export const initialState: AvatarState = {};

export function avatar(state: AvatarState = initialState, _action: Action): AvatarState {
  return state;
}
