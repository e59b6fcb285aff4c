import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { CopyingPicks } from '@/components/loader/CopyingPicks';
import * as types from '@/core/actionTypes';
import { PressShield } from '@/kit/modals/PressShield';
import { requestPushToken } from '@/listeners/pushToken';
import { lateScreen } from '@/navigation/lateScreen';
import { archivedRoutes, commonRootRoutes, signedInRoutes, signedOutRoutes } from '@/navigation/routeTable';
import { appState } from '@/platform/appState';
import { splashScreen } from '@/platform/splashScreen';
import {
  selectHasLocaleSetting,
  selectIsAccountArchived,
  selectIsAppNeedsUpdate,
  selectUserToken,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AuthNavigator } from './AuthNavigator';
import { routesIn, screenLayout } from './routesIn';

const RootStack = createNativeStackNavigator();

const AppForceUpdate = lateScreen(
  async () => (await import('@/screens/entry/AppForceUpdate')).AppForceUpdate,
);

/** What every new tree asks for: a new run, a sign-in and a sign-out alike. */
function useStartRequests(hasToken: boolean) {
  const dispatch = useAppDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each tree
  useEffect(() => {
    void requestPushToken();
    dispatch({ type: types.RESET_REQUEST_STATE });
    dispatch({ type: types.SET_STORE_REHYDRATED, payload: true });
    dispatch({ type: types.MONITOR_EXPIRED_BRAZE_ITEMS });
    if (hasToken) dispatch({ type: types.GET_USER_PROFILE });
    const getVersions = () => dispatch({ type: types.GET_MINIMUM_APP_VERSIONS, key: 'rootCall' });
    getVersions();
    return appState.subscribe(status => status === 'active' && getVersions());
  }, []);
}

export function RootNavigator() {
  const isArchived = useSelector(selectIsAccountArchived);
  const hasToken = !!useSelector(selectUserToken);
  const hasLanguage = useSelector(selectHasLocaleSetting);
  const [firstRoute] = useState(hasToken || hasLanguage ? undefined : 'SplashScreen');
  const isSignedIn = hasToken && !isArchived;
  useStartRequests(hasToken);

  const isPastSplash = hasToken || hasLanguage;
  useEffect(() => {
    if (isPastSplash) splashScreen.hide();
  }, [isPastSplash]);

  const needsUpdate = useSelector(selectIsAppNeedsUpdate);
  const own: Record<string, ComponentType> = needsUpdate
    ? { App: AppForceUpdate, Onboarding: AppForceUpdate }
    : { App: AuthNavigator };
  const routes = [
    ...(isSignedIn ? signedInRoutes : signedOutRoutes),
    ...(isArchived ? archivedRoutes : []),
    ...commonRootRoutes,
  ];
  return (
    <>
      <RootStack.Navigator
        initialRouteName={firstRoute}
        screenLayout={screenLayout}
        screenOptions={{
          headerShown: false,
          headerBackVisible: false,
          headerShadowVisible: false,
          animation: 'none',
          orientation: 'portrait_up',
        }}
      >
        {routesIn(RootStack, routes, own)}
      </RootStack.Navigator>
      <PressShield />
      <CopyingPicks />
    </>
  );
}
