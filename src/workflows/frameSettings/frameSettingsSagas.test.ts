import { callApi } from '@/api/callApi';
import type { Path } from '@/api/path';
import * as types from '@/core/actionTypes';
import { Failure } from '@/core/failure';
import { runHandler } from '../testing/runHandler';
import { getSharedFrameSettingsSaga, setFrameInfo, unpair, unpairFrame } from './frameSettingsSagas';

jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));
const service = jest.mocked(callApi);

const request = () => ({
  framePk: 7,
  password: 'secret',
  name: 'Hall',
  resolve: jest.fn(),
  reject: jest.fn(),
});

test('an unpaired frame is gone, and its password stands in no later action', async () => {
  service.mockResolvedValue({ success: true });
  const payload = request();
  const { sent, task } = runHandler(unpairFrame, { type: types.UNPAIR_FRAME_ONLY, payload });
  // The frame's own screen has to close before there is no frame to show.
  payload.resolve.mockImplementation(() => expect(sent).toEqual([]));
  await task.toPromise();
  expect(sent).toEqual([
    { type: types.UNPAIR_FRAME_SUCCESS, payload: { success: true, framePk: 7 } },
    { type: types.GET_USER_PROFILE },
  ]);
  expect(payload.resolve).toHaveBeenCalledTimes(1);
});

test.each([
  ['refuses', () => service.mockRejectedValue({ message: 'Invalid Password' })],
  ['does not confirm', () => service.mockResolvedValue({ message: 'Invalid Password' })],
])('a frame stays when the service %s, and the caller hears why', async (_name, respond) => {
  respond();
  const payload = request();
  const { sent, task } = runHandler(unpairFrame, { type: types.UNPAIR_FRAME_ONLY, payload });
  await task.toPromise();
  expect(sent.map(({ type }) => type)).toEqual([types.UNPAIR_FRAME_ERROR]);
  expect(payload.reject.mock.calls[0][0]).toMatchObject({ message: 'Invalid Password' });
  expect(payload.resolve).not.toHaveBeenCalled();
});

test('a caller that goes on showing the frame gets the data of its model', async () => {
  service.mockImplementation((async (_method: string, path: Path) =>
    String(path).includes('unpair') ? { success: true } : { from: String(path) }) as typeof callApi);
  const payload = request();
  await runHandler(unpair, { type: types.UNPAIR_FRAME, payload }).task.toPromise();
  expect(payload.resolve).toHaveBeenCalledWith({
    success: true,
    specs: { from: '/v1/frame-models/' },
    colorSpecs: { from: '/v1/frame-colors' },
    framePk: 7,
    name: 'Hall',
  });
});

test('an answer that was read before a change does not take the change back', async () => {
  jest.useFakeTimers();
  service.mockResolvedValue({ frame: { hue: '1', volume: '1' } });
  const action = { type: types.GET_SHARED_FRAME_SETTINGS, payload: { framePk: 7 } } as const;
  const { dispatch, getState } = runHandler(getSharedFrameSettingsSaga, action);
  await jest.advanceTimersByTimeAsync(500);
  for (const [framePk, settings] of [
    [7, { hue: 9 }],
    [8, { volume: 9 }],
  ] as const) {
    dispatch({ type: types.SET_FRAME_SETTINGS_SUCCESS, payload: { framePk, category: 'frame', settings } });
  }
  await jest.advanceTimersByTimeAsync(500);
  jest.useRealTimers();
  expect(getState().frames.frameSettings[7]?.frame).toMatchObject({ hue: 9, volume: '1' });
});

test('a name that was typed in a gap of the connection is saved after it, unless the service refuses it', async () => {
  jest.useFakeTimers();
  for (const kind of ['unsent', 'lost'] as const) service.mockRejectedValueOnce(new Failure(kind, ''));
  service.mockResolvedValueOnce({}).mockRejectedValueOnce(new Error('Name is too long'));
  const save = () =>
    runHandler(setFrameInfo, { type: types.SET_FRAME_INFO, payload: { ...request(), location: '' } });
  const outcomes: string[] = [];
  for (const _attempt of [1, 2]) {
    const { sent } = save();
    await jest.advanceTimersByTimeAsync(60_000);
    outcomes.push(...sent.map(({ type }) => type));
  }
  jest.useRealTimers();
  expect(outcomes).toEqual([types.SET_FRAME_INFO_SUCCESS, types.SET_FRAME_INFO_ERROR]);
});
