import * as types from '@/core/actionTypes';
import type { AppStatus } from '@/platform/appState/types';
import { connectivity } from '@/platform/connectivity';
import { localNotifications } from '@/platform/localNotifications';
import { initialState, network } from '@/state/account/networkSlice';
import { callApi, connectApi } from './callApi';
import { path } from './path';

const mockPhone = { change: (_status: AppStatus) => {} };
jest.mock('@/platform/appState', () => ({
  appState: {
    subscribe(listener: (status: AppStatus) => void) {
      mockPhone.change = listener;
      return () => {
        mockPhone.change = () => {};
      };
    },
  },
}));
jest.mock('@/platform/connectivity', () => ({
  connectivity: { isConnected: jest.fn(), isInternetReachable: jest.fn() },
}));
jest.mock('@/platform/localNotifications', () => ({ localNotifications: { clearAll: jest.fn() } }));

const isConnected = jest.mocked(connectivity.isConnected);
const isReachable = jest.mocked(connectivity.isInternetReachable);
const request = jest.fn();

let facts = initialState;
let sessionToken: string | undefined;
const signOuts: string[] = [];
let now = Date.now();

beforeEach(() => {
  jest.useFakeTimers();
  // Past the quiet period that an earlier test may have begun.
  now += 600_000;
  jest.setSystemTime(now);
  globalThis.fetch = request;
  request.mockReset();
  isConnected.mockResolvedValue(true);
  facts = initialState;
  sessionToken = 'mine';
  signOuts.length = 0;
  connectApi({
    dispatch(action) {
      facts = network(facts, action);
      if (action.type === types.LOGOUT_SUCCESS) signOuts.push('signed out');
      if (action.type === types.SHOW_TOAST_ERROR) signOuts.push(String(action.payload?.text));
    },
    isHeartbeatActive: () => facts.isActiveHeartBeat,
    currentToken: () => sessionToken,
  });
});

const responds = (status: number, text: string) =>
  request.mockResolvedValue({ status, text: async () => text });
const outcome = (promise: Promise<unknown>) =>
  promise.then(
    value => ({ value }),
    failure => ({ failure: failure instanceof Error ? failure.message : failure }),
  );

const refusal = { error: { type: 'NotAllowed', message: 'no' } };
const expired = JSON.stringify({ error: { type: 'AuthenticationError' } });
const sorry = "We're sorry. An error has occurred.";

test.each([
  [200, '{"a":1}', { value: { a: 1 } }],
  [200, 'null', { value: null }],
  [200, '{"a":null,"b":[null,{"c":null}]}', { value: { b: [{}] } }],
  [200, '{"sharing":null,"urls":[null,"b"]}', { value: { sharing: null, urls: ['', 'b'] } }],
  [204, '', { value: '' }],
  [200, '<html>', { failure: sorry }],
  [400, JSON.stringify(refusal), { failure: refusal }],
  [404, '', { failure: '' }],
  [404, '<html>', { failure: sorry }],
  [500, '{"deleted":true}', { failure: sorry }],
  [502, '<html>', { failure: sorry }],
])('status %i with %j', async (status, text, expected) => {
  responds(status, text);
  expect(await outcome(callApi('GET', path`/v1/things`))).toEqual(expected);
  expect(signOuts).toEqual([]);
});

test.each([
  path`/v3/users/smart-tv-sessions/${'..'}`,
  path`/v1/friends/./`,
  path`/v3/frames/%2E%2e/gifts?a=1`,
])('%s would reach another address and is not sent', async address => {
  responds(200, '');
  expect(await outcome(callApi('DELETE', address, { token: 'mine' }))).toEqual({ failure: sorry });
  expect(request).not.toHaveBeenCalled();
});

test('a lost connection has one name, whatever the platform calls it', async () => {
  request.mockRejectedValueOnce(new TypeError('Load failed'));
  expect(await outcome(callApi('GET', path`/x`))).toEqual({ failure: 'Network request failed' });
  request.mockResolvedValueOnce({ status: 200, text: () => Promise.reject(new TypeError('aborted')) });
  expect(await outcome(callApi('GET', path`/x`))).toEqual({ failure: 'Network request failed' });
});

test('after 30 seconds of silence the request has failed, and a later answer changes nothing', async () => {
  const late = (text: Promise<string>) => request.mockResolvedValueOnce({ status: 401, text: () => text });
  late(new Promise(resolve => setTimeout(() => resolve(expired), 31_000)));
  const result = outcome(callApi('GET', path`/x`, { token: 'mine' }));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await result).toEqual({ failure: 'No Internet Connection' });
  await jest.advanceTimersByTimeAsync(2000);
  expect(signOuts).toEqual([]);
});

const broken = { failure: 'Network request failed' };

test.each([
  ['has slept', 'GET', {}, ['background', 'active'], { value: 'news' }],
  ['was covered', 'GET', {}, ['inactive', 'active'], broken],
  ['has slept', 'POST', {}, ['background', 'active'], broken],
  ['has slept', 'GET', { isOnce: true }, ['background', 'active'], broken],
] as const)(
  'the phone %s and broke off a %s with %j: it is sent again only where it reads',
  async (_phone, method, options, statuses, expected) => {
    request.mockImplementationOnce(async () => {
      statuses.forEach(mockPhone.change);
      throw new TypeError('Load failed');
    });
    responds(200, '"news"');
    expect(await outcome(callApi(method, path`/x`, options))).toEqual(expected);
    expect(request).toHaveBeenCalledTimes('value' in expected ? 2 : 1);
  },
);

const signedOut = ['signed out', 'Your session has expired.'];

test.each([
  ['the session of the moment', path`/v1/things`, 'mine', signedOut],
  ['the older kind of path', path`/d/things/`, 'mine', []],
  ['a token that was replaced since', path`/v1/things`, 'old', []],
  ['such a token on the older kind of path', path`/d/things/`, 'old', []],
  ['somebody who has none', path`/v1/things`, undefined, []],
])('an expired session, met by %s', async (_who, address, token, expected) => {
  responds(401, expired);
  const { failure } = (await outcome(callApi('GET', address, { token }))) as { failure: unknown };
  const isKnown = token === 'old' || (token && String(address) === '/v1/things');
  expect(failure).toEqual(isKnown ? undefined : JSON.parse(expired));
  expect(signOuts).toEqual(expected);
  expect(localNotifications.clearAll).toHaveBeenCalledTimes(expected.length ? 1 : 0);
});

test('nobody is signed out once more by a request that outlived the session', async () => {
  responds(401, expired);
  sessionToken = undefined;
  await outcome(callApi('GET', path`/v1/things`, { token: 'mine' }));
  expect(signOuts).toEqual([]);
});

test('requests that meet the expired session together sign out once, until five seconds have passed', async () => {
  responds(401, expired);
  const meet = () => outcome(callApi('GET', path`/v1/things`, { token: 'mine' }));
  await meet();
  for (const pause of [1000, 4000]) {
    await jest.advanceTimersByTimeAsync(pause);
    await meet();
  }
  expect(signOuts).toEqual(signedOut);
  await jest.advanceTimersByTimeAsync(5000);
  await meet();
  expect(signOuts).toHaveLength(4);
});

test('offline nothing is sent, and one loop waits for the connection', async () => {
  isConnected.mockResolvedValue(false);
  isReachable.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const results = await Promise.all([1, 2, 3].map(() => outcome(callApi('GET', path`/x`))));
  expect(results).toEqual(Array(3).fill({ failure: 'No network' }));
  expect(request).not.toHaveBeenCalled();
  expect(facts).toEqual({ isConnected: false, isActiveHeartBeat: true });
  await jest.advanceTimersByTimeAsync(5000);
  expect(facts.isConnected).toBe(false);
  await jest.advanceTimersByTimeAsync(5000);
  expect(facts).toEqual(initialState);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(isReachable).toHaveBeenCalledTimes(2);
});

test.each([
  [path`/d/tnc/accept/`, {}, 'application/x-www-form-urlencoded', 'version=3'],
  [path`/d/tnc/accept/`, { 'content-type': 'application/json' }, 'application/json', '{"version":"3"}'],
  [path`/v1/things`, {}, 'application/json', '{"version":"3"}'],
])('%s with %j sends its body as %s', async (address, headers, type, body) => {
  responds(200, '');
  await callApi('POST', address, { data: { version: '3' }, params: { id: [1, 2] }, headers, token: 't' });
  const [url, sent] = request.mock.calls[0];
  expect(url.endsWith(`${address}?id%5B%5D=1&id%5B%5D=2`)).toBe(true);
  expect(sent).toMatchObject({
    method: 'POST',
    body,
    headers: { 'content-type': type, source: 'mobile', devicePlatform: 'android', Authorization: 'Bearer t' },
  });
});
