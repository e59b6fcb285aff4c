import { callApi } from '@/api/callApi';
import * as types from '@/core/actionTypes';
import { runHandler } from '../testing/runHandler';
import {
  getFrameStateSaga,
  getFramesSaga,
  getLastAccessedFrame,
  updateLastAccessedFrame,
} from './frameSagas';
import { assignFrameAdmin, removeFrameMemberSaga } from './frameSharingSagas';

jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));
const service = jest.mocked(callApi);

test('the frame list reaches the state and the caller, a refusal both as well', async () => {
  const frames = [{ id: 7, frameId: 'f7', name: 'Hall', model: 'K15T-01' }];
  const payload = { resolve: jest.fn(), reject: jest.fn() };
  service.mockResolvedValueOnce({ frames });
  const read = runHandler(getFramesSaga, { type: types.GET_FRAMES, payload });
  await read.task.toPromise();
  expect(read.getState().frames.frameIds).toEqual([7]);
  expect(payload.resolve).toHaveBeenCalledWith({ frames });

  service.mockRejectedValueOnce({ message: 'no' });
  const refused = runHandler(getFramesSaga, { type: types.GET_FRAMES, payload });
  await refused.task.toPromise();
  expect(refused.sent).toEqual([{ type: types.GET_FRAMES_ERROR, payload: { error: new Error('no') } }]);
  expect(payload.reject).toHaveBeenCalledWith({ error: new Error('no') });
});

test('without a frame there is no state to read', async () => {
  const { sent, task } = runHandler(getFrameStateSaga, { type: types.GET_FRAME_STATE, payload: {} });
  await task.toPromise();
  expect(sent).toEqual([]);
  expect(service).not.toHaveBeenCalled();
});

test('the entry that was looked at is stored and read back', async () => {
  service.mockImplementation((async (method: string) =>
    method === 'GET' ? { last_accessed_frame: '42' } : '') as typeof callApi);
  const payload = { frameId: 42, lastAccessedFrameProp: 'last_accessed_frame' };
  const { sent, task, getState } = runHandler(updateLastAccessedFrame, {
    type: types.UPDATE_LAST_ACCESSED_FRAME,
    payload,
  });
  await task.toPromise();
  expect(sent[0]).toEqual({ type: types.UPDATE_LAST_ACCESSED_FRAME_SUCCESS, payload: 42 });
  expect(getState().frames.lastAccessedFrame).toBe(42);
});

test('a frame that a link has opened meanwhile stays, whatever the service remembers', async () => {
  let respond = (_remembered: object) => {};
  service.mockReturnValueOnce(
    new Promise(resolve => {
      respond = resolve;
    }),
  );
  const { dispatch, task, getState } = runHandler(getLastAccessedFrame, {
    type: types.GET_LAST_ACCESSED_FRAME,
  });
  dispatch({ type: types.SET_CURRENT_FRAME, payload: { id: 7 } });
  respond({ last_accessed_frame: '42' });
  await task.toPromise();
  expect(getState().frames.lastAccessedFrame).toBe(7);
});

test('changes of members concern the frame that they name, whichever is current', async () => {
  service.mockResolvedValue('');
  const shown = { frames: { lastAccessedFrame: 9 } };
  const resolve = jest.fn();
  await runHandler(
    removeFrameMemberSaga,
    { type: types.REMOVE_FRAME_MEMBER, payload: { selectedMemberId: 3, frameId: 5, resolve } },
    shown,
  ).task.toPromise();
  const callback = { payload: { resolve } };
  await runHandler(
    assignFrameAdmin,
    { type: types.APPOINT_FRAME_ADMIN, payload: { selectedMemberId: 3, frameId: 5, callback } },
    shown,
  ).task.toPromise();
  expect(service.mock.calls.map(([, path]) => String(path))).toEqual([
    '/v3/shared-frames/5/members',
    '/v3/shared-frames/5/members/roles',
  ]);
  expect(resolve).toHaveBeenCalledTimes(2);
});
