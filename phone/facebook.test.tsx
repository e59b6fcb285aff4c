import { Alert, Platform } from 'react-native';
import { store } from '@/app/store';
import * as types from '@/core/actionTypes';
import { dispatchPromise } from '@/state/dispatchPromise';
import { callsOf, device } from './standIns/device';
import { eventually, press, runApplication, signIn } from './support/application';

jest.mock('./support/buildEnvironment', () => ({
  buildEnvironment: {
    SERVICE_ORIGIN: jest.requireActual('./standIns/network').SERVICE_ORIGIN,
    FACEBOOK_APP_ID: '42',
    FACEBOOK_CLIENT_TOKEN: 'client-token',
  },
}));

runApplication();

const connect = () => dispatchPromise({ type: types.LOGIN_TO_FACEBOOK }, store.dispatch);
const signIns = () => callsOf('facebook.logIn').length;

test('an iPhone signs in to Facebook only when it may track, and else says what that is for', async () => {
  await press('Skip');
  await signIn('hannah');
  const alert = jest.spyOn(Alert, 'alert');
  device.answers.tracking = 'refuse';
  const refused = connect().catch(({ errorMessage }) => errorMessage);
  if (Platform.OS === 'ios') {
    expect(await refused).toContain('only if you allow tracking');
    expect(alert.mock.lastCall?.[1]).toBe(await refused);
    expect(signIns()).toBe(0);
    // In the system's settings.
    device.access.set('ios.permission.APP_TRACKING_TRANSPARENCY', 'granted');
    connect().catch(() => undefined);
  }
  await eventually(() => expect(signIns()).toBe(1));
});
