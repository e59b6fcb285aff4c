import type { SagaIterator } from 'redux-saga';
import { call, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { LastAccessedFrameResponse } from '@/core/payloads/framesPayloads';
import { selectLastAccessedFrameId } from '@/state/frames/frameSelectors';
import { every, latest, latestByKey, latestPer } from '../binding';
import { errorRecord } from '../errorRecord';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';

const onlyError = (error: unknown) => ({ error });

export const getFramesSaga = requestHandler('GET_FRAMES', {
  send: newest.frames,
  succeeded: frames => ({ type: types.GET_FRAMES_SUCCESS, payload: { frames } }),
  resolve: frames => ({ frames }),
  failed: error => ({ type: types.GET_FRAMES_ERROR, payload: { error } }),
  reject: onlyError,
});

const getUnsharedFrames = requestHandler('GET_UNSHARED_FRAMES', {
  send: token => Lumora.frames.getUnsharedFrames(token),
  succeeded: unsharedFrames => ({ type: types.GET_UNSHARED_FRAMES_SUCCESS, payload: { unsharedFrames } }),
  resolve: unsharedFrames => ({ unsharedFrames }),
  failed: error => ({ type: types.GET_UNSHARED_FRAMES_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const removeUnsharedFrame = requestHandler('REMOVE_UNSHARED_FRAME', {
  send: (token, { id }) => Lumora.frames.removeUnsharedFrame(token, id),
  succeeded: () => ({ type: types.REMOVE_UNSHARED_FRAME_SUCCESS }),
  failed: error => ({ type: types.REMOVE_UNSHARED_FRAME_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const getFramesStatus = requestHandler('GET_FRAMES_STATUS', {
  send: token => Lumora.frames.getFramesStatus(token),
  succeeded: framesStatus => ({ type: types.GET_FRAMES_STATUS_SUCCESS, payload: { framesStatus } }),
  resolve: framesStatus => ({ framesStatus }),
  failed: error => ({ type: types.GET_FRAMES_STATUS_ERROR, payload: { error } }),
  reject: onlyError,
});

const readFrameState = requestHandler('GET_FRAME_STATE', {
  send: (token, { id = 0 }) => Lumora.frames.getFrameState(token, id),
  succeeded: (frameState, { payload: { id = 0 } }) => ({
    type: types.GET_FRAME_STATE_SUCCESS,
    payload: { id, frameState },
  }),
  resolve: frameState => ({ frameState }),
  failed: error => ({ type: types.GET_FRAME_STATE_ERROR, payload: { error } }),
  reject: onlyError,
});

/** Screens also ask while no frame is known yet; there is nothing to read then. */
export function* getFrameStateSaga(action: ActionOf<'GET_FRAME_STATE'>): SagaIterator {
  if (action.payload?.id) yield* readFrameState(action);
}

/** An entry that the user turns to meanwhile is newer than the one that the service remembers. */
function* readLastAccessedFrame(token: string): SagaGenerator<LastAccessedFrameResponse> {
  const { remembered } = yield* race({
    remembered: call(Lumora.frames.getLastAccessedFrame, token),
    chosen: take([types.SET_CURRENT_FRAME, types.UPDATE_LAST_ACCESSED_FRAME]),
  });
  return remembered ?? { last_accessed_frame: yield* select(selectLastAccessedFrameId) };
}

export const getLastAccessedFrame = requestHandler('GET_LAST_ACCESSED_FRAME', {
  send: readLastAccessedFrame,
  succeeded: payload => ({ type: types.GET_LAST_ACCESSED_FRAME_SUCCESS, payload }),
  resolve: lastAccessedFrame => ({ lastAccessedFrame }),
  failed: error => ({ type: types.GET_LAST_ACCESSED_FRAME_ERROR, payload: { error } }),
  reject: onlyError,
});

export const updateLastAccessedFrame = requestHandler('UPDATE_LAST_ACCESSED_FRAME', {
  *send(token, { frameId, lastAccessedFrameProp }) {
    yield* call(Lumora.frames.updateLastAccessedFrame, token, lastAccessedFrameProp, frameId);
    yield* put({ type: types.UPDATE_LAST_ACCESSED_FRAME_SUCCESS, payload: frameId });
    return yield* readLastAccessedFrame(token);
  },
  succeeded: payload => ({ type: types.GET_LAST_ACCESSED_FRAME_SUCCESS, payload }),
  resolve: lastAccessedFrame => ({ lastAccessedFrame }),
  failed: error => ({ type: types.UPDATE_LAST_ACCESSED_FRAME_ERROR, payload: { error } }),
  reject: () => undefined,
});

/** The service of the frame models asks for no token. */
const getFrameSpecs = requestHandler('GET_FRAMES_SPECS', {
  send: () => Lumora.frames.getSpecs(),
  succeeded: specs => ({ type: types.GET_FRAMES_SPECS_SUCCESS, payload: { specs } }),
  resolve: specs => ({ specs }),
  failed: error => ({ type: types.GET_FRAMES_SPECS_ERROR, payload: { error } }),
  reject: onlyError,
});

const getFrameBezelDimensions = requestHandler('GET_FRAME_BEZEL_DIMENSIONS', {
  send: () => Lumora.frames.getFrameBezelDimensions(),
  succeeded: frameBezelDimensions => ({
    type: types.GET_FRAME_BEZEL_DIMENSIONS_SUCCESS,
    payload: { frameBezelDimensions },
  }),
  resolve: frameBezelDimensions => ({ frameBezelDimensions }),
  failed: error => ({ type: types.GET_FRAME_BEZEL_DIMENSIONS_ERROR, payload: { error } }),
  reject: onlyError,
});

const getFrameColor = requestHandler('GET_FRAME_COLOR', {
  send: () => Lumora.frames.getSpecColors(),
  succeeded: colorSpecs => ({ type: types.GET_FRAME_COLOR_SUCCESS, payload: { colorSpecs } }),
  resolve: colorSpecs => ({ colorSpecs }),
  failed: error => ({ type: types.GET_FRAME_COLOR_ERROR, payload: { error } }),
  reject: onlyError,
});

export const frameBindings = [
  latestByKey('GET_FRAMES', getFramesSaga),
  every('GET_UNSHARED_FRAMES', getUnsharedFrames),
  latestPer(['id'], 'REMOVE_UNSHARED_FRAME', removeUnsharedFrame),
  every('GET_FRAMES_STATUS', getFramesStatus),
  every('GET_FRAME_STATE', getFrameStateSaga),
  latest('GET_LAST_ACCESSED_FRAME', getLastAccessedFrame),
  latest('UPDATE_LAST_ACCESSED_FRAME', updateLastAccessedFrame),
  every('GET_FRAMES_SPECS', getFrameSpecs),
  every('GET_FRAME_BEZEL_DIMENSIONS', getFrameBezelDimensions),
  every('GET_FRAME_COLOR', getFrameColor),
];
