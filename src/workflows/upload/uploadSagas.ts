/*
 * Runs the requests around uploads: files from the phone, imports by URL, cancelling, and the
 * notice that all has arrived. Files go to the uploader, whose saga ends when the engine accepts
 * them. Imports go straight to the service, first for a token and then with the photos. An import
 * whose response was lost is remembered in `unanswered`, outside the sagas, so that a repeated
 * request can first ask whether the photos arrived.
 */
import type { SagaIterator } from 'redux-saga';
import { delay, race, call as run, take } from 'redux-saga/effects';
import { all, call, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { kindOf } from '@/core/failure';
import { PROCESSING_COMPLETED } from '@/core/playlists/playlistConstants';
import type { ProcessingTracker, SocialUploadItem, UploadDestinations } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { token } from '@/state/account/userSelectors';
import { latest } from '../binding';
import { errorRecord } from '../errorRecord';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';
import { playlistTrackers } from './uploader';
import { requireUploader } from './uploaderFactory';

/**
 * In milliseconds; the trackers are announced after this time even if no `UPLOAD_SUCCESS` comes.
 */
const LONGEST_HANDOVER = 1000;
/**
 * Four rounds with a pause before all but the first make at most 9 seconds of pauses.
 */
const ARRIVAL_QUESTIONS = 4;
const ARRIVAL_PAUSE_MS = 3000;

function logDestination({ playlistIds = [], friends = [], albumId = 0 }: UploadDestinations, count: number) {
  const receivers = [
    friends.length > 0 && 'friends',
    playlistIds.length > 0 && (friends.length > 0 ? 'playlists' : 'playlist'),
  ].filter(Boolean);
  // Playlists with friends give `friends_and_playlists`, playlists alone `playlist`. The album is
  // named only without either, and with no destination nothing is logged.
  const name = receivers.join('_and_') || (albumId !== 0 && 'album');
  if (name) analytics.logEvent(`upload_photos_to_${name}`, { count });
}

/** Ends when the engine has taken the job; its events drive the rest. */
function* uploadItems(action: ActionOf<'UPLOAD_ITEMS'>): SagaIterator {
  const { items = [], playlistIds = [], friends = [], albumId = 0, retry, uploadBegin } = action.payload;
  const destinations = { albumId, playlistIds, friends };
  try {
    // A retry is the same job with fewer receivers: its items are in the queue already, and it was
    // counted the first time.
    if (!retry) yield* put({ type: types.UPLOAD_ITEM_STARTED, payload: { items } });
    const sessionToken = (yield* select(token)) ?? '';
    if (!retry) logDestination(destinations, items.length);
    const uploader = yield* call(requireUploader);
    const taken = yield* call([uploader, uploader.upload], sessionToken, destinations, items);
    yield* put({ type: types.UPLOAD_ITEM_STARTED, payload: { items: taken } });
    uploadBegin?.();
    resolveCallback(action, { items: taken });
  } catch (error) {
    yield* put({ type: types.UPLOAD_ITEMS_ERROR, payload: { error } });
    rejectCallback(action, { error });
  }
}

interface Import {
  /** The same photos for the same receivers in the same session. */
  key: string;
  trackers: ProcessingTracker[];
}

/** The last import whose response did not come back. */
let unanswered: Import | undefined;

/**
 * A failed question counts as an unknown status, so it does not end the import but leads to
 * another round.
 */
const askStatus = (trackerId: string) =>
  Lumora.playlists.checkStatus({ trackerId }).then(
    ({ status }) => status,
    () => undefined,
  );

/** The service may have fetched the photos all the same; another import would bring them twice. */
function* hasArrived({ trackers }: Import) {
  // Without trackers there is nothing to ask; the answer is no, and the photos are sent again.
  for (let question = 0; question < ARRIVAL_QUESTIONS && trackers.length > 0; question++) {
    if (question > 0) yield delay(ARRIVAL_PAUSE_MS);
    const responses = yield* all(trackers.map(({ trackerId }) => call(askStatus, trackerId)));
    // One tracker that is not completed is enough for another round.
    if (responses.every(status => status === PROCESSING_COMPLETED)) return true;
  }
  return false;
}

function* handOver(destinations: UploadDestinations, items: SocialUploadItem[]) {
  const photos = items.map(({ fileCaption = '', fileName, imageUrl }) => ({
    fileCaption,
    fileName,
    imageUrl,
  }));
  const sessionToken = (yield* select(token)) ?? '';
  // A changed caption, receiver or session gives another key, and the import is then sent without
  // asking.
  const key = JSON.stringify([sessionToken, destinations, photos]);
  const former = unanswered?.key === key ? unanswered : undefined;
  // If the photos did arrive, the old trackers serve as the result, with no new token, no second
  // transfer and no second count.
  if (former && (yield* call(hasArrived, former))) return former.trackers;
  logDestination(destinations, items.length);
  const { receiversToken: uploadToken, trackerIds } = yield* call(
    Lumora.receivers.getReceiversToken,
    sessionToken,
    destinations,
  );
  // Without this failure the queue would stay loading and refuse every later pick.
  if (!uploadToken) throw new Error('');
  yield* put({ type: types.SOCIAL_UPLOAD_STATUS, payload: { status: 'started' } });
  const trackers = playlistTrackers(trackerIds);
  // Noted before the request, since a lost response leaves no other trace of it.
  unanswered = { key, trackers };
  const response = yield* call(Lumora.receivers.upload, sessionToken, { uploadToken, photos });
  if (!response.success || !response.photos?.length) throw new Error('');
  return trackers;
}

/** Items of outside sources: the service fetches them by their URLs. */
function* importItems(action: ActionOf<'UPLOAD_SOCIAL_ASSETS'>): SagaIterator {
  const { items, playlistIds = [], friends = [], albumId = 0 } = action.payload.items;
  try {
    yield* put({ type: types.UPLOAD_ITEM_STARTED, payload: { items } });
    const data = yield* call(handOver, { albumId, playlistIds, friends }, items);
    // An answer has come, so the same photos may be imported again on purpose.
    unanswered = undefined;
    yield* put({ type: types.SOCIAL_UPLOAD_STATUS, payload: { status: 'processing' } });
    resolveCallback(action);
    // The job counts as done once the service has the URLs, and the end of a job drops its trackers.
    yield race([take(types.UPLOAD_SUCCESS), delay(LONGEST_HANDOVER)]);
    yield* put({ type: types.PLAYLIST_PROCESSING_STARTED, payload: { data } });
  } catch (error) {
    // Only a lost connection leaves the outcome open. After another failure the next try is sent
    // without questions.
    if (kindOf(error) !== 'lost') unanswered = undefined;
    yield* put({ type: types.UPLOAD_ITEMS_ERROR, payload: errorRecord(error) });
    rejectCallback(action, { error });
  }
}

/** No file of it lies in the engine, which a cancellation empties. */
function* uploadSocialAssets(action: ActionOf<'UPLOAD_SOCIAL_ASSETS'>): SagaIterator {
  // The race stops the import when the user cancels, and a stopped saga does not reach its catch.
  // The caller is therefore rejected here, or would wait for ever.
  const [, isCancelled] = yield race([run(importItems, action), take(types.UPLOAD_CANCEL_ALL_QUEUE)]);
  if (isCancelled) rejectCallback(action);
}

function* cancelAllUploads(action: ActionOf<'UPLOAD_CANCEL_ALL_QUEUE'>): SagaIterator {
  try {
    const uploader = yield* call(requireUploader);
    // Empties the queue and reports it itself, so `UPLOAD_ALL_CANCELLED` comes both before and
    // after the toast.
    yield* call([uploader, uploader.cancelAllQueue]);
    // Only a user who asked for it is told.
    if (action.payload?.source) {
      const text = i18n.t('contents.uploadCancelled');
      yield* put({ type: types.SHOW_TOAST_ERROR, payload: { text } });
    }
    yield* put({ type: types.UPLOAD_ALL_CANCELLED });
  } catch (error) {
    yield* put({ type: types.UPLOAD_ITEMS_ERROR, payload: { error } });
  }
}

/**
 * The store gets a record of the error, the caller the error itself.
 */
const acknowledgeUploadComplete = requestHandler('UPLOAD_ACK_COMPLETE', {
  send: sessionToken => Lumora.receivers.complete(sessionToken),
  succeeded: response => ({ type: types.UPLOAD_ACK_COMPLETE_SUCCESS, payload: response }),
  resolve: response => response,
  failed: error => ({ type: types.UPLOAD_ACK_COMPLETE_ERROR, payload: errorRecord(error) }),
  reject: error => ({ error }),
});

export const uploadBindings = [
  latest('UPLOAD_ITEMS', uploadItems),
  latest('UPLOAD_SOCIAL_ASSETS', uploadSocialAssets),
  latest('UPLOAD_CANCEL_ALL_QUEUE', cancelAllUploads),
  latest('UPLOAD_ACK_COMPLETE', acknowledgeUploadComplete),
];
