import 'fake-indexeddb/auto';
import { SERVICE_HOST } from '@/api/testing/localBuild';
import { serviceFetch } from '@/api/testing/serviceFetch';
import * as types from '@/core/actionTypes';
import { connectivity } from '@/platform/connectivity';
import { ACCOUNT_FORM, accountForm, PERSON_FORM, personForm } from '@/screens/account/signUpForms';
import { selectForm } from '@/state/forms/formSelectors';
import { changeField, discardForm, openForm, submitForm } from '@/state/forms/forms';
import type { Fault } from '../../service/desk/desk';
import { errorBody, ServiceError } from '../../service/http/serviceError';
import { type Service, startService } from '../../service/startService';
import { restored, serveRequests, store } from './store';

jest.mock('@/platform/buildConfig', () => jest.requireActual('@/api/testing/localBuild'));
jest.mock('@/platform/connectivity', () => jest.requireActual('@/api/testing/localBuild'));
// It never ends by itself.
jest.mock('./connectivityMonitor', () => ({ connectivityMonitor: () => [].values() }));
jest.mock('@/platform/stateStorage', () => jest.requireActual('@/platform/stateStorage/index.web'));
jest.mock('@/platform/facebookLogin', () => ({ facebookLogin: { logout: jest.fn() } }));

let service: Service;

beforeEach(async () => {
  service = await startService();
  const reach = serviceFetch(
    SERVICE_HOST,
    () => service.origin,
    () => undefined,
  );
  globalThis.fetch = reach as unknown as typeof fetch;
  await restored;
  serveRequests();
});
afterEach(async () => {
  store.dispatch({ type: types.LOGOUT_SUCCESS });
  await service.close();
});

const june = { firstName: 'June', lastName: 'Hill', email: 'june@mail.example' };

/** Goes through a new first page to a new second one. */
async function describePerson() {
  for (const form of [PERSON_FORM, ACCOUNT_FORM]) discardForm(form);
  await new Promise<void>((resolve, reject) => {
    const { settings } = personForm(store.dispatch, () => resolve());
    openForm(PERSON_FORM, { ...settings, onSubmitFail: reject });
    for (const [field, value] of Object.entries(june)) changeField(PERSON_FORM, field, value);
    void submitForm(PERSON_FORM);
  });
  openForm(ACCOUNT_FORM, accountForm(store.dispatch, june).settings);
  changeField(ACCOUNT_FORM, 'country', 'Canada');
}

/** Creates the account; the result is who is signed in then, if anybody. */
async function press() {
  const signedIn = new Promise<void>(resolve => {
    const stop = store.subscribe(() => {
      if (!store.getState().user.token) return;
      stop();
      resolve();
    });
  });
  await Promise.race([submitForm(ACCOUNT_FORM), signedIn]);
  return store.getState().user.username?.split('@')[0];
}

function fill(username: string, password: string) {
  changeField(ACCOUNT_FORM, 'username', username);
  changeField(ACCOUNT_FORM, 'password', password);
}

const accountsOfJune = () => service.world.people.filter(({ email }) => email === june.email);

type Try = [username: string, password: string, trouble?: Fault];
const lost = (path: string): Fault => ({ path, loseResponse: true });
const undone: Fault = { path: 'register-user', status: 502 };
const locked: Fault = {
  path: 'auth/signin',
  status: 429,
  body: errorBody(new ServiceError(429, 'Locked', { name: 'AccountIsLockedError' })),
};

const tries: [string, ...Try[]][] = [
  ['again', ['june', 'secret1', lost('register-user')], ['june', 'secret1']],
  ['again, though nothing was registered', ['june', 'secret1', undone], ['june', 'secret1']],
  ['with another password', ['june', 'secret1', lost('register-user')], ['june', 'secret2']],
  ['with another password after a lost sign-in', ['june', 'secret1', lost('signin')], ['june', 'secret2']],
  ['after a refused sign-in', ['june', 'secret1', locked], ['june', 'secret1', locked], ['june', 'secret1']],
  [
    'with a third password, as the change to the second got no response',
    ['june', 'secret1', lost('register-user')],
    ['june', 'secret2', lost('auth/settings')],
    ['june', 'secret3'],
  ],
  ['with all changed, as nothing was registered', ['june', 'secret1', undone], ['hill', 'secret2']],
];

describe.each(['on the same page', 'on new pages'])('%s', pages => {
  test.each(tries)('whoever signs up %s is let in with what the form says', async (_, ...presses) => {
    await describePerson();
    for (const [username, password, trouble] of presses) {
      if (pages === 'on new pages') await describePerson();
      if (trouble) service.desk.addFault(trouble);
      fill(username, password);
      expect(await press()).toBe(trouble ? undefined : username);
      expect(service.desk.pendingFaults()).toEqual([]);
    }
    expect(JSON.stringify(store.getState().user)).not.toContain('secret');
    const [username, password] = presses.at(-1) ?? [];
    expect(accountsOfJune()).toMatchObject([{ username: expect.stringMatching(`^${username}@`), password }]);
  });
});

test('a name that can no longer be changed stands in the form again', async () => {
  await describePerson();
  service.desk.addFault(lost('register-user'));
  fill('june', 'secret1');
  expect(await press()).toBeUndefined();
  fill('hill', 'secret2');
  expect(await press()).toBeUndefined();
  expect(selectForm(store.getState(), ACCOUNT_FORM)?.values).toMatchObject({ username: 'june' });
  expect(await press()).toBe('june');
  expect(accountsOfJune()).toMatchObject([{ password: 'secret2' }]);
});

test('whoever is refused because the network has registered them twice is let in at the next press', async () => {
  await describePerson();
  const reach = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    if (String(request[0]).includes('register-user')) await reach(...request);
    return reach(...request);
  };
  fill('june', 'secret1');
  expect(await press()).toBeUndefined();
  expect(await press()).toBe('june');
});

const refusedSignIn = (message: string): Fault => ({
  path: 'auth/signin',
  status: 400,
  body: errorBody(new ServiceError(400, message)),
});

test('whoever is not registered yet gets on, in whatever words the service refuses an unknown name', async () => {
  await describePerson();
  service.desk.addFault(undone);
  fill('june', 'secret1');
  expect(await press()).toBeUndefined();
  service.desk.addFault(refusedSignIn('No such account'));
  expect(await press()).toBe('june');
});

test('whoever is registered and cannot sign in hears why, and not that the name is taken', async () => {
  await describePerson();
  service.desk.addFault(lost('register-user'));
  fill('june', 'secret1');
  expect(await press()).toBeUndefined();
  service.desk.addFault(refusedSignIn('Confirm your address first'));
  expect(await press()).toBeUndefined();
  expect(selectForm(store.getState(), ACCOUNT_FORM)?.error).toBe('Confirm your address first');
  expect(await press()).toBe('june');
});

test('a name that was entered offline is no account to sign in with', async () => {
  await describePerson();
  jest.spyOn(connectivity, 'isConnected').mockResolvedValue(false);
  fill('hannah', 'lumora123');
  expect(await press()).toBeUndefined();
  jest.restoreAllMocks();
  expect(await press()).toBeUndefined();
  // It is somebody else's.
  expect(selectForm(store.getState(), ACCOUNT_FORM)?.valid).toBe(false);
});
