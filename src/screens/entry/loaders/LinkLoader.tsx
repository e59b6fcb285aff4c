import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { Loader } from '@/components/loader/Loader';
import { useTranslate } from '@/i18n/useTranslate';
import { isLinkLoader } from '@/navigation/linkTable';
import { frontNavigation, isRouteOpen } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import type { Destination } from './linkDecisions';

export function openDestination({ name, params, keepsParams }: Destination) {
  const go = keepsParams ? frontNavigation.returnTo : frontNavigation.navigate;
  // New users are welcomed with their invitations. A second page of them would ask everything twice.
  const isWelcomed = name === 'Invitation' && isRouteOpen('Welcome');
  go(isWelcomed ? 'Welcome' : name, params as never);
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
  const navigation = useNavigation();
  const { key } = useRoute();
  const closeScreen = useCloseScreen();
  const isReplaced = useRef(false);
  useEffect(() => {
    latestLoader = isReplaced;
  }, []);
  function close() {
    const routes = navigation.getState()?.routes ?? [];
    const above = routes.slice(routes.findIndex(route => route.key === key) + 1);
    // Over it lies the later link's loader, which a phone may not have drawn yet, or what that has found.
    isReplaced.current =
      above.some(({ name }) => isLinkLoader(name)) || (above.length > 0 && latestLoader !== isReplaced);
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
