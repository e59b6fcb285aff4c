import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import type { LoginIdentity, UserProfile } from '@/core/records/accountRecords';
import { deviceInfo } from '@/platform/deviceInfo';
import { reducer } from '@/state/reducer';
import { userBindings } from '@/workflows/account/userSagas';
import { rootSaga } from './rootSaga';

jest.useFakeTimers();

test('the phone takes the language of the account, although another read of the profile comes between', async () => {
  jest.spyOn(deviceInfo, 'fontScale').mockResolvedValue(1);
  const profile = { stats: { paired_frames: 0 }, locale: 'fr_FR' } as UserProfile;
  const getProfile = jest
    .spyOn(Lumora.user, 'getProfile')
    .mockImplementation(() => new Promise(resolve => setTimeout(resolve, 100, profile)));
  const saga = createSagaMiddleware();
  const store = legacy_createStore(reducer, applyMiddleware(saga));
  saga.run(rootSaga, {
    bindings: userBindings,
    monitor: function* idle() {},
    onLogout: () => {},
    onError: error => {
      throw error;
    },
  });
  const languageAfter = async (...requests: ({ event: 'update' } | undefined)[]) => {
    store.dispatch({ type: types.SET_LANGUAGE_SETTING, payload: { locale: 'de' } });
    for (const payload of requests) store.dispatch({ type: types.GET_USER_PROFILE, payload });
    await jest.advanceTimersByTimeAsync(1000);
    return store.getState().settings.languageCode;
  };
  const signIn = (username: string, token = username) =>
    store.dispatch({
      type: types.SUBMIT_LOGIN_SUCCESS,
      payload: { user: { username, token } as LoginIdentity },
    });

  signIn('one');
  expect(await languageAfter({ event: 'update' }, undefined)).toBe('fr');
  expect(await languageAfter(undefined)).toBe('de');

  store.dispatch({ type: types.GET_USER_PROFILE, payload: { event: 'update' } });
  signIn('one', 'renewed');
  expect(await languageAfter(undefined)).toBe('fr');

  store.dispatch({ type: types.GET_USER_PROFILE, payload: { event: 'update' } });
  store.dispatch({ type: types.LOGOUT_SUCCESS });
  signIn('two');
  expect(await languageAfter(undefined)).toBe('de');
  expect(getProfile).toHaveBeenCalledTimes(7);
});
