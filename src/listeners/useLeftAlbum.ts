import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { kindOf } from '@/core/failure';
import type { NewAlbum } from '@/core/records/uploadRecords';
import { isReplaced } from '@/core/replaced';
import i18n from '@/i18n/i18n';
import { mediaPicker } from '@/platform/mediaPicker';
import { dispatchPromise } from '@/state/dispatchPromise';
import { toastsOf } from '@/state/notifications/toastHooks';
import { type AppStore, fillUnseen } from '@/state/playlists/fillAlbum';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectUploadItems } from '@/state/selectors';

/** The one whose response is on its way; neither new screens nor a new connection may ask for it once more. */
let asked: NewAlbum | undefined;

async function finishAlbum(store: AppStore, album: NewAlbum) {
  const { dispatch } = store;
  const forget = () => void dispatch({ type: types.KEEP_NEW_ALBUM, payload: undefined });
  if (!album.items.some(({ fullFilePath }) => mediaPicker.isThere(fullFilePath))) {
    forget();
    return toastsOf(dispatch).fail(i18n.t('contents.uploadFailed'));
  }
  const request = { type: types.CREATE_PLAYLIST, payload: { name: album.name } } as const;
  asked = album;
  try {
    const { playlist } = await dispatchPromise(request, dispatch);
    fillUnseen(store, playlist.id, album);
  } catch (failure) {
    // Without a response, the next connection or the next start tries again.
    if (isReplaced(failure) || kindOf(failure) !== 'refused') return;
    forget();
    toastsOf(dispatch).fail(failure);
  } finally {
    asked = undefined;
  }
}

/** Goes on with a new album whose response no page has heard: the service may have made it, and its photos wait here. */
export function useLeftAlbum() {
  const store = useStore<RootState, Action>();
  const isConnected = useSelector(selectIsConnected);
  const album = useSelector(({ assets }: RootState) => assets.newAlbum);
  // A new upload would take the place of one that an ended process has left, and that has not gone on yet.
  const isUploading = useSelector((state: RootState) => selectUploadItems(state).length > 0);
  useEffect(() => {
    if (isConnected && !isUploading && album?.isLeft && album !== asked) void finishAlbum(store, album);
  }, [store, isConnected, isUploading, album]);
}
