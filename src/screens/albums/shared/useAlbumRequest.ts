import { useStore } from 'react-redux';
import { dispatchPromise } from '@/components/loader/dispatchPromise';
import type { Action } from '@/core/action';
import { SHOW_TOAST_ERROR } from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';

/** Sends a request unless the phone is offline; a failure is shown to the user and passed on. */
export function useAlbumRequest() {
  const { dispatch, getState } = useStore<RootState, Action>();
  return async function send(request: Action) {
    try {
      if (!selectIsConnected(getState())) throw new Error(i18n.t('common.noInternetConnection'));
      await dispatchPromise(request, dispatch);
    } catch (failure) {
      dispatch({ type: SHOW_TOAST_ERROR, payload: { text: failure } });
      throw failure;
    }
  };
}
