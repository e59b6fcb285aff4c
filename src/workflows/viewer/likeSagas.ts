/*
 * Reads likes and social names, and likes or unlikes playlist and album content. The reads are
 * built with requestHandler; the changes come from two factories, each given an API call with its
 * success and failure types. A change puts its success action first and can then put a read
 * action, which the bindings at the end route to the matching read handler. A failed change puts
 * its failure action and then rejects the caller.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { token, userProfileId } from '@/state/account/userSelectors';
import { every } from '../binding';
import { requestHandler } from '../requestHandler';
import { rejectCallback } from '../sagaCallbacks';

/**
 * The success action is put inside send because it also needs userProfileId, which is selected
 * from the store once the likes have arrived. Returning data hands the same answer on to resolve.
 */
const getPlaylistLikes = requestHandler('GET_PLAYLIST_LIKES', {
  *send(sessionToken, { playlistId, slides }) {
    const data = yield* call(Lumora.socialData.getPlaylistLikes, sessionToken, playlistId, slides);
    const payload = { playlistId, slides, data, userProfileId: yield* select(userProfileId) };
    yield* put({ type: types.GET_PLAYLIST_LIKES_SUCCESS, payload });
    return data;
  },
  resolve: (data, { payload }) => ({ data, ...payload }),
  failed: error => ({ type: types.GET_PLAYLIST_LIKES_ERROR, payload: { error } }),
  reject: (error, { payload }) => ({ error, ...payload }),
});

const getAlbumLikes = requestHandler('GET_ALBUM_LIKES', {
  send: (sessionToken, { contents }) => Lumora.socialData.getAlbumLikes(sessionToken, contents),
  succeeded: (data, { payload: { contents } }) => ({
    type: types.GET_ALBUM_LIKES_SUCCESS,
    payload: { contents, data },
  }),
  resolve: (data, { payload }) => ({ data, ...payload }),
  failed: error => ({ type: types.GET_ALBUM_LIKES_ERROR, payload: { error } }),
  reject: (error, { payload }) => ({ error, ...payload }),
});

/**
 * Needs nothing from the payload, and resolve passes on the bare data instead of merging it with
 * the request.
 */
const getSocialNames = requestHandler('GET_SOCIAL_NAMES', {
  send: sessionToken => Lumora.socialData.getSocialNames(sessionToken),
  succeeded: data => ({ type: types.GET_SOCIAL_NAMES_SUCCESS, payload: { data } }),
  resolve: data => data,
  failed: error => ({ type: types.GET_SOCIAL_NAMES_ERROR, payload: { error } }),
});

/**
 * Each union lets one handler body serve both directions. The handler never looks at the action's
 * type; the arguments given to the factory decide whether it likes or unlikes.
 */
type PlaylistChange = ActionOf<'LIKE_PLAYLIST_CONTENT' | 'UNLIKE_PLAYLIST_CONTENT'>;
type AlbumChange = ActionOf<'LIKE_ALBUM_CONTENT' | 'UNLIKE_ALBUM_CONTENT'>;

/** Success answers nobody here: the likes read again afterwards do, when the caller wants them. */
const changePlaylistLikes = (
  send: typeof Lumora.socialData.likePlaylistContent,
  success: typeof types.LIKE_PLAYLIST_CONTENT_SUCCESS | typeof types.UNLIKE_PLAYLIST_CONTENT_SUCCESS,
  failure: typeof types.LIKE_PLAYLIST_CONTENT_ERROR | typeof types.UNLIKE_PLAYLIST_CONTENT_ERROR,
) =>
  function* handle(action: PlaylistChange): SagaIterator {
    const { playlistId, slides, doNotRefreshData } = action.payload;
    try {
      const data = yield* call(send, (yield* select(token)) ?? '', playlistId, slides);
      yield* put({ type: success, payload: { playlistId, slides, data } });
      // Only an explicit false starts the new read: with true, or with the flag left out, the
      // handler ends after the success action.
      if (doNotRefreshData === false) {
        // Spreading the payload gives the read the same playlistId and slides, along with whatever
        // else the caller sent.
        yield* put({ type: types.GET_PLAYLIST_LIKES, payload: { data, ...action.payload } });
      }
    } catch (error) {
      yield* put({ type: failure, payload: { error } });
      rejectCallback(action, { error, ...action.payload });
    }
  };

const changeAlbumLikes = (
  send: typeof Lumora.socialData.likeAlbumContent,
  success: typeof types.LIKE_ALBUM_CONTENT_SUCCESS | typeof types.UNLIKE_ALBUM_CONTENT_SUCCESS,
  failure: typeof types.LIKE_ALBUM_CONTENT_ERROR | typeof types.UNLIKE_ALBUM_CONTENT_ERROR,
) =>
  function* handle(action: AlbumChange): SagaIterator {
    // Album changes have no flag to hold back the refresh, so each successful one is followed by
    // GET_ALBUM_LIKES for the same contents.
    const { contents } = action.payload;
    try {
      const data = yield* call(send, (yield* select(token)) ?? '', contents);
      yield* put({ type: success, payload: { contents, data } });
      yield* put({ type: types.GET_ALBUM_LIKES, payload: { data, ...action.payload } });
    } catch (error) {
      yield* put({ type: failure, payload: { error } });
      rejectCallback(action, { error, ...action.payload });
    }
  };

/**
 * The API function is handed over bare and run through call, so it gets no socialData as its this.
 * The three arguments must belong together: the parameter types would also accept a like success
 * paired with an unlike failure.
 */
const likePlaylistContent = changePlaylistLikes(
  Lumora.socialData.likePlaylistContent,
  types.LIKE_PLAYLIST_CONTENT_SUCCESS,
  types.LIKE_PLAYLIST_CONTENT_ERROR,
);
const unlikePlaylistContent = changePlaylistLikes(
  Lumora.socialData.unlikePlaylistContent,
  types.UNLIKE_PLAYLIST_CONTENT_SUCCESS,
  types.UNLIKE_PLAYLIST_CONTENT_ERROR,
);
const likeAlbumContent = changeAlbumLikes(
  Lumora.socialData.likeAlbumContent,
  types.LIKE_ALBUM_CONTENT_SUCCESS,
  types.LIKE_ALBUM_CONTENT_ERROR,
);
const unlikeAlbumContent = changeAlbumLikes(
  Lumora.socialData.unlikeAlbumContent,
  types.UNLIKE_ALBUM_CONTENT_SUCCESS,
  types.UNLIKE_ALBUM_CONTENT_ERROR,
);

/**
 * The change handlers rely on the first two bindings, since the read actions they put are handled
 * there.
 */
export const likeBindings = [
  every('GET_PLAYLIST_LIKES', getPlaylistLikes),
  every('GET_ALBUM_LIKES', getAlbumLikes),
  every('GET_SOCIAL_NAMES', getSocialNames),
  every('LIKE_PLAYLIST_CONTENT', likePlaylistContent),
  every('UNLIKE_PLAYLIST_CONTENT', unlikePlaylistContent),
  every('LIKE_ALBUM_CONTENT', likeAlbumContent),
  every('UNLIKE_ALBUM_CONTENT', unlikeAlbumContent),
];
