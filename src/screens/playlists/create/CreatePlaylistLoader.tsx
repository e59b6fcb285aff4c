import { useRef } from 'react';
import { useStore } from 'react-redux';
import { Loader } from '@/components/loader/Loader';
import { useHardwareBack } from '@/components/useHardwareBack';
import type { Action } from '@/core/action';
import { useRouteParams } from '@/navigation/navigation';
import type { CreatedAlbum } from '@/navigation/params/playlistsRouteParams';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { fillUnseen, finishNewAlbum } from './finishNewAlbum';
import { requestNewAlbum } from './requestNewAlbum';

/** Makes the album behind a busy card; the steps before it stay as they were if that fails. */
export function CreatePlaylistLoader() {
  const params = useRouteParams<'CreatePlaylistLoader'>();
  const store = useStore<RootState, Action>();
  const toast = useToast();
  const close = useCloseScreen();
  // The album is made all the same; whoever left could not find out, and its photos would never follow.
  useHardwareBack(() => {});
  const isFinished = useRef(false);
  function finish(created: CreatedAlbum) {
    isFinished.current = true;
    finishNewAlbum(store, params, created);
  }
  function sayFailure(error: unknown) {
    toast.fail(error);
    params.onError?.();
  }
  return (
    <Loader
      navigation={{ goBack: close }}
      callback={(resolve, reject) =>
        requestNewAlbum(store, params).then(created => {
          resolve(created);
          if (!isFinished.current) fillUnseen(store, params, created);
        }, reject)
      }
      resolve={created => finish(created as CreatedAlbum)}
      reject={sayFailure}
    />
  );
}
