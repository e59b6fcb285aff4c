/*
 * Puts playlists on frames or takes them off, and reads the playlists of a shared frame. An
 * assignment first notes the getting-started step where it applies, then sends the change,
 * announces it, waits for older frame lists to arrive and only then confirms it. A refusal skips
 * the wait and leads to an error action, a toast and a fresh read of the frames.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { MOBILE_ONBOARDING_ASSIGNED_PLAYLIST_TO_FRAME } from '@/core/featureConstants';
import type { FrameAssignment } from '@/core/records/playlistRecords';
import { token } from '@/state/account/userSelectors';
import { getUserFrameRole, selectFrame } from '@/state/frames/frameSelectors';
import { selectIsAssignedPlaylistToFrame } from '@/state/onboarding/onboardingSelectors';
import { selectIsNonFrameOwnerInvitedOnboardingEnabled } from '@/state/settings/abTestingSelectors';
import { every, latestByKey } from '../binding';
import { errorRecord } from '../errorRecord';
import { inTurn } from '../inTurn';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';

/** How long older frame lists may still be on their way after the service accepted a change, in ms. */
const SETTLING_TIME = 5000;

/**
 * Both endings of an assignment send this, so the frames are read again whether the change was
 * accepted or refused.
 */
const rereadFrames = { type: types.GET_FRAMES, key: 'sagaUpdate' } as const;

/** The first playlist on a frame that someone else shares is a step of the getting-started list. */
function* markFirstAssignment({ frameIds, operation }: FrameAssignment) {
  // Only adding counts, and once the step is noted there is nothing left to do.
  if (operation !== 'add' || (yield* select(selectIsAssignedPlaylistToFrame))) return;
  if (!(yield* select(selectIsNonFrameOwnerInvitedOnboardingEnabled))) return;
  const frames = yield* select(selectFrame);
  // One matching frame is enough. An id without a loaded frame, or a frame without sharing, is
  // passed over before its role is asked for.
  if (!frameIds.some(id => frames[id]?.sharing && getUserFrameRole(frames[id]) !== 'owner')) return;
  yield* put({
    type: types.SET_MOBILE_ONBOARDING,
    payload: [{ name: MOBILE_ONBOARDING_ASSIGNED_PLAYLIST_TO_FRAME, value: true }],
  });
}

/** The slice has applied the change already; this sends it and, when it is refused, has it undone. */
function* updateFramePlaylistAssignmentSaga(
  action: ActionOf<'UPDATE_FRAME_PLAYLIST_ASSIGNMENT'>,
): SagaIterator {
  const { frameIds, playlistIds, operation } = action.payload;
  const assignment = { frameIds, playlistIds, operation };
  try {
    // This comes before the request, so the step is noted even if the service then refuses the
    // assignment.
    yield* markFirstAssignment(assignment);
    const sessionToken = (yield* select(token)) ?? '';
    // The key names both lists: playlist 1 on frames 40 and 41 gives "albums 1 on frames 40,41".
    yield* call(inTurn, `albums ${playlistIds} on frames ${frameIds}`, () =>
      Lumora.frames.updateShared(sessionToken, frameIds, playlistIds, operation),
    );
    yield* put({ type: types.FRAME_PLAYLIST_ASSIGNMENT_MODIFY, payload: assignment });
    // Between the announcement and the confirmation nothing is sent for 5000 ms. Confirming sooner
    // would let an older frame list arrive after the change counts as settled.
    yield* delay(SETTLING_TIME);
    yield* put({ type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_SUCCESS, payload: assignment });
    yield* put(rereadFrames);
    // The caller hears of success after the wait, not as soon as the service accepts.
    resolveCallback(action, action.payload);
  } catch (error) {
    yield* put({ type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_ERROR, payload: { ...assignment, error } });
    // The error itself goes along as the text; toastError turns it into words.
    yield* put({ type: types.SHOW_TOAST_ERROR, payload: { text: error } });
    yield* put(rereadFrames);
    // Some of several frames may have taken it.
    if (frameIds.length > 1) yield* put({ type: types.GET_PLAYLISTS });
    rejectCallback(action, { ...action.payload, error });
  }
}

const getSharedFramePlaylists = requestHandler('GET_SHARED_FRAME_PLAYLISTS', {
  send: newest.framePlaylists,
  // The response does not name its frame here, so framePk is taken from the request.
  succeeded: (sharedFramePlaylists, { payload: { framePk } }) => ({
    type: types.GET_SHARED_FRAME_PLAYLISTS_SUCCESS,
    payload: { sharedFramePlaylists, framePk },
  }),
  resolve: (sharedFramePlaylists, { payload: { framePk } }) => ({ sharedFramePlaylists, framePk }),
  failed: error => ({ type: types.GET_SHARED_FRAME_PLAYLISTS_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

export const framePlaylistBindings = [
  latestByKey('UPDATE_FRAME_PLAYLIST_ASSIGNMENT', updateFramePlaylistAssignmentSaga),
  every('GET_SHARED_FRAME_PLAYLISTS', getSharedFramePlaylists),
];
