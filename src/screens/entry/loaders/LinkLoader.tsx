import { useStore } from 'react-redux';
import { Loader } from '@/components/loader/Loader';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { frontNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import type { Destination } from './linkDecisions';

export function openDestination({ name, params, keepsParams }: Destination) {
  const go = keepsParams ? frontNavigation.returnTo : frontNavigation.navigate;
  go(name, params as never);
}

interface LinkLoaderProps<Result> {
  /** Asks for what the link needs. */
  fetch: (resolve: (response: Result) => void, reject: () => void) => void;
  /** Runs when the loader has closed. */
  onResponse: (response: Result) => void;
}

/** The busy card of a link whose target has to be looked up first. */
export function LinkLoader<Result>({ fetch, onResponse }: LinkLoaderProps<Result>) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const close = useCloseScreen();
  function sayFailure() {
    const isConnected = selectIsConnected(store.getState());
    const text = i18n.t(isConnected ? 'common.errorOccured' : 'common.noInternetConnection');
    dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text } });
  }
  return (
    <Loader
      navigation={{ goBack: close }}
      callback={fetch}
      resolve={response => onResponse(response as Result)}
      reject={sayFailure}
    />
  );
}
