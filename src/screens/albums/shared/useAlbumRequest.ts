import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import i18n from '@/i18n/i18n';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';

/** Sends a request unless the phone is offline; a failure is shown to the user and passed on. */
export function useAlbumRequest() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  return async function send(request: Action) {
    try {
      if (!selectIsConnected(getState())) throw new Error(i18n.t('common.noInternetConnection'));
      await dispatchPromise(request, dispatch);
    } catch (failure) {
      toast.fail(failure);
      throw failure;
    }
  };
}
