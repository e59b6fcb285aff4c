/*
 * Loads, creates, renames and deletes playlists, including dynamic ones that can go straight onto
 * frames. Creation has to cope with a response that got lost although the service may have made
 * the album: the error action keeps the name as lostName, and the next attempt looks for that
 * album before making another. Deletion likewise can check the service's list to see whether the
 * playlist is gone. Changes that affect other data send follow-up actions to read it again.
 */
import { call, put, select } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { Lumora } from '@/api/lumora';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { RENAME_PLAYLIST_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { Failure, kindOf } from '@/core/failure';
import type { Playlist } from '@/core/records/playlistRecords';
import i18n from '@/i18n/i18n';
import { googleId, userProfileId } from '@/state/account/userSelectors';
import { findLostAlbum } from '@/state/playlists/lostAlbum';
import { every, latest, latestByKey, latestPer } from '../binding';
import { errorRecord } from '../errorRecord';
import { formError } from '../formError';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';
import { unlessDone } from '../unlessDone';

/**
 * The cast lets GET_PLAYLISTS and GET_PLAYLISTS_RESOLVER share one handler.
 */
const getPlaylists = requestHandler('GET_PLAYLISTS' as 'GET_PLAYLISTS' | 'GET_PLAYLISTS_RESOLVER', {
  *send(token) {
    const playlists = yield* newest.playlists(token);
    // Read after the response: the account may have been connected or renamed meanwhile.
    return {
      playlists,
      googleId: yield* select(googleId),
      userProfileId: yield* select(userProfileId),
    };
  },
  succeeded: payload => ({ type: types.GET_PLAYLISTS_SUCCESS, payload }),
  // The caller gets the playlists and googleId; userProfileId goes to the store alone.
  resolve: ({ playlists, googleId }) => ({ playlists, googleId }),
  failed: error => ({ type: types.GET_PLAYLISTS_ERROR, payload: errorRecord(error) }),
});

const getMultiplePlaylists = requestHandler('GET_MULTIPLE_PLAYLISTS', {
  *send(token) {
    const frames = yield* call(Lumora.frames.getFrames, token);
    // The frames are handed over before the playlists are requested, so they arrive even if the
    // second request fails.
    yield* put({ type: types.UPDATE_FRAME_LIST, payload: { frames } });
    const playlists = yield* newest.playlists(token);
    return { frames, playlists, googleId: yield* select(googleId) };
  },
  // The first action fills the general list of playlists; the second adds the frames and the frame
  // that the request had selected.
  succeeded: ({ frames, playlists, googleId }, { payload }) => [
    { type: types.GET_PLAYLISTS_SUCCESS, payload: { playlists, googleId } },
    {
      type: types.GET_MULTIPLE_PLAYLISTS_SUCCESS,
      payload: { playlists, frames, selectedFrame: payload.selectedFrame },
    },
  ],
  failed: error => ({ type: types.GET_MULTIPLE_PLAYLISTS_ERROR, payload: { error } }),
});

/** In the user's words, and still of its kind: only what is refused makes whoever waits give up the photos. */
function creationError(failure: unknown) {
  // This is the message with which fetch in React Native reports a failed connection, and it is
  // compared literally.
  const isOffline = messageOf(failure) === 'Network request failed';
  // The new failure takes the kind of the old one, so a lost response still reads as 'lost' after
  // its text was replaced. Any other failure keeps its own words.
  return formError(isOffline ? new Failure(kindOf(failure), i18n.t('common.noInternetConnection')) : failure);
}

/** The list on the phone may be old, so the name is looked up in the service's own. */
const createPlaylistSaga = requestHandler('CREATE_PLAYLIST', {
  *send(token, { name }, state) {
    // An empty response counts as no playlists.
    const existing = (yield* call(Lumora.playlists.getPlaylists, token)) || [];
    const lost = findLostAlbum(state, existing);
    // An album left by an earlier lost attempt is returned as if it had just been created. This
    // has to come before the check below, which would refuse the name because that very album
    // holds it.
    if (lost?.name === name) return lost;
    // Names are compared exactly, so an existing 'trip' does not block 'Trip'.
    if (existing.some(playlist => playlist.name === name)) {
      throw new Error(i18n.t('playlists.playlistNamesExists'));
    }
    return (yield* call(Lumora.playlists.createPlaylist, token, name)) as Playlist;
  },
  succeeded: playlist => ({ type: types.CREATE_PLAYLIST_SUCCESS, payload: { playlist } }),
  resolve: playlist => ({ playlist }),
  logged: ({ payload }) => ['create_playlist', { name: payload.name }],
  // The name is kept only if the response was lost. After a plain refusal no album can be waiting
  // on the service, and lostName is undefined.
  failed: (error, { payload: { name } }) => ({
    type: types.CREATE_PLAYLIST_ERROR,
    payload: { error, lostName: kindOf(error) === 'lost' ? name : undefined },
  }),
  reject: creationError,
});

const renamePlaylist = requestHandler('RENAME_PLAYLIST', {
  send: (token, { playlistId, name }) => Lumora.playlists.renamePlaylist(token, playlistId, name),
  succeeded: (_answer, { payload: { playlistId, name } }) => ({
    type: types.RENAME_PLAYLIST_SUCCESS,
    payload: { playlistId, name },
  }),
  logged: ({ payload }) => [RENAME_PLAYLIST_ANALYTICS, { name: payload.name }],
  failed: error => ({ type: types.RENAME_PLAYLIST_ERROR, payload: { error } }),
  reject: formError,
});

/**
 * True when no playlist in the service's list has this id, which includes an empty list. If the
 * list cannot be read the promise rejects and gives no answer.
 */
export const lacksPlaylist = async (token: string, playlistId: number) =>
  (await Lumora.playlists.getPlaylists(token)).every(({ id }) => id !== playlistId);

const deletePlaylist = requestHandler('DELETE_PLAYLIST' as 'DELETE_PLAYLIST' | 'DELETE_SHARED_PLAYLIST', {
  // The deletion starts at once, while the check is passed as a function and reads no list until
  // it is called.
  send: (token, { playlistId }) =>
    unlessDone(Lumora.playlists.deletePlaylist(token, playlistId), () => lacksPlaylist(token, playlistId)),
  succeeded: (_answer, { payload }) => ({
    type: types.DELETE_PLAYLIST_SUCCESS,
    payload: { playlistId: payload.playlistId },
  }),
  logged: 'delete_playlist',
  // The profile counts the playlists.
  *after() {
    yield* put({ type: types.GET_USER_PROFILE });
  },
  failed: error => ({ type: types.DELETE_PLAYLIST_ERROR, payload: { error } }),
  reject: formError,
});

/**
 * One playlist goes onto all the given frames in a single action: playlist 7 with frames 3 and 4
 * gives playlistIds [7] and frameIds [3, 4].
 */
const assignToFrames = (playlistId: number, frameIds: number[]): Action => ({
  type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT,
  payload: { frameIds, playlistIds: [playlistId], operation: 'add' },
});

const createDynamicPlaylistSaga = requestHandler('CREATE_DYNAMIC_PLAYLIST', {
  *send(token, { categoryId, albumId, name, playlistName, size }, state) {
    // The list is read only if the last lost attempt had this name; otherwise creation goes ahead
    // without the extra request. The name is playlistName, or name when that is missing.
    if (state.playlists.lostName === (playlistName ?? name)) {
      const lost = findLostAlbum(state, yield* call(Lumora.playlists.getPlaylists, token));
      // The album found is returned in the shape of a creation response, because succeeded and
      // resolve read playlistId from it. If none is found, creation goes on as usual.
      if (lost) return { playlistId: lost.id };
    }
    const account = googleId(state);
    const request = { categoryId, albumId, name, playlistName, account, size };
    return yield* call(Lumora.playlists.createDynamicPlaylist, token, request);
  },
  // The assignment goes first and is left out when frameIds is missing or empty. The two lists are
  // read again last, after the success is known to the store.
  succeeded: ({ playlistId }, { payload: { frameIds, name } }) => [
    ...(frameIds?.length ? [assignToFrames(playlistId, frameIds)] : []),
    { type: types.CREATE_DYNAMIC_PLAYLIST_SUCCESS, payload: { playlistId, frameIds, name } },
    { type: types.GET_DYNAMIC_PLAYLISTS },
    { type: types.GET_PLAYLISTS },
  ],
  resolve: ({ playlistId }, { payload: { frameIds, name } }) => ({ playlistId, frameIds, name }),
  logged: ({ payload: { name, categoryId = '' } }) => ['create_dynamic_playlist', { name, categoryId }],
  // The default for playlistName repeats the choice made in send. Both must name the album alike,
  // or the next attempt would not recognise the lost one.
  failed: (error, { payload: { name, playlistName = name } }) => ({
    type: types.CREATE_DYNAMIC_PLAYLIST_ERROR,
    payload: { error, lostName: kindOf(error) === 'lost' ? playlistName : undefined },
  }),
});

const getDynamicPlaylists = requestHandler('GET_DYNAMIC_PLAYLISTS', {
  send: token => Lumora.playlists.getDynamicPlaylists(token),
  succeeded: payload => ({ type: types.GET_DYNAMIC_PLAYLISTS_SUCCESS, payload }),
  failed: error => ({ type: types.GET_DYNAMIC_PLAYLISTS_ERROR, payload: { error } }),
});

const getAssignedPlaylists = requestHandler('GET_ASSIGNED_PLAYLISTS', {
  send: (token, { itemId }) => Lumora.playlists.getAssignedPlaylists(token, itemId),
  // There is no success or error action here; the answer reaches the caller and not the store.
  resolve: assignedPlaylists => ({ assignedPlaylists }),
});

const createEmailAndFavorites = requestHandler('CREATE_EMAIL_AND_FAVORITES', {
  send: token => Lumora.playlists.createEmailAndFavorites(token),
});

export const playlistBindings = [
  latestByKey('GET_PLAYLISTS', getPlaylists),
  every('GET_PLAYLISTS_RESOLVER', getPlaylists),
  latest('GET_MULTIPLE_PLAYLISTS', getMultiplePlaylists),
  latestPer(['name'], 'CREATE_PLAYLIST', createPlaylistSaga),
  latestPer(['playlistId'], 'RENAME_PLAYLIST', renamePlaylist),
  every('DELETE_PLAYLIST', deletePlaylist),
  every('DELETE_SHARED_PLAYLIST', deletePlaylist),
  latest('CREATE_DYNAMIC_PLAYLIST', createDynamicPlaylistSaga),
  latest('GET_DYNAMIC_PLAYLISTS', getDynamicPlaylists),
  every('GET_ASSIGNED_PLAYLISTS', getAssignedPlaylists),
  latest('CREATE_EMAIL_AND_FAVORITES', createEmailAndFavorites),
];
