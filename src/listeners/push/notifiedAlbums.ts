import * as types from '@/core/actionTypes';
import type { Playlist } from '@/core/records/playlistRecords';
import { navigationRef } from '@/navigation/navigation';
import type { PushArrival } from './pushArrival';

/** A notification may be older than the end of its album. Nothing is said once the user has moved on. */
function sayGone({ navigation }: PushArrival, param: 'playlistId' | 'albumId', id: number) {
  const params: Record<string, unknown> = { ...navigationRef.getCurrentRoute()?.params };
  if (params[param] !== id) return;
  navigation.navigate('Photos');
  navigation.navigate('AlertDialog', { titleTl: 'playlists.playlistNoLongerExists' });
}

const stay = () => undefined;

export function showPlaylist(arrival: PushArrival, playlistId: number) {
  const { dispatch, navigation } = arrival;
  navigation.navigate('PlaylistContent', { playlistId });
  const resolve = ({ playlists }: { playlists: Playlist[] }) => {
    if (!playlists.some(({ id }) => id === playlistId)) sayGone(arrival, 'playlistId', playlistId);
  };
  dispatch({ type: types.GET_PLAYLISTS, key: 'notifiedPlaylist', payload: { resolve, reject: stay } });
}

/** The frame's own list decides: the album may be somebody else's, and so missing from the user's. */
export function showFramePlaylist(arrival: PushArrival, frameId: number, playlistId: number) {
  const { dispatch, navigation } = arrival;
  navigation.navigate('FramePlaylistContent', { playlistId, frameId });
  const resolve = ({ sharedFramePlaylists }: { sharedFramePlaylists: Playlist[] }) => {
    if (!sharedFramePlaylists.some(({ id }) => id === playlistId)) sayGone(arrival, 'playlistId', playlistId);
  };
  dispatch({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk: frameId, resolve, reject: stay } });
}

export function showAlbum(arrival: PushArrival, albumId: number) {
  const { dispatch, getState, navigation } = arrival;
  navigation.navigate('AlbumContent', { albumId });
  const resolve = () => {
    if (!getState().albums.albums.some(({ id }) => id === albumId)) sayGone(arrival, 'albumId', albumId);
  };
  dispatch({ type: types.GET_ALBUMS, payload: { resolve, reject: stay } });
}
