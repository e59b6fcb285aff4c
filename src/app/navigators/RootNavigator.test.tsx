import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import * as types from '@/core/actionTypes';
import { currentRouteName, navigationRef } from '@/navigation/navigation';
import { splashScreen } from '@/platform/splashScreen';
import { reducer } from '@/state/reducer';
import { RootNavigator } from './RootNavigator';

jest.mock('./AuthNavigator', () => ({ AuthNavigator: () => null }));
jest.mock('./screens', () => {
  const names = Object.keys(jest.requireActual('./screens').screens);
  return { screens: Object.fromEntries(names.map(name => [name, () => null])) };
});
jest.mock('@/platform/splashScreen', () => ({ splashScreen: { hide: jest.fn() } }));

const signIn = (archiveStatus?: string) => ({
  type: types.SUBMIT_LOGIN_SUCCESS,
  payload: { user: { username: 'ann', token: 'secret', ...(archiveStatus && { archiveStatus }) } },
});
const chooseLanguage = { type: types.SET_LANGUAGE_SETTING, payload: { locale: 'en' } };

test.each([
  ['a new phone', [], 'SplashScreen', ['Login', 'SplashScreen'], ['App', 'Dialog']],
  ['a phone with a language', [chooseLanguage], 'Login', ['Login', 'AccountArchived'], ['App', 'Dialog']],
  ['a signed-in user', [signIn()], 'App', ['App', 'WebViewTOS'], ['Login', 'AccountArchived', 'WebView']],
  ['an archived account', [signIn('archived')], 'Login', ['AccountArchived', 'Dialog'], ['App']],
])('%s starts on its page and reaches no other', (_, actions, first, present, absent) => {
  const store = createStore(reducer);
  for (const action of actions) store.dispatch(action as never);
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <RootNavigator />
      </NavigationContainer>
    </Provider>,
  );
  const routeNames = navigationRef.getRootState()?.routeNames;
  expect(currentRouteName()).toBe(first);
  expect(routeNames).toEqual(expect.arrayContaining(present));
  for (const name of absent) expect(routeNames).not.toContain(name);
  // The launch picture stays for the splash, which hides it itself.
  expect(splashScreen.hide).toHaveBeenCalledTimes(first === 'SplashScreen' ? 0 : 1);
});
