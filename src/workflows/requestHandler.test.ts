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
  expect(recorded).toHaveBeenCalledTimes(times);
  expect(shown).toHaveBeenCalledTimes(times);
});
