/*
 * Handles casts of albums to a TV: it lists the sessions, reads their settings, links an album and
 * quits a session. Those four are described to requestHandler. endCastsOfGoneAlbums reacts to
 * results instead of requests: after an album is deleted or the album list arrives, it looks
 * through the sessions in the state and dispatches QUIT_TV_SESSION for those left without an
 * album, which quitTvSession then carries out.
 */
import type { SagaIterator } from 'redux-saga';
import { put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { selectTvSession } from '@/state/playlists/playlistSelectors';
import { every, latestByKey } from '../binding';
import { errorRecord } from '../errorRecord';
import { requestHandler } from '../requestHandler';
import { withoutCallbacks } from '../sagaCallbacks';

const getTvSessions = requestHandler('GET_TV_SESSIONS', {
  send: token => Lumora.playlists.getTvSessions(token),
  succeeded: payload => ({ type: types.GET_TV_SESSIONS_SUCCESS, payload }),
  failed: error => ({ type: types.GET_TV_SESSIONS_ERROR, payload: errorRecord(error) }),
});

const getTvSessionSettings = requestHandler('GET_TV_SESSION_SETTINGS', {
  // The token is bundled with the answer so that both the success action and the caller can tell
  // whose settings these are.
  send: async (_token, { tvLoginToken }) => ({
    tvLoginToken,
    settings: await Lumora.playlists.getTvSessionSettings(tvLoginToken),
  }),
  succeeded: payload => ({ type: types.GET_TV_SESSION_SETTINGS_SUCCESS, payload }),
  resolve: report => report,
  failed: error => ({ type: types.GET_TV_SESSION_SETTINGS_ERROR, payload: errorRecord(error) }),
});

const linkPlaylistToTvSaga = requestHandler('LINK_PLAYLIST_TO_TV', {
  send: (token, payload) => Lumora.playlists.linkPlaylistToTv(token, payload),
  succeeded: (response, { payload }) => ({
    type: types.LINK_PLAYLIST_TO_TV_SUCCESS,
    payload: { ...withoutCallbacks(payload), linkedDevice: response?.linkedDevice },
  }),
  resolve: (_answer, { payload }) => payload,
  // The fields of the error record are spread last, so they win over fields of the same name in
  // the payload.
  failed: (error, { payload }) => ({
    type: types.LINK_PLAYLIST_TO_TV_ERROR,
    payload: { ...withoutCallbacks(payload), ...errorRecord(error) },
  }),
});

const quitTvSession = requestHandler('QUIT_TV_SESSION', {
  send: (token, payload) => Lumora.playlists.quitTvSession(token, payload),
  succeeded: (_answer, { payload: { tvLoginToken, playlistId } }) => ({
    type: types.QUIT_TV_SESSION_SUCCESS,
    payload: { tvLoginToken, playlistId },
  }),
  failed: (error, { payload: { tvLoginToken, playlistId } }) => ({
    type: types.QUIT_TV_SESSION_ERROR,
    payload: { tvLoginToken, playlistId, ...errorRecord(error) },
  }),
});

/**
 * A cast is ended on the screen of its album, which nobody can open who has deleted or left the album, or was removed
 * from it.
 */
export function* endCastsOfGoneAlbums(
  action: ActionOf<'DELETE_PLAYLIST_SUCCESS'> | ActionOf<'GET_PLAYLISTS_SUCCESS'>,
): SagaIterator {
  // After a deletion only the deleted album is gone. After a list, every album not in it is: with
  // [2] loaded, 1 is gone and 2 is not. An empty list means all are gone, but a missing one gives
  // undefined, so nothing is ended.
  const isGone = (playlistId: number) =>
    action.type === types.DELETE_PLAYLIST_SUCCESS
      ? action.payload.playlistId === playlistId
      : action.payload.playlists?.every(({ id }) => id !== playlistId);
  const { sessionIds = {}, session = {} } = (yield* select(selectTvSession)) ?? {};
  // Object keys are strings, while the ids are compared with ===, so without Number no deleted
  // album would match and every listed one would look gone.
  for (const playlistId of Object.keys(sessionIds).map(Number).filter(isGone)) {
    for (const tvLoginToken of sessionIds[playlistId] ?? []) {
      const { endAt = 0 } = session[tvLoginToken] ?? {};
      // endAt is in seconds and Date.now() in milliseconds. A token without a session record gets
      // 0 and is passed over, like a cast that has run out.
      if (endAt > Date.now() / 1000)
        yield* put({ type: types.QUIT_TV_SESSION, payload: { tvLoginToken, playlistId } });
    }
  }
}

/**
 * The quits dispatched above have no key, so under latestByKey none cancels another and several
 * casts can end at once.
 */
export const castBindings = [
  every('DELETE_PLAYLIST_SUCCESS', endCastsOfGoneAlbums),
  every('GET_PLAYLISTS_SUCCESS', endCastsOfGoneAlbums),
  latestByKey('GET_TV_SESSIONS', getTvSessions),
  latestByKey('GET_TV_SESSION_SETTINGS', getTvSessionSettings),
  latestByKey('LINK_PLAYLIST_TO_TV', linkPlaylistToTvSaga),
  latestByKey('QUIT_TV_SESSION', quitTvSession),
];
