import { call, put, select } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { Lumora } from '@/api/lumora';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ERROR_INVALID } from '@/core/commonConstants';
import { readFirstItems } from '@/core/playlists/readFirstItems';
import { failureText } from '@/i18n/failureText';
import { googleId, username } from '@/state/account/userSelectors';
import { every, latestByKey, latestPer } from '../binding';
import { errorRecord } from '../errorRecord';
import { newest } from '../newestLists';
import { lacksPlaylist } from '../playlists/playlistSagas';
import { removeInBatches } from '../playlists/removeInBatches';
import { requestHandler } from '../requestHandler';
import { withoutCallbacks } from '../sagaCallbacks';
import { lacks, refresh, unlessDone } from '../unlessDone';

const nothing = () => undefined;

/** The service's own words, when it gave any. */
function errorToast(error: unknown): Action[] {
  if (!messageOf(error)) return [];
  return [{ type: types.SHOW_TOAST, payload: { text: failureText(error), icon: ERROR_INVALID } }];
}

function* reloadPlaylists(token: string) {
  const playlists = yield* newest.playlists(token);
  yield* put({
    type: types.GET_PLAYLISTS_SUCCESS,
    payload: { playlists, googleId: yield* select(googleId) },
  });
}

const getSharableFriends = requestHandler('GET_SHARABLE_FRIENDS', {
  send: (token, { playlistId }) => Lumora.sharedPlaylists.getSharableFriends(token, playlistId),
  succeeded: ({ friends }, { payload: { playlistId } }) => ({
    type: types.GET_SHARABLE_FRIENDS_SUCCESS,
    payload: { sharableFriends: friends, playlistId },
  }),
  failed: error => ({ type: types.GET_SHARABLE_FRIENDS_ERROR, payload: { error } }),
  isForgiving: true,
});

function* reloadMembers(token: string, playlistId: number) {
  const members = yield* newest.playlistMembers(token, { playlistId });
  yield* put({
    type: types.SHARED_PLAYLIST_MEMBERS_SUCCESS,
    payload: { members, username: yield* select(username), playlistId },
  });
}

const getSharedPlaylistMembers = requestHandler('SHARED_PLAYLIST_MEMBERS', {
  send: (token, { playlistId }) => reloadMembers(token, playlistId),
  failed: error => ({ type: types.SHARED_PLAYLIST_MEMBERS_FAILURE, payload: { error } }),
  isForgiving: true,
});

const getSharedPlaylistInvites = requestHandler('GET_SHARED_PLAYLIST_INVITES', {
  send: newest.playlistInvites,
  succeeded: sharedPlaylistInvites => ({
    type: types.GET_SHARED_PLAYLIST_INVITES_SUCCESS,
    payload: { sharedPlaylistInvites },
  }),
  resolve: invitations => invitations,
  failed: error => ({ type: types.GET_SHARED_PLAYLIST_INVITES_ERROR, payload: { error } }),
  isForgiving: true,
});

const acceptSharedPlaylistInvite = requestHandler('ACCEPT_SHARED_PLAYLIST_INVITE', {
  send: (token, payload, { playlists: { playlistInvite } }) =>
    unlessDone(Lumora.sharedPlaylists.acceptSharedPlaylistInvite(token, payload), async () => {
      const playlists = await Lumora.playlists.getPlaylists(token);
      // An invitation names its album, but not by the id.
      return payload.memberIds.every(id => {
        const { playlistName, owner } = playlistInvite[id] ?? {};
        return playlists.some(
          ({ name, sharing }) =>
            name === playlistName && sharing?.owner?.userProfileId === owner?.userProfileId,
        );
      });
    }),
  succeeded: (_answer, { payload }) => ({
    type: types.ACCEPT_SHARED_PLAYLIST_INVITE_SUCCESS,
    payload: withoutCallbacks(payload),
  }),
  failed: (error, { payload }) => ({
    type: types.ACCEPT_SHARED_PLAYLIST_INVITE_ERROR,
    payload: { ...withoutCallbacks(payload), hasError: messageOf(error) },
  }),
  reject: nothing,
});

const rejectSharedPlaylistInvite = requestHandler('REJECT_SHARED_PLAYLIST_INVITE', {
  send: (token, payload) =>
    unlessDone(Lumora.sharedPlaylists.rejectSharedPlaylistInvite(token, payload), async () => {
      const open = await Lumora.sharedPlaylists.getSharedPlaylistInvites(token);
      return payload.memberIds.every(id => lacks(open, id));
    }),
  succeeded: (rejectedInvite, { payload }) => ({
    type: types.REJECT_SHARED_PLAYLIST_INVITE_SUCCESS,
    payload: { ...withoutCallbacks(payload), rejectedInvite },
  }),
  failed: (error, { payload }) => [
    ...errorToast(error),
    { type: types.REJECT_SHARED_PLAYLIST_INVITE_ERROR, payload: { ...withoutCallbacks(payload), error } },
  ],
  reject: nothing,
});

const invitationFailed = (error: unknown): Action => ({
  type: types.SHARED_PLAYLIST_ADD_AUDIENCE_ERROR,
  payload: { hasError: messageOf(error) },
});

const resendSharedPlaylistInvite = requestHandler('RESEND_SHARED_PLAYLIST_INVITE', {
  send: (token, payload) => Lumora.sharedPlaylists.resendSharedPlaylistInvite(token, payload),
  failed: invitationFailed,
});

const inviteAudience = requestHandler('SHARED_PLAYLIST_ADD_AUDIENCE', {
  *send(token, payload) {
    const response = yield* call(Lumora.sharedPlaylists.inviteAudience, token, payload);
    yield* put({ type: types.SHARED_PLAYLIST_ADD_AUDIENCE_SUCCESS });
    if (response) yield* refresh(() => reloadPlaylists(token));
  },
  failed: invitationFailed,
});

const addPlaylistMember = requestHandler('ADD_PLAYLIST_MEMBER', {
  *send(token, payload) {
    const member = yield* call(Lumora.sharedPlaylists.addPlaylistMember, token, payload);
    yield* refresh(() => reloadPlaylists(token));
    return member;
  },
  succeeded: (member, { payload: { playlistId, userId } }) => ({
    type: types.ADD_PLAYLIST_MEMBER_SUCCESS,
    payload: { playlistId, userId, member },
  }),
  resolve: member => ({ member }),
  failed: error => ({ type: types.ADD_PLAYLIST_MEMBER_ERROR, payload: errorRecord(error) }),
});

const removeSharedPlaylistAudience = requestHandler('REMOVE_SHARED_PLAYLIST_AUDIENCE', {
  *send(token, payload) {
    const { playlistId, selectedMemberId } = payload;
    const response = yield* call(() =>
      unlessDone(Lumora.sharedPlaylists.removeSharedPlaylistAudience(token, payload), async () => {
        const members = await Lumora.sharedPlaylists.getSharedPlaylistMembers(token, playlistId);
        return lacks([...(members.contributors ?? []), ...(members.invites ?? [])], selectedMemberId);
      }),
    );
    yield* refresh(() => reloadMembers(token, playlistId));
    yield* refresh(() => reloadPlaylists(token));
    return response;
  },
  succeeded: removedAudience => ({
    type: types.REMOVE_SHARED_PLAYLIST_AUDIENCE_SUCCESS,
    payload: { removedAudience },
  }),
  *after() {
    yield* put({ type: types.GET_USER_PROFILE });
  },
  failed: error => [
    ...errorToast(error),
    { type: types.REMOVE_SHARED_PLAYLIST_AUDIENCE_ERROR, payload: { error } },
  ],
  reject: nothing,
});

const removeSharedPlaylistContent = requestHandler('REMOVE_SHARED_PLAYLIST_CONTENT', {
  *send(token, { playlistId, itemIds, pictureIds = [] }) {
    const { removed, failure } = yield* removeInBatches(itemIds, batch =>
      Lumora.sharedPlaylists.removeSharedPlaylistContent(token, { playlistId, itemIds: batch }),
    );
    if (removed.length > 0) {
      yield* put({ type: types.REMOVE_PLAYLIST_CONTENT_SUCCESS, payload: { playlistId, itemIds: removed } });
    }
    if (removed.length < itemIds.length) throw failure;
    if (pictureIds.length > 0) yield* call(Lumora.albums.deleteContent, token, pictureIds);
    return removed;
  },
  succeeded: (removePlaylistItem, { payload: { playlistId } }) => [
    { type: types.REMOVE_SHARED_PLAYLIST_CONTENT_SUCCESS, payload: { removePlaylistItem } },
    readFirstItems(playlistId),
  ],
  failed: error => [
    ...errorToast(error),
    { type: types.REMOVE_SHARED_PLAYLIST_CONTENT_FAILURE, payload: { error } },
  ],
  reject: nothing,
});

const addSharedContent = requestHandler('ADD_SHARED_PLAYLIST_CONTENT', {
  send: (token, { playlistId, items }) =>
    Lumora.sharedPlaylists.addSharedContent(
      token,
      playlistId,
      items.map(({ id }) => ({ pictureId: id })),
    ),
  succeeded: (_answer, { payload: { playlistId, items } }) => ({
    type: types.ADD_SHARED_PLAYLIST_CONTENT_SUCCESS,
    payload: { playlistId, items },
  }),
  logged: 'send_photos_to_playlist',
  failed: error => ({ type: types.ADD_SHARED_PLAYLIST_CONTENT_FAILURE, payload: { error } }),
  reject: nothing,
});

const leaveSharedPlaylist = requestHandler('LEAVE_SHARED_PLAYLIST', {
  send: (token, { playlistId }) =>
    unlessDone(Lumora.sharedPlaylists.leaveSharedPlaylist(token, playlistId), () =>
      lacksPlaylist(token, playlistId),
    ),
  succeeded: (exitSharedPlaylist, { payload: { playlistId } }) => [
    { type: types.LEAVE_SHARED_PLAYLIST_SUCCESS, payload: { exitSharedPlaylist } },
    { type: types.DELETE_PLAYLIST_SUCCESS, payload: { playlistId } },
    { type: types.GET_PLAYLISTS },
  ],
  failed: error => [
    ...errorToast(error),
    { type: types.LEAVE_SHARED_PLAYLIST_FAILURE, payload: { error } },
    { type: types.GET_PLAYLISTS },
  ],
  reject: nothing,
});

export const sharedPlaylistBindings = [
  every('GET_SHARABLE_FRIENDS', getSharableFriends),
  every('SHARED_PLAYLIST_MEMBERS', getSharedPlaylistMembers),
  latestByKey('GET_SHARED_PLAYLIST_INVITES', getSharedPlaylistInvites),
  latestByKey('ACCEPT_SHARED_PLAYLIST_INVITE', acceptSharedPlaylistInvite),
  latestByKey('REJECT_SHARED_PLAYLIST_INVITE', rejectSharedPlaylistInvite),
  latestPer(['memberId'], 'RESEND_SHARED_PLAYLIST_INVITE', resendSharedPlaylistInvite),
  latestPer(['playlistId', 'userId'], 'ADD_PLAYLIST_MEMBER', addPlaylistMember),
  latestPer(['playlistId', 'allSelected'], 'SHARED_PLAYLIST_ADD_AUDIENCE', inviteAudience),
  latestPer(
    ['playlistId', 'selectedMemberId'],
    'REMOVE_SHARED_PLAYLIST_AUDIENCE',
    removeSharedPlaylistAudience,
  ),
  latestPer(['playlistId', 'itemIds'], 'REMOVE_SHARED_PLAYLIST_CONTENT', removeSharedPlaylistContent),
  latestPer(['playlistId', 'items'], 'ADD_SHARED_PLAYLIST_CONTENT', addSharedContent),
  latestPer(['playlistId'], 'LEAVE_SHARED_PLAYLIST', leaveSharedPlaylist),
];
