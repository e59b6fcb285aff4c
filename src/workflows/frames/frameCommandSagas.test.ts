import { callApi } from '@/api/callApi';
import * as types from '@/core/actionTypes';
import { runHandler } from '../testing/runHandler';
import {
  changeFramePlaylist,
  changeFramePowerState,
  sendRemoteCommand,
  setFrameShuffle,
  setFrameVolume,
} from './frameCommandSagas';

jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));
const service = jest.mocked(callApi);

beforeEach(() => {
  jest.useFakeTimers();
  service.mockResolvedValue('');
});
afterEach(() => jest.useRealTimers());

const command = () => service.mock.calls[0]?.[2]?.data;

test('switches a frame off and reads it again once it had time to obey', async () => {
  const payload = { framePk: 7, powerState: 'screenSaver', currentFrameId: 'f7' } as const;
  const { sent } = runHandler(changeFramePowerState, { type: types.SET_FRAME_POWER_STATE, payload });
  await jest.advanceTimersByTimeAsync(4999);
  expect(command()).toEqual({ category: 'remoteControl', data: '{"button":"screenOff"}' });
  expect(sent).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(sent).toEqual([
    { type: types.SET_FRAME_POWER_STATE_SUCCESS, payload: { framePk: 7, powerState: 'screenSaver' } },
    { type: types.GET_FRAME_STATE, payload: { id: 7, frameId: 'f7' } },
  ]);
});

test('a refused playlist is reported and the frame read again at once', async () => {
  service.mockRejectedValue({ message: 'no' });
  const payload = { framePk: 7, frameId: 'f7', playlistId: -1 };
  const { sent } = runHandler(changeFramePlaylist, { type: types.SET_CURRENT_FRAME_PLAYLIST, payload });
  await jest.advanceTimersByTimeAsync(0);
  expect(command()).toEqual({ category: 'carousel', data: '{"source":"gallery","playlistId":-1}' });
  expect(sent.map(({ type }) => type)).toEqual([
    types.SET_CURRENT_FRAME_PLAYLIST_ERROR,
    types.SHOW_TOAST_ERROR,
    types.GET_FRAME_STATE,
  ]);
});

test('a key of the remote control is done when the service has taken it', async () => {
  const payload = { category: 'remoteControl', framePk: 7, command: { button: 'center' } };
  const { sent } = runHandler(sendRemoteCommand, { type: types.SEND_FRAME_COMMAND, payload });
  await jest.advanceTimersByTimeAsync(0);
  expect(sent.map(({ type }) => type)).toEqual([types.SEND_FRAME_COMMAND_SUCCESS]);
});

test('a refused key, volume or shuffle is said', async () => {
  service.mockRejectedValue({ message: 'no' });
  const key = { category: 'remoteControl', framePk: 7, command: { button: 'up' } };
  const runs = [
    runHandler(sendRemoteCommand, { type: types.SEND_FRAME_COMMAND, payload: key }),
    runHandler(setFrameVolume, { type: types.SET_FRAME_VOLUME, payload: { framePk: 7, value: '4' } }),
    runHandler(setFrameShuffle, { type: types.SET_FRAME_SHUFFLE, payload: { framePk: 7, value: 'enabled' } }),
  ];
  await jest.advanceTimersByTimeAsync(0);
  for (const { sent } of runs) {
    expect(sent.map(({ type }) => type)).toContain(types.SHOW_TOAST_ERROR);
  }
});

test('the volume is confirmed at once and read again after the frame has obeyed', async () => {
  const resolve = jest.fn();
  const { sent } = runHandler(setFrameVolume, {
    type: types.SET_FRAME_VOLUME,
    payload: { framePk: 7, value: '4', resolve },
  });
  await jest.advanceTimersByTimeAsync(0);
  expect(command()).toEqual({
    category: 'settings',
    settingsCategory: 'frame',
    data: '{"settings":[{"volume":"4"}]}',
  });
  expect(resolve).toHaveBeenCalledTimes(1);
  expect(sent).toEqual([]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(sent.map(({ type }) => type)).toEqual([types.SET_FRAME_VOLUME_DONE, types.GET_FRAME_SETTINGS]);
});
