import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { latestByKey } from '../binding';
import { errorRecord } from '../errorRecord';
import { requestHandler } from '../requestHandler';
import { withoutCallbacks } from '../sagaCallbacks';

const getTvSessions = requestHandler('GET_TV_SESSIONS', {
  send: token => Lumora.playlists.getTvSessions(token),
  succeeded: payload => ({ type: types.GET_TV_SESSIONS_SUCCESS, payload }),
  failed: error => ({ type: types.GET_TV_SESSIONS_ERROR, payload: errorRecord(error) }),
});

const getTvSessionSettings = requestHandler('GET_TV_SESSION_SETTINGS', {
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

export const castBindings = [
  latestByKey('GET_TV_SESSIONS', getTvSessions),
  latestByKey('GET_TV_SESSION_SETTINGS', getTvSessionSettings),
  latestByKey('LINK_PLAYLIST_TO_TV', linkPlaylistToTvSaga),
  latestByKey('QUIT_TV_SESSION', quitTvSession),
];
