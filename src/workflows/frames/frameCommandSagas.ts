import { call, delay, put } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { FRAME_COMMAND_CATEGORY, FRAME_POWER } from '@/core/frames/frameConstants';
import type { FrameSettingsGroup } from '@/core/records/frameSettingsRecords';
import { latestBy } from '../binding';
import { failedRequest } from '../failedRequest';
import { inTurn } from '../inTurn';
import { requestHandler } from '../requestHandler';

/** The service only passes a command on; the frame needs so long to obey. What it did is read afterwards. */
const OBEYING_MS = 5000;

function* sendAndWait(token: string, framePk: number, category: string, command: object) {
  const body = { category, data: JSON.stringify(command) };
  const send = () => Lumora.frames.sendFrameCommand(token, framePk, body);
  yield* call(inTurn, `${category} of frame ${framePk}`, send);
  yield* delay(OBEYING_MS);
}

const sayRefused = (error: unknown) => ({ type: types.SHOW_TOAST_ERROR, payload: { text: error } }) as const;

const readState = (id: number, frameId: string | undefined) =>
  ({ type: types.GET_FRAME_STATE, payload: { id, frameId } }) as const;

export const changeFramePlaylist = requestHandler('SET_CURRENT_FRAME_PLAYLIST', {
  send: (token, { framePk, playlistId }) =>
    sendAndWait(token, framePk, FRAME_COMMAND_CATEGORY.CAROUSEL, { source: 'gallery', playlistId }),
  succeeded: (_answer, { payload: { framePk, frameId, playlistId } }) => [
    { type: types.SET_CURRENT_FRAME_PLAYLIST_SUCCESS, payload: { framePk, playlistId } },
    readState(framePk, frameId),
  ],
  failed: (error, { payload: { framePk, frameId, playlistId } }) => [
    { type: types.SET_CURRENT_FRAME_PLAYLIST_ERROR, payload: { framePk, playlistId, error } },
    sayRefused(error),
    readState(framePk, frameId),
  ],
});

export const changeFramePowerState = requestHandler('SET_FRAME_POWER_STATE', {
  send: (token, { framePk, powerState }) =>
    sendAndWait(token, framePk, FRAME_COMMAND_CATEGORY.REMOTE, {
      button: powerState === FRAME_POWER.ON ? 'screenOn' : 'screenOff',
    }),
  succeeded: (_answer, { payload: { framePk, powerState, currentFrameId } }) => [
    { type: types.SET_FRAME_POWER_STATE_SUCCESS, payload: { framePk, powerState } },
    readState(framePk, currentFrameId),
  ],
  failed: (error, { payload: { framePk, powerState, currentFrameId } }) => [
    { type: types.SET_FRAME_POWER_STATE_ERROR, payload: { framePk, powerState, error } },
    sayRefused(error),
    readState(framePk, currentFrameId),
  ],
});

export const sendRemoteCommand = requestHandler('SEND_FRAME_COMMAND', {
  send: (token, { category, framePk, command }) =>
    Lumora.frames.sendFrameCommand(token, framePk, { category, data: JSON.stringify(command) }),
  succeeded: (_answer, { payload: { framePk, command } }) => ({
    type: types.SEND_FRAME_COMMAND_SUCCESS,
    payload: { framePk, command },
  }),
  failed: error => [{ type: types.SEND_FRAME_COMMAND_ERROR, payload: { error } }, sayRefused(error)],
});

export const sendSettings = (token: string, framePk: number, group: FrameSettingsGroup, settings: object) =>
  inTurn(`${Object.keys(settings).sort()} of frame ${framePk}`, () =>
    Lumora.frames.sendFrameCommand(token, framePk, {
      category: 'settings',
      settingsCategory: group,
      data: JSON.stringify({ settings: [settings] }),
    }),
  );

/** These two answer as soon as the service has taken the command, and free the setting once the frame has obeyed. */
export const setFrameVolume = requestHandler('SET_FRAME_VOLUME', {
  send: (token, { framePk, value }) => sendSettings(token, framePk, 'frame', { volume: value }),
  *after(_answer, { payload: { framePk } }) {
    yield* delay(OBEYING_MS);
    yield* put({ type: types.SET_FRAME_VOLUME_DONE, payload: { framePk } });
    yield* put({ type: types.GET_FRAME_SETTINGS, payload: { framePk } });
  },
  failed: (error, action) => [
    { type: types.SET_FRAME_VOLUME_ERROR, payload: failedRequest(error, action) },
    sayRefused(error),
  ],
});

export const setFrameShuffle = requestHandler('SET_FRAME_SHUFFLE', {
  send: (token, { framePk, value }) => sendSettings(token, framePk, 'slideshow', { shuffle: value }),
  *after(_answer, { payload: { framePk } }) {
    yield* delay(OBEYING_MS);
    yield* put({ type: types.SET_FRAME_SHUFFLE_DONE, payload: { framePk } });
    yield* put({ type: types.GET_FRAME_SETTINGS, payload: { framePk } });
  },
  failed: (error, action) => [
    { type: types.SET_FRAME_SHUFFLE_ERROR, payload: failedRequest(error, action) },
    sayRefused(error),
  ],
});

/** A command replaces only the one before it to the same frame. */
const frameOf = ({ payload }: { payload: { framePk: number } }) => String(payload.framePk);

export const frameCommandBindings = [
  latestBy(frameOf, 'SET_CURRENT_FRAME_PLAYLIST', changeFramePlaylist),
  latestBy(frameOf, 'SET_FRAME_POWER_STATE', changeFramePowerState),
  latestBy(frameOf, 'SEND_FRAME_COMMAND', sendRemoteCommand),
  latestBy(frameOf, 'SET_FRAME_VOLUME', setFrameVolume),
  latestBy(frameOf, 'SET_FRAME_SHUFFLE', setFrameShuffle),
];
