/*
 * Tracks running list requests by turning action types into boolean flags. A table built at load
 * time maps each start, success and error type to one flag and its new value, and the reducer
 * looks the incoming type up there. A further request is tracked by adding its types to the table,
 * with no new case in the reducer.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';

/** Which list requests are under way, so that a list asks for one page at a time. */
export interface LoadingState {
  albums: { getAlbumContent: boolean };
  playlists: { getPlaylists: boolean; getPlaylistContent: boolean };
  socialData: { getSocialNames: boolean };
  /**
   * Absent from the initial state and created by the first feed request.
   */
  activityFeed?: { getActivityFeed: boolean };
  /** True once the navigator stands on the restored state. */
  reduxPersist: boolean;
}

const initialState: LoadingState = {
  albums: { getAlbumContent: false },
  playlists: { getPlaylists: false, getPlaylistContent: false },
  socialData: { getSocialNames: false },
  reduxPersist: false,
};

type Group = Exclude<keyof LoadingState, 'reduxPersist'>;
type Mark = [group: Group, flag: string, isLoading: boolean];

/**
 * Pairs each type with its mark: GET_PLAYLISTS becomes ['playlists', 'getPlaylists', true], and
 * its success and error types get the same mark with false.
 */
const marksOf = (group: Group, flag: string, started: string[], ended: string[]) => [
  ...started.map((type): [string, Mark] => [type, [group, flag, true]]),
  ...ended.map((type): [string, Mark] => [type, [group, flag, false]]),
];

const marks = new Map<string, Mark>([
  ...marksOf(
    'albums',
    'getAlbumContent',
    [types.GET_ALBUM_CONTENT],
    [types.GET_ALBUM_CONTENT_SUCCESS, types.GET_ALBUM_CONTENT_ERROR],
  ),
  ...marksOf(
    'playlists',
    'getPlaylists',
    [types.GET_PLAYLISTS],
    [types.GET_PLAYLISTS_SUCCESS, types.GET_PLAYLISTS_ERROR],
  ),
  ...marksOf(
    'playlists',
    'getPlaylistContent',
    [types.GET_PLAYLIST_CONTENT],
    [types.GET_PLAYLIST_CONTENT_SUCCESS, types.GET_PLAYLIST_CONTENT_ERROR],
  ),
  ...marksOf(
    'socialData',
    'getSocialNames',
    [types.GET_SOCIAL_NAMES],
    [types.GET_SOCIAL_NAMES_SUCCESS, types.GET_SOCIAL_NAMES_ERROR],
  ),
  ...marksOf(
    'activityFeed',
    'getActivityFeed',
    [types.GET_ACTIVITY_FEED, types.GET_ACTIVITY_FEED_WITH_RESOLVE],
    [types.GET_ACTIVITY_FEED_SUCCESS, types.GET_ACTIVITY_FEED_ERROR],
  ),
]);

export function loading(state: LoadingState = initialState, action: Action): LoadingState {
  if (action.type === types.SET_STORE_REHYDRATED) return { ...state, reduxPersist: action.payload };
  if (action.type === types.LOGOUT_SUCCESS) return initialState;
  const mark = marks.get(action.type);
  // Returning the same object for unrelated actions keeps subscribers from seeing a change.
  if (!mark) return state;
  const [group, flag, isLoading] = mark;
  // Copies the group so that its other flags survive. Spreading a group that is still undefined
  // adds nothing, which is why activityFeed may be missing.
  return { ...state, [group]: { ...state[group], [flag]: isLoading } };
}
