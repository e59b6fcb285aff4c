import type { Action } from '@/core/action';

export type AlbumsState = {};

export const initialState: AlbumsState = {};

export function albums(state: AlbumsState = initialState, _action: Action): AlbumsState {
  return state;
}
