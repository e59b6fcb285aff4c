import { dispatchPromise } from '@/components/loader/dispatchPromise';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { GOOGLE_LIBRARY } from '@/core/playlists/playlistConstants';
import { GOOGLE_CATEGORIES } from '@/core/upload/googleCategories';
import i18n from '@/i18n/i18n';
import type { CreatedAlbum, NewAlbumParams } from '@/navigation/params/playlistsRouteParams';
import { analytics } from '@/platform/analytics';
import { selectPlaylists } from '@/state/selectors';
import { isNameTaken } from './isNameTaken';
import type { AppStore } from './newAlbumSteps';

function googleSource(id = ''): { event: string; source: { categoryId: string } | { albumId: string } } {
  if (GOOGLE_CATEGORIES.includes(id)) return { event: 'select_google_category', source: { categoryId: id } };
  if (id === GOOGLE_LIBRARY) return { event: 'select_google_recent_1000', source: { categoryId: id } };
  return { event: 'select_google_album', source: { albumId: id } };
}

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
  if (isNameTaken(selectPlaylists(store.getState()), params.playlistName ?? '')) {
    throw i18n.t('playlists.playlistNamesExists');
  }
  return dispatchPromise(creation(params), store.dispatch);
}
