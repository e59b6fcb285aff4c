import type { Store } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { NewAlbum, UploadItem } from '@/core/records/uploadRecords';
import { isReplaced } from '@/core/replaced';
import i18n from '@/i18n/i18n';
import { toastsOf } from '../notifications/toastHooks';
import type { RootState } from '../rootState';

export type AppStore = Pick<Store<RootState, Action>, 'dispatch' | 'getState'>;

export function assignToFrames({ dispatch }: AppStore, playlistId: number, frameIds: number[]) {
  if (frameIds.length === 0) return;
  // A list that was asked for before the assignment may come after it and say that no frame has the album.
  const resolve = () => dispatch({ type: types.GET_PLAYLISTS });
  dispatch({
    type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT,
    key: `createPlaylist_${frameIds.join('')}`,
    payload: { frameIds, playlistIds: [playlistId], operation: 'add', resolve },
  });
}

export function sendPhotos({ dispatch }: AppStore, playlistId: number, items: UploadItem[]) {
  if (items.length === 0) return;
  const reject = () => toastsOf(dispatch).fail(i18n.t('contents.uploadFailed'));
  dispatch({
    type: types.UPLOAD_ITEMS,
    payload: { items, playlistIds: [playlistId], friends: [], albumId: 0, reject },
  });
}

/** For an album that is made when the page that has asked for it is gone. */
export function fillUnseen(store: AppStore, playlistId: number | undefined, { frameIds, items }: NewAlbum) {
  if (playlistId === undefined) return;
  assignToFrames(store, playlistId, frameIds);
  sendPhotos(store, playlistId, items);
  const { newAlbum } = store.getState().assets;
  // What is picked by now belongs to another task.
  if (newAlbum?.items !== items) return;
  store.dispatch(
    newAlbum.isLeft
      ? { type: types.KEEP_NEW_ALBUM, payload: undefined }
      : { type: types.CLEAR_SELECTED_ASSETS },
  );
}

/** For an album whose response does not come, when the page that has asked for it is gone. */
export function leaveAlbum({ dispatch }: AppStore, album: NewAlbum, failure: unknown) {
  if (album.items.length === 0) toastsOf(dispatch).fail(failure);
  else if (!isReplaced(failure))
    dispatch({ type: types.KEEP_NEW_ALBUM, payload: { ...album, isLeft: true } });
}
