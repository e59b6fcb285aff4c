import type { Action } from '@/core/action';

export type PlaylistsState = {};

export const initialState: PlaylistsState = {};

export function playlists(state: PlaylistsState = initialState, _action: Action): PlaylistsState {
  return state;
}
