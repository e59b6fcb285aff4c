import { callApi } from '@/api/callApi';
import * as types from '@/core/actionTypes';
import { runHandler } from '../testing/runHandler';
import { banMemberEventId, createEvent, deleteEventId } from './eventSagas';

jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));
const service = jest.mocked(callApi);

test('a deleted event leaves the state, whatever the service answers', async () => {
  service.mockResolvedValue('');
  const resolve = jest.fn();
  const { task, getState } = runHandler(
    deleteEventId,
    { type: types.DELETE_EVENT, payload: { eventId: 4, resolve } },
    { events: { eventDetails: { 4: { name: 'Party' } } } },
  );
  await task.toPromise();
  expect(getState().events.eventDetails).toEqual({});
  expect(resolve).toHaveBeenCalledWith({ eventId: 4 });
});

test.each([
  [{ message: 'Not yours' }, 'Not yours'],
  [{}, "We're sorry. An error has occurred."],
])('the refusal %p is shown as %p', async (refusal, text) => {
  service.mockRejectedValue(refusal);
  const reject = jest.fn();
  const payload = { eventId: 4, ban: [1], reject };
  const { sent, task } = runHandler(banMemberEventId, { type: types.BAN_EVENT_MEMBER, payload });
  await task.toPromise();
  expect(reject).toHaveBeenCalledWith(text);
  expect(sent.map(({ type }) => type)).toEqual([types.BAN_EVENT_MEMBER_ERROR]);
});

test('a new event goes out without the functions of the caller, and its password into no later action', async () => {
  service.mockResolvedValue({ eventHostId: 4, passwordHash: 'secret' });
  const resolve = jest.fn();
  const payload = { name: 'Party', password: 'secret', resolve };
  const { sent, task } = runHandler(createEvent, { type: types.CREATE_EVENT, payload });
  await task.toPromise();
  expect(service.mock.calls[0]?.[2]?.data).toEqual({ name: 'Party', password: 'secret' });
  expect(resolve).toHaveBeenCalledWith({ eventHostId: 4, passwordHash: 'secret' });
  expect(JSON.stringify(sent)).not.toContain('secret');
});
