/*
 * Turns the parameters of the creation screens into one request for a plain or a connected album
 * and returns a promise of the response. The name is checked first, then an album with photos is
 * put aside in the store, and only then does the request go out.
 */
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { NewAlbum } from '@/core/records/uploadRecords';
import { googleSource } from '@/core/upload/googleSource';
import i18n from '@/i18n/i18n';
import type {
  CreatedAlbum,
  CreatePlaylistLoaderParams,
  NewAlbumParams,
} from '@/navigation/params/playlistsRouteParams';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { AppStore } from '@/state/playlists/fillAlbum';
import { selectIsNameTaken } from '@/state/playlists/lostAlbum';

function creation({
  playlistName: name = '',
  isConnectedAlbum,
  collection,
  size,
}: NewAlbumParams): ActionOf<'CREATE_PLAYLIST'> | ActionOf<'CREATE_DYNAMIC_PLAYLIST'> {
  if (!isConnectedAlbum) return { type: types.CREATE_PLAYLIST, payload: { name } };
  // The fields of `source` are spread into the payload: the id 'AF1QipN' adds `albumId`, while
  // 'PETS' adds `categoryId`.
  const { event, source } = googleSource(collection?.id);
  analytics.logEvent(event);
  return { type: types.CREATE_DYNAMIC_PLAYLIST, payload: { name, size, ...source } };
}

/**
 * Assets count only when `uploadAssets` is set; otherwise the album has no items.
 */
export const newAlbumOf = ({
  playlistName: name = '',
  frameIds = [],
  uploadAssets,
  assets = [],
}: CreatePlaylistLoaderParams): NewAlbum => ({ name, frameIds, items: uploadAssets ? assets : [] });

export async function requestNewAlbum(
  store: AppStore,
  params: CreatePlaylistLoaderParams,
): Promise<CreatedAlbum> {
  // Inside an async function the throw becomes a rejection, here with the translated text itself
  // and not an Error.
  if (selectIsNameTaken(store.getState(), params.playlistName ?? '')) {
    throw i18n.t('playlists.playlistNamesExists');
  }
  const album = newAlbumOf(params);
  if (album.items.length > 0) store.dispatch({ type: types.KEEP_NEW_ALBUM, payload: album });
  return dispatchPromise(creation(params), store.dispatch);
}
