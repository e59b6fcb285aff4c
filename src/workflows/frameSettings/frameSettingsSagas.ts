import { buffers } from 'redux-saga';
import { actionChannel, call, delay, flush, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { kindOf } from '@/core/failure';
import type { UnpairResponse } from '@/core/payloads/frameSettingsPayloads';
import type { FrameSettingsData } from '@/core/records/frameSettingsRecords';
import { token } from '@/state/account/userSelectors';
import { every, latestPer } from '../binding';
import { failedRequest } from '../failedRequest';
import { formError } from '../formError';
import { sendSettings } from '../frames/frameCommandSagas';
import { lacksFrame } from '../frames/frameSharingSagas';
import { inTurn } from '../inTurn';
import { requestHandler } from '../requestHandler';
import { unlessDone } from '../unlessDone';
import { foldFrameSettings } from './foldFrameSettings';

const onlyError = (error: unknown) => ({ error });

/** The responses of many frames come together; taking them a moment later lets the screen settle first. */
function* readCalmly(
  read: (token: string, framePk: number) => Promise<FrameSettingsData | undefined>,
  token: string,
  framePk: number,
) {
  const changes = yield* actionChannel<ActionOf<'SET_FRAME_SETTINGS_SUCCESS'>>(
    types.SET_FRAME_SETTINGS_SUCCESS,
    buffers.expanding(),
  );
  try {
    let settings = yield* call(read, token, framePk);
    yield* delay(1000);
    // What the user has changed meanwhile is newer than the response.
    for (const { payload } of yield* flush(changes)) {
      if (!settings || payload.framePk !== framePk) continue;
      settings = { ...settings, [payload.category]: { ...settings[payload.category], ...payload.settings } };
    }
    return settings;
  } finally {
    changes.close();
  }
}

const getFrameSettingsSaga = requestHandler('GET_FRAME_SETTINGS', {
  send: (token, { framePk }) => readCalmly(Lumora.frames.getFrameSettings, token, framePk),
  succeeded: (settings, { payload: { framePk } }) =>
    settings ? { type: types.GET_FRAME_SETTINGS_SUCCESS, payload: { framePk, settings } } : [],
  resolve: settings => ({ settings }),
  failed: error => ({ type: types.GET_FRAME_SETTINGS_ERROR, payload: { error } }),
  reject: onlyError,
});

export const getSharedFrameSettingsSaga = requestHandler('GET_SHARED_FRAME_SETTINGS', {
  send: (token, { framePk }) => readCalmly(Lumora.frames.getSharedFrameSettings, token, framePk),
  succeeded: (settings, { payload: { framePk } }) =>
    settings ? { type: types.GET_SHARED_FRAME_SETTINGS_SUCCESS, payload: { framePk, settings } } : [],
  resolve: settings => ({ settings }),
  failed: error => ({ type: types.GET_SHARED_FRAME_SETTINGS_ERROR, payload: { error } }),
  reject: onlyError,
});

const setFrameSettings = requestHandler('SET_FRAME_SETTINGS', {
  send: (token, { framePk, category, settings }) =>
    sendSettings(token, framePk, category, foldFrameSettings(settings).sent),
  succeeded: (_answer, { payload: { framePk, category, settings } }) => ({
    type: types.SET_FRAME_SETTINGS_SUCCESS,
    payload: { framePk, category, settings: foldFrameSettings(settings).reported },
  }),
  failed: (error, action) => ({
    type: types.SET_FRAME_SETTINGS_ERROR,
    payload: failedRequest(error, action),
  }),
  reject: formError,
});

/** Some nine minutes; by then the user is told. */
const PAUSES_MS = [5000, 10_000, 30_000, 60_000, 120_000, 300_000];

function* sendFrameInfo({ framePk, name, location }: ActionOf<'SET_FRAME_INFO'>['payload']) {
  const sessionToken = (yield* select(token)) ?? '';
  const send = () => Lumora.frames.setFrameInfo(sessionToken, framePk, name, location);
  return yield* call(inTurn, `name and location of frame ${framePk}`, send);
}

/**
 * Saved while the user types or leaves, who would not come back to do it again: a gap in the connection only delays
 * it. A newer name for the frame ends the wait.
 */
function* saveFrameInfo(info: ActionOf<'SET_FRAME_INFO'>['payload']) {
  for (const pause of PAUSES_MS) {
    try {
      return yield* sendFrameInfo(info);
    } catch (error) {
      if (!['unsent', 'lost'].includes(kindOf(error))) throw error;
    }
    yield* delay(pause);
  }
  return yield* sendFrameInfo(info);
}

export const setFrameInfo = requestHandler('SET_FRAME_INFO', {
  send: (_token, info) => saveFrameInfo(info),
  succeeded: (_answer, { payload: { framePk, name, location } }) => ({
    type: types.SET_FRAME_INFO_SUCCESS,
    payload: { framePk, name, location },
  }),
  failed: error => ({ type: types.SET_FRAME_INFO_ERROR, payload: { error } }),
  reject: formError,
});

/** A response that does not confirm the removal counts as a refusal: the frame is still paired. */
function confirmed(response: UnpairResponse) {
  if (!response.success) throw response;
  return response;
}

const removed = (response: UnpairResponse, framePk: number) => [
  { type: types.UNPAIR_FRAME_SUCCESS, payload: { ...response, framePk } } as const,
  { type: types.GET_USER_PROFILE } as const,
];

export const unpairFrame = requestHandler('UNPAIR_FRAME_ONLY', {
  send: (token, { framePk, password }) =>
    unlessDone(Lumora.frames.unpair(token, framePk, password).then(confirmed), () =>
      lacksFrame(token, framePk),
    ),
  succeeded: (response = { success: true }, { payload: { framePk } }) => removed(response, framePk),
  answersFirst: 'success',
  logged: 'unpair_frame',
  failed: error => ({ type: types.UNPAIR_FRAME_ERROR, payload: { error } }),
});

/** For callers that go on to show the frame: they get its model's data along with the response. */
export const unpair = requestHandler('UNPAIR_FRAME', {
  *send(token, { framePk, password }) {
    const response = yield* call(Lumora.frames.unpair, token, framePk, password);
    const specs = yield* call(Lumora.frames.getSpecs);
    const colorSpecs = yield* call(Lumora.frames.getSpecColors);
    return { response: confirmed(response), specs, colorSpecs };
  },
  succeeded: ({ response }, { payload: { framePk } }) => removed(response, framePk),
  answersFirst: 'success',
  logged: 'unpair_frame',
  resolve: ({ response, ...models }, { payload: { framePk, name } }: ActionOf<'UNPAIR_FRAME'>) => ({
    ...response,
    ...models,
    framePk,
    name,
  }),
  failed: error => ({ type: types.UNPAIR_FRAME_ERROR, payload: { error } }),
  reject: formError,
});

export const frameSettingsBindings = [
  every('GET_FRAME_SETTINGS', getFrameSettingsSaga),
  every('GET_SHARED_FRAME_SETTINGS', getSharedFrameSettingsSaga),
  every('SET_FRAME_SETTINGS', setFrameSettings),
  latestPer(['framePk'], 'SET_FRAME_INFO', setFrameInfo),
  latestPer(['framePk'], 'UNPAIR_FRAME', unpair),
  latestPer(['framePk'], 'UNPAIR_FRAME_ONLY', unpairFrame),
];
