import { useRef } from 'react';
import { useStore } from 'react-redux';
import { Loader } from '@/components/loader/Loader';
import { useHardwareBack } from '@/components/useHardwareBack';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useRouteParams } from '@/navigation/navigation';
import type { CreatedAlbum } from '@/navigation/params/playlistsRouteParams';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import { fillUnseen, leaveAlbum } from '@/state/playlists/fillAlbum';
import type { RootState } from '@/state/rootState';
import { finishNewAlbum, idOf } from './finishNewAlbum';
import { newAlbumOf, requestNewAlbum } from './requestNewAlbum';

/** Makes the album behind a busy card; the steps before it stay as they were if that fails. */
export function CreatePlaylistLoader() {
  const params = useRouteParams<'CreatePlaylistLoader'>();
  const store = useStore<RootState, Action>();
  const toast = useToast();
  const close = useCloseScreen();
  // The album is made all the same; whoever left could not find out, and its photos would never follow.
  useHardwareBack(() => {});
  const isAnswered = useRef(false);
  const album = newAlbumOf(params);
  function finish(created: CreatedAlbum) {
    isAnswered.current = true;
    finishNewAlbum(store, params, created);
  }
  function sayFailure(error: unknown) {
    isAnswered.current = true;
    if (album.items.length > 0) store.dispatch({ type: types.KEEP_NEW_ALBUM, payload: undefined });
    toast.fail(error);
    params.onError?.();
  }
  return (
    <Loader
      navigation={{ goBack: close }}
      callback={(resolve, reject) =>
        requestNewAlbum(store, params).then(
          created => {
            resolve(created);
            if (!isAnswered.current) fillUnseen(store, idOf(created), album);
          },
          failure => {
            reject(failure);
            if (!isAnswered.current) leaveAlbum(store, album, failure);
          },
        )
      }
      resolve={created => finish(created as CreatedAlbum)}
      reject={sayFailure}
    />
  );
}
