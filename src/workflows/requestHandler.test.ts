/*
 * Runs handlers built by `requestHandler` and checks two things: a program fault is recorded once
 * while a refusal by the service is not, and a refused request is repeated only under certain
 * conditions. The fake `send` plays the service, and spies and callbacks collect what comes out.
 * In the second table `send` itself changes the state, so that the token is replaced while its
 * request is under way.
 */
import type { SagaIterator } from 'redux-saga';
import { delay } from 'redux-saga/effects';
import { unreadableResponse, wrapped } from '@/api/failures';
import * as types from '@/core/actionTypes';
import { crashReports } from '@/platform/crashReports';
import { requestHandler } from './requestHandler';
import { runHandler } from './testing/runHandler';

test.each([
  ['thrown by a request', () => Promise.reject(new TypeError('x is undefined')), 1],
  [
    'hidden by the API behind words for the user',
    () => Promise.reject(new RangeError('too deep')).catch(wrapped),
    1,
  ],
  ['a refusal of the service', () => Promise.reject(unreadableResponse()), 0],
])('a fault of the program reaches the developers: %s', async (_case, send, times) => {
  const shown = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const recorded = jest.spyOn(crashReports, 'recordError').mockReturnValue(undefined);
  const reject = jest.fn();
  const handler = requestHandler('DELETE_AVATAR', {
    send,
    failed: error => ({ type: types.DELETE_AVATAR_ERROR, payload: { error } }),
  });

  await runHandler(handler, { type: types.DELETE_AVATAR, payload: { reject } }).task?.toPromise();
  expect(reject).toHaveBeenCalledTimes(1);
  // `handle` and `rejectCallback` both pass the error to `reportFault`, so a count of 1 also
  // demands that the second report of the same error is not recorded.
  expect(recorded).toHaveBeenCalledTimes(times);
  expect(shown).toHaveBeenCalledTimes(times);
});

test.each([
  ['of a session that was renewed meanwhile is repeated', 'GET_AVATAR', 'ann', undefined, ['old', 'new']],
  ['so is repeated under any name of a list', 'LIST_HOSTED_EVENTS', 'ann', undefined, ['old', 'new']],
  ['so is not when it may have changed something', 'DELETE_AVATAR', 'ann', undefined, ['old']],
  ['for a reason is not', 'GET_AVATAR', 'ann', { message: 'no' }, ['old']],
  ['of somebody who has signed out is not', 'GET_AVATAR', 'bob', undefined, ['old']],
])('what is refused %s', async (_case, name, username, refusal, expected) => {
  const tokens: string[] = [];
  const handler = requestHandler(name as 'GET_AVATAR', {
    resolve: () => undefined as never,
    send: async token => {
      tokens.push(token);
      if (token === 'new') return;
      const user = { username, token: 'new' };
      // The new login must reach the state before the throw, since the handler compares the user
      // from before the request with the one it finds after the failure. A different username
      // fails that comparison.
      run.dispatch({ type: types.SUBMIT_LOGIN_SUCCESS, payload: { user } } as never);
      throw refusal;
    },
  });
  const [resolve, reject] = [jest.fn(), jest.fn()];
  const action = { type: types.GET_AVATAR, payload: { resolve, reject } };
  // The handler begins at once, before there is anything to dispatch with.
  const run = runHandler(
    function* (): SagaIterator {
      yield delay(0);
      yield* handler(action as never);
    },
    action,
    { user: { username: 'ann', token: 'old' } },
  );
  await run.task?.toPromise();
  expect(tokens).toEqual(expected);
  // Two tokens mean a repeat that succeeded: 2 - 1 = 1 resolve and 2 - 2 = 0 rejects. One token
  // gives 0 and 1.
  expect(resolve).toHaveBeenCalledTimes(expected.length - 1);
  expect(reject).toHaveBeenCalledTimes(2 - expected.length);
});
