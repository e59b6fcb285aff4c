import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { Loader } from '@/components/loader/Loader';
import { useTranslate } from '@/i18n/useTranslate';
import { frontNavigation, useAppNavigation } from '@/navigation/navigation';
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

/** That of the last link. */
let latestLoader: object | undefined;

function LoaderOfOneLink<Result>({ fetch, onResponse }: LinkLoaderProps<Result>) {
  const t = useTranslate();
  const toast = useToast();
  const store = useStore<RootState>();
  const { isFocused } = useAppNavigation();
  const closeScreen = useCloseScreen();
  const isReplaced = useRef(false);
  useEffect(() => {
    latestLoader = isReplaced;
  }, []);
  function close() {
    // Over it lies the later link's loader, or what that has found.
    isReplaced.current = latestLoader !== isReplaced && !isFocused();
    closeScreen();
  }
  function sayFailure() {
    const isConnected = selectIsConnected(store.getState());
    toast.fail(t(isConnected ? 'common.errorOccured' : 'common.noInternetConnection'));
  }
  return (
    <Loader
      navigation={{ goBack: close }}
      callback={fetch}
      resolve={response => !isReplaced.current && onResponse(response as Result)}
      reject={() => !isReplaced.current && sayFailure()}
    />
  );
}

/**
 * The busy card of a link whose target has to be looked up first. A later link takes its place: what is found for the
 * earlier one leads nowhere.
 */
export function LinkLoader<Result>(props: LinkLoaderProps<Result>) {
  const { params } = useRoute();
  // A second link of the same kind comes as new parameters of the same route.
  return <LoaderOfOneLink key={JSON.stringify(params)} {...props} />;
}
