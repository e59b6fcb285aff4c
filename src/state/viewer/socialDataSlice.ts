import type { Action } from '@/core/action';

export type SocialDataState = {};

export const initialState: SocialDataState = {};

export function socialData(state: SocialDataState = initialState, _action: Action): SocialDataState {
  return state;
}
