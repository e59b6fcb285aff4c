import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { googleSource } from '@/core/upload/googleSource';
import i18n from '@/i18n/i18n';
import type { CreatedAlbum, NewAlbumParams } from '@/navigation/params/playlistsRouteParams';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import { selectIsNameTaken } from '@/state/playlists/lostAlbum';
import type { AppStore } from './newAlbumSteps';

function creation({
  playlistName: name = '',
  isConnectedAlbum,
  collection,
  size,
}: NewAlbumParams): ActionOf<'CREATE_PLAYLIST'> | ActionOf<'CREATE_DYNAMIC_PLAYLIST'> {
  if (!isConnectedAlbum) return { type: types.CREATE_PLAYLIST, payload: { name } };
  const { event, source } = googleSource(collection?.id);
  analytics.logEvent(event);
  return { type: types.CREATE_DYNAMIC_PLAYLIST, payload: { name, size, ...source } };
}

export async function requestNewAlbum(store: AppStore, params: NewAlbumParams): Promise<CreatedAlbum> {
  if (selectIsNameTaken(store.getState(), params.playlistName ?? '')) {
    throw i18n.t('playlists.playlistNamesExists');
  }
  return dispatchPromise(creation(params), store.dispatch);
}
