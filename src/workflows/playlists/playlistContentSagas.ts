/*
 * Reads, adds, removes and reorders the items of a playlist and checks whether its processing is
 * done. Removal runs in batches and can succeed in part, so it reports the removed items to the
 * store and the remainder to the caller. A new sort or sequence is sent first, and the items are
 * then read again from the start, as many as were shown. Most other requests turn one response
 * into one action.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { CONTENT_PAGE_SIZE, PROCESSING_COMPLETED } from '@/core/playlists/playlistConstants';
import { readFirstItems } from '@/core/playlists/readFirstItems';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { token } from '@/state/account/userSelectors';
import { selectPlaylistContent } from '@/state/playlists/playlistSelectors';
import { every, latestByKey, latestPer } from '../binding';
import { formError } from '../formError';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';
import { removeInBatches } from './removeInBatches';

/**
 * The cast lets one handler serve both action types; which of them started the run is read from
 * the action in succeeded.
 */
const getPlaylistContentSaga = requestHandler(
  'GET_PLAYLIST_CONTENT' as 'GET_PLAYLIST_CONTENT' | 'GET_PLAYLIST_CONTENT_MINIFRAME',
  {
    send: newest.playlistPage,
    // The start offset is the one asked for, the end offset the one the service returned with the
    // page. For the ordinary type the last spread is of false, which adds no isNews key at all.
    succeeded: (playlist, { type, payload: { playlistId, frameId, offset } }) => ({
      type: types.GET_PLAYLIST_CONTENT_SUCCESS,
      payload: {
        playlistId,
        frameId,
        playlist,
        startOffset: offset,
        endOffset: playlist.offset,
        ...(type === types.GET_PLAYLIST_CONTENT_MINIFRAME && { isNews: true }),
      },
    }),
    resolve: (playlist, { payload: { playlistId, frameId } }) => ({ playlist, frameId, playlistId }),
    failed: (error, { payload: { playlistId, frameId } }) => ({
      type: types.GET_PLAYLIST_CONTENT_ERROR,
      payload: { playlistId, frameId, error },
    }),
  },
);

const getMultiplePlaylistContents = requestHandler('GET_MULTIPLE_PLAYLISTS_CONTENTS', {
  send: (sessionToken, { playlistId, offset, limit }) =>
    Lumora.playlists.getPlaylistContent(sessionToken, playlistId, offset, limit),
  succeeded: (playlist, { payload: { playlistId, offset, limit, isPlaylistOwner } }) => ({
    type: types.GET_MULTIPLE_PLAYLISTS_CONTENTS_SUCCESS,
    payload: { playlistId, playlist, offset, limit, isPlaylistOwner },
  }),
  // The caller learns how many slides arrived, and 0 when the response has none.
  resolve: playlist => playlist.slides?.length ?? 0,
  failed: error => ({ type: types.GET_MULTIPLE_PLAYLISTS_CONTENTS_ERROR, payload: { error } }),
});

const idsOf = (items: { uniqueHtmlId: string }[]) => items.map(({ uniqueHtmlId }) => uniqueHtmlId);

const addContent = requestHandler('ADD_PLAYLIST_CONTENT', {
  send: (sessionToken, { playlistId, items }) =>
    Lumora.playlists.addContent(sessionToken, playlistId, idsOf(items)),
  // The store gets the ids of the items, the same ones that were sent, not the items themselves.
  succeeded: (_answer, { payload: { playlistId, items } }) => ({
    type: types.ADD_PLAYLIST_CONTENT_SUCCESS,
    payload: { playlistId, itemIds: idsOf(items) },
  }),
  logged: 'send_photos_to_playlist',
  failed: (error, { payload: { playlistId } }) => ({
    type: types.ADD_PLAYLIST_CONTENT_ERROR,
    payload: { playlistId, error },
  }),
  reject: formError,
});

type Removal = ActionOf<'REMOVE_PLAYLIST_CONTENT'>;

/** What was chosen in the grid counts only as far as the grid still holds it. */
function idsToRemove({ payload }: Removal): string[] {
  // Missing slides or unselected items count as empty lists, so a select-all without slides yields
  // no ids.
  const { itemIds, isMultiple, selectAll, delPhoto, slides = [], unselectedItems = [] } = payload;
  // Outside a select-all or a deletion of several photos the ids are taken as they came, neither
  // compared with the grid nor freed of duplicates.
  if (!isMultiple || !(selectAll || delPhoto)) return itemIds;
  const loaded = new Set(idsOf(slides));
  const kept = new Set(idsOf(unselectedItems));
  // With 120 slides of which three are unselected, select-all gives 117 ids. Otherwise the chosen
  // ids are cut down to the loaded ones: '1:1' and '999:1' become '1:1' if the grid has no
  // '999:1'. The sets also drop duplicates, so an id is not sent twice.
  return selectAll
    ? [...loaded].filter(id => !kept.has(id))
    : [...new Set(itemIds)].filter(id => loaded.has(id));
}

function* removePlaylistContentSaga(action: Removal): SagaIterator {
  const { playlistId, delPhoto } = action.payload;
  const sessionToken = (yield* select(token)) ?? '';
  const ids = idsToRemove(action);
  // A refused batch does not stop the later ones, so there can be removed ids and a failure
  // together.
  const { removed, failure } = yield* removeInBatches(ids, batch =>
    Lumora.playlists.removeContent(sessionToken, playlistId, batch, delPhoto),
  );
  // Of 117 ids in batches of 50, 50 and 17 with the second refused, 67 are removed and 50 fail.
  const fail = ids.length - removed.length;
  if (removed.length === 0) {
    yield* put({ type: types.REMOVE_PLAYLIST_CONTENT_ERROR, payload: { playlistId, error: failure } });
    rejectCallback(action, formError(failure));
  } else {
    // A partial removal is still a success for the store, which is given just the ids that are
    // really gone. The caller is rejected all the same, with the number of items left.
    yield* put({ type: types.REMOVE_PLAYLIST_CONTENT_SUCCESS, payload: { playlistId, itemIds: removed } });
    if (fail === 0) resolveCallback(action);
    else {
      const rest = i18n.t('contents.nItemsNotRemoved', { count: fail });
      rejectCallback(action, formError(`${i18n.t('common.errorOccured')} ${rest}`));
    }
  }
  // Logged after every outcome, with a count of 0 when nothing was removed.
  analytics.logEvent('delete_photos_from_playlist', { count: removed.length, fail });
  // The removed items leave a gap at the front of the list, so its first items are read again;
  // after a complete failure nothing has changed and the read is left out.
  if (removed.length > 0) yield* put(readFirstItems(playlistId));
  // Deleting the photos themselves affects the storage in use, so the usage is asked for again.
  if (delPhoto) yield* put({ type: types.GET_USER_USAGE, payload: { checkUserStorage: true } });
}

/** Reads again as many items as are shown, so that a new order does not shorten the list. */
function* reload(sessionToken: string, playlistId: number, size = 0) {
  const { getPlaylistContent } = Lumora.playlists;
  // Reading starts at offset 0. With 120 items shown the limit is 120; a missing or zero size
  // falls back to one page, since a limit of 0 would ask for nothing.
  return yield* call(getPlaylistContent, sessionToken, playlistId, 0, size || CONTENT_PAGE_SIZE);
}

const changeSort = requestHandler('SET_PLAYLIST_SORT', {
  *send(sessionToken, { playlistId, order }) {
    yield* call(Lumora.playlists.changeSort, sessionToken, playlistId, order);
    // The page is looked up after the service took the new order, so items loaded in the meantime
    // count too. A playlist without a loaded page gives undefined, which reload turns into one
    // page.
    const page = (yield* select(selectPlaylistContent))[playlistId];
    return yield* reload(sessionToken, playlistId, page?.slides?.length);
  },
  succeeded: (playlist, { payload: { playlistId, order } }) => ({
    type: types.SET_PLAYLIST_SORT_SUCCESS,
    payload: { playlistId, playlist, order },
  }),
  logged: ({ payload }) => ['set_playlist_sort', { order: payload.order }],
  failed: (error, { payload: { playlistId } }) => ({
    type: types.SET_PLAYLIST_SORT_ERROR,
    payload: { playlistId, error },
  }),
  // The caller gets the bare message if the error has one, and otherwise the error itself.
  reject: error => messageOf(error) ?? error,
});

const updateContentSequence = requestHandler('UPDATE_PLAYLIST_CONTENT_SEQ', {
  *send(sessionToken, { playlistId, items, moveToIndex }) {
    const { updateContentSequence: update } = Lumora.playlists;
    yield* call(update, sessionToken, playlistId, items, moveToIndex);
    // Here the size is the offset the loaded page has reached, not the number of its slides.
    const page = (yield* select(selectPlaylistContent))[playlistId];
    return yield* reload(sessionToken, playlistId, page?.offset);
  },
  succeeded: (playlist, { payload: { playlistId, items, moveToIndex } }) => ({
    type: types.UPDATE_PLAYLIST_CONTENT_SEQ_SUCCESS,
    payload: { playlistId, playlist, items, moveToIndex },
  }),
  logged: 'set_playlist_item_sequence',
  // The toast follows the success action, when the list has already been read in its new order.
  *after() {
    yield* put({ type: types.SHOW_TOAST, payload: { text: i18n.t('common.sortOrderChanged') } });
  },
  failed: (error, { payload: { playlistId } }) => ({
    type: types.UPDATE_PLAYLIST_CONTENT_SEQ_ERROR,
    payload: { playlistId, error },
  }),
  reject: error => messageOf(error) ?? error,
});

const checkStatus = requestHandler('CHECK_PLAYLIST_STATUS', {
  // The tracker id is all the service needs; playlistId stays here and is used to name the
  // playlist when processing is done.
  send: (_token, { trackerId }) => Lumora.playlists.checkStatus({ trackerId }),
  // The empty list means that no action is sent while processing goes on. The caller still gets
  // the status and can ask again.
  succeeded: ({ status }, { payload: { playlistId, trackerId } }) =>
    status === PROCESSING_COMPLETED
      ? { type: types.PLAYLIST_PROCESSING_DONE, payload: { playlistId, trackerId } }
      : [],
  resolve: ({ status }) => ({ status }),
  failed: error => ({ type: types.CHECK_PLAYLIST_PROCESSING_ERROR, payload: { error } }),
});

export const playlistContentBindings = [
  latestByKey('GET_PLAYLIST_CONTENT', getPlaylistContentSaga),
  every('GET_PLAYLIST_CONTENT_MINIFRAME', getPlaylistContentSaga),
  latestPer(['playlistId'], 'GET_MULTIPLE_PLAYLISTS_CONTENTS', getMultiplePlaylistContents),
  latestPer(['playlistId', 'items'], 'ADD_PLAYLIST_CONTENT', addContent),
  latestPer(['playlistId', 'itemIds'], 'REMOVE_PLAYLIST_CONTENT', removePlaylistContentSaga),
  latestPer(['playlistId'], 'SET_PLAYLIST_SORT', changeSort),
  latestPer(['playlistId'], 'UPDATE_PLAYLIST_CONTENT_SEQ', updateContentSequence),
  latestPer(['playlistId', 'trackerId'], 'CHECK_PLAYLIST_STATUS', checkStatus),
];
