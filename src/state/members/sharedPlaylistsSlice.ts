import type { Action } from '@/core/action';

export type SharedPlaylistsState = {};

export const initialState: SharedPlaylistsState = {};

export function sharedPlaylists(
  state: SharedPlaylistsState = initialState,
  _action: Action,
): SharedPlaylistsState {
  return state;
}
