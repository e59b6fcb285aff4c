/*
 * Turns a choice of friends, or one typed text, into a single action that invites them to an album
 * or a frame. The sending function picks that action from the member state at the moment of the
 * call and turns away somebody who is already in. It attaches callbacks that show a toast, load
 * the members and sharable friends again, and tell the caller through `afterCall`. Every render
 * gets the same function back, built from the options of the first one.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { Action, Callbacks } from '@/core/action';
import * as types from '@/core/actionTypes';
import { SP_REACH_MAX_PLAYLISTS } from '@/core/commonConstants';
import { leadingAndLast } from '@/core/leadingAndLast';
import type { Invitee } from '@/core/records/personRecords';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/appConfig';
import type { SharedPlaylistMembers } from '@/state/members/sharedPlaylistsSlice';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectFrameMember, selectPlaylistMember } from '@/state/selectors';

interface MemberInvite {
  /** Friends by user name or contact address, or one text that was searched for. */
  ids: string[];
  isFromFriends?: boolean;
  resolve?: () => void;
}

interface SendMemberInviteOptions {
  playlistId: number;
  /** The frame that people are invited to, with `isSharedFrame`. */
  frameId?: number;
  isSharedFrame?: boolean;
  beforeCall?: (call: { isFromFriends: boolean }) => void;
  afterCall?: (outcome: { success: boolean }) => void;
}

const frameAddress = `@${config.frameMailDomain}`;

/**
 * `||` passes over an empty user name to the contact address, while `??` goes on to the next
 * source only on null or undefined. An id that is found nowhere serves as the address itself. What
 * ends in the frame mail domain is sent as `username` with the domain left on, all else as
 * `email`.
 */
function toInvitee(id: string, members: SharedPlaylistMembers): Invitee {
  const friend = members.sharableFriendsById?.[id];
  const member = members.contributorById?.[id] ?? members.inviteById?.[id];
  const address =
    (friend && (friend.username || friend.contactEmail)) ??
    (member && (member.username || member.email)) ??
    id;
  return address.endsWith(frameAddress) ? { username: address } : { email: address };
}

/** Invites people to a shared playlist or a shared frame and says what came of it. */
export function useSendMemberInvite(options: SendMemberInviteOptions) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  // The function is kept in state so that the pacing inside `leadingAndLast` outlives later
  // renders. In return `playlistId`, `frameId` and both callbacks are fixed on the first render;
  // options that change afterwards have no effect here.
  const [sendMemberInvite] = useState(() => {
    const { playlistId, frameId = -1, isSharedFrame = false, beforeCall, afterCall } = options;

    function refresh() {
      const payload = { playlistId, frameId };
      dispatch({ type: isSharedFrame ? types.GET_FRAME_MEMBERS : types.SHARED_PLAYLIST_MEMBERS, payload });
      dispatch({
        type: isSharedFrame ? types.GET_SHARABLE_FRAME_FRIENDS : types.GET_SHARABLE_FRIENDS,
        payload,
      });
    }

    function answers(count: number, resolve?: () => void): Required<Callbacks> {
      const finish = (success: boolean) => {
        afterCall?.({ success });
        resolve?.();
      };
      const refuse = (text: string) => {
        toast.fail(text);
        finish(false);
      };
      return {
        resolve() {
          if (!isSharedFrame) analytics.logAction('sp_sent_playlist_invite');
          toast.say(i18n.t('playlists.invitedMembers', { count }), { theme: 'green' });
          refresh();
          finish(true);
        },
        reject(reason) {
          // A refusal may carry no reason at all. The empty object keeps the destructuring from
          // throwing, and the call then ends in the friend limit text.
          const { name, message } = (reason ?? {}) as { name?: string; message?: string };
          if (!isSharedFrame && name === SP_REACH_MAX_PLAYLISTS) {
            analytics.logAction('sp_reached_playlists_limit');
            toast.fail(i18n.t('playlists.maximumSharedPlaylistReached'));
            dispatch({ type: types.GET_PLAYLISTS });
            // Both outcomes of loading the user config end the call, so the caller is told even
            // when that load is refused. In the other branches `afterCall` runs at once, before
            // the lists are refreshed.
            const done = () => finish(false);
            dispatch({ type: types.GET_USER_CONFIG, payload: { resolve: done, reject: done } });
          } else if (message) {
            refuse(message);
          } else {
            if (!isSharedFrame) analytics.logAction('sp_reached_friend_limit');
            refuse(i18n.t('friends.errorReachedLimit'));
          }
          refresh();
        },
      };
    }

    return leadingAndLast(({ ids, isFromFriends = false, resolve }: MemberInvite) => {
      beforeCall?.({ isFromFriends });
      // Read at call time, because this closure is made only once and a value from a selector
      // would stay that of the first render.
      const state = getState();
      const ofPlaylist = selectPlaylistMember(state)[playlistId] ?? {};
      const ofFrame = isSharedFrame ? selectFrameMember(state)[frameId] : undefined;
      const [first = ''] = ids;
      const isFriend = isFromFriends || !!ofPlaylist.sharableFriendsById?.[first];
      const isMember = [ofPlaylist, ofFrame].some(
        members => members?.contributorById?.[first] ?? members?.inviteById?.[first],
      );
      // Friendship counts first: a friend who is already a member is still sent on, and only a
      // first id that is no friend's stops here. `beforeCall` has already run, so `afterCall`
      // answers it although nothing is dispatched.
      if (!isFriend && isMember) {
        toast.fail(i18n.t('friends.errorAlreadySent'), { icon: 'invalid' });
        afterCall?.({ success: false });
        return;
      }

      const request = { playlistId, frameId, ...answers(ids.length, resolve) };
      // Friends go as a list with one entry for each id, and a typed frame address as a list of
      // one. Any other text uses the first id alone, as plain text for a frame and as `userId` for
      // an album.
      if (isFriend || first.includes(frameAddress)) {
        const allSelected = isFriend ? ids.map(id => toInvitee(id, ofPlaylist)) : [{ username: first }];
        dispatch({
          type: isSharedFrame ? types.SHARED_FRAMES_ADD_AUDIENCE : types.SHARED_PLAYLIST_ADD_AUDIENCE,
          payload: { ...request, allSelected, existingFriend: true },
        });
      } else if (isSharedFrame) {
        dispatch({
          type: types.SHARED_FRAMES_ADD_AUDIENCE,
          payload: { ...request, allSelected: first, existingFriend: false },
        });
      } else {
        const payload = { ...request, userId: first, resolve: () => request.resolve() };
        dispatch({ type: types.ADD_PLAYLIST_MEMBER, payload });
      }
    }, 1000);
  });
  return sendMemberInvite;
}
