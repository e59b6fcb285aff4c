import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useDispatchUntilLoaded } from '@/components/loader/useDispatchUntilLoaded';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { pushNotifications } from '@/listeners/pushNotifications';
import { requestPushToken } from '@/listeners/pushToken';
import { useAppNavigation } from '@/navigation/navigation';
import { appData } from '@/platform/appData';
import { marketing } from '@/platform/marketing';
import { systemBars } from '@/platform/systemBars';
import type { RootState } from '@/state/rootState';
import { selectUserProfileId, selectUserToken } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AuthMainNavigator } from './AuthMainNavigator';
import { BlankScreen } from './BlankScreen';
import { GraphqlConnection } from './GraphqlConnection';
import { HeaderBackWebView } from './headers/HeaderBackWebView';
import { screenLayout } from './routesIn';
import { plainHeaderButtons } from './screenOptions';
import { screens } from './screens';

const Authenticated = createNativeStackNavigator();
const WebView = screens.WebView;

const selectProfile = (state: RootState) => state.user.profile;
const selectHasConfig = (state: RootState) => !!state.user.config;

/** Tells the marketing service who the user is and where pushes reach them. */
function useMarketingIdentity() {
  const token = useSelector(selectUserToken);
  const profileId = useSelector(selectUserProfileId);
  const { first_name, last_name, old_email } = useSelector(selectProfile) ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: a renewed session registers afresh
  useEffect(() => {
    if (profileId !== undefined) marketing.changeUser(String(profileId));
    void requestPushToken().then(pushToken => pushToken && marketing.registerPushToken(pushToken));
  }, [token, profileId]);
  useEffect(() => {
    if (first_name) marketing.setFirstName(first_name);
    if (last_name) marketing.setLastName(last_name);
    if (old_email) marketing.setEmail(old_email);
  }, [first_name, last_name, old_email]);
}

/** The door to the signed-in application: it opens when the profile and the account's configuration are there. */
export function AuthNavigator() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const token = useSelector(selectUserToken);
  const [hasProfile, setHasProfile] = useState(!!useSelector(selectProfile));
  const [hasConfig, setHasConfig] = useState(useSelector(selectHasConfig));

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each signed-in session
  useEffect(() => {
    dispatch({ type: types.RENEW_TOKEN, payload: { token } });
    if (!appData.isNewUser) pushNotifications.configure(store, navigation);
    systemBars.changeBarColors(false, '#50000000', 'transparent');
  }, []);
  useMarketingIdentity();
  useDispatchUntilLoaded({
    type: types.GET_USER_PROFILE_RESOLVER,
    loaded: hasProfile,
    onLoad: () => setHasProfile(true),
  });
  useDispatchUntilLoaded({
    type: types.GET_USER_CONFIG,
    loaded: hasConfig,
    onLoad: () => setHasConfig(true),
  });

  return (
    <GraphqlConnection token={token}>
      {hasProfile && hasConfig ? (
        <>
          <StatusBar translucent backgroundColor="#00000000" barStyle="dark-content" />
          <Authenticated.Navigator
            initialRouteName="Main"
            screenLayout={screenLayout}
            screenOptions={{ headerShown: false, animation: 'none', presentation: 'modal' }}
          >
            <Authenticated.Screen name="Main" component={AuthMainNavigator} />
            <Authenticated.Screen
              name="WebView"
              component={WebView}
              options={({ route }) => ({
                headerShown: true,
                title: '',
                headerBackVisible: false,
                ...plainHeaderButtons,
                headerLeft: () => <HeaderBackWebView route={route} style={{ left: 8 }} />,
              })}
            />
          </Authenticated.Navigator>
        </>
      ) : (
        <BlankScreen />
      )}
    </GraphqlConnection>
  );
}
