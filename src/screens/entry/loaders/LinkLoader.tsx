import { useStore } from 'react-redux';
import { Loader } from '@/components/loader/Loader';
import { useTranslate } from '@/i18n/useTranslate';
import { frontNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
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
  const t = useTranslate();
  const toast = useToast();
  const store = useStore<RootState>();
  const close = useCloseScreen();
  function sayFailure() {
    const isConnected = selectIsConnected(store.getState());
    toast.fail(t(isConnected ? 'common.errorOccured' : 'common.noInternetConnection'));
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
