/*
 * Builds one flow for each thing that can be done with a person in the list, keyed by action so
 * that the sheet of buttons can look it up by name. Removing, withdrawing and leaving go through
 * `doAction`, which gets the request and a success callback; the other requests are dispatched
 * directly with their callbacks in the payload. What follows a success is a toast, a fresh load of
 * the lists concerned, or both.
 */
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Member } from '@/core/records/personRecords';
import i18n, { type TextKey } from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { usePlaylistActions } from '@/screens/playlists/shared/usePlaylistActions';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import type { MemberAction } from './memberRights';
import type { Membership } from './useMembership';

type Flow = (member: Member) => void;

/** What can be done with a member or an invitation: the question, the request and what is said afterwards. */
export function useMemberActions(membership: Membership): Record<MemberAction | 'appointAsAdminInfo', Flow> {
  const { playlistId, frameId, rows } = membership;
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const navigation = useAppNavigation();
  const doAction = usePlaylistActions();

  const say = (key: TextKey, name?: string) => toast.say(i18n.t(key, { name }));
  const reloadFrameMembers = () => dispatch({ type: types.GET_FRAME_MEMBERS, payload: { frameId } });
  const reloadPlaylistMembers = () =>
    dispatch({ type: types.SHARED_PLAYLIST_MEMBERS, payload: { playlistId } });
  // The connection is looked up when the flow runs, not when it is made, so a sheet that was
  // opened online still gives the offline toast if the connection has gone since.
  const online =
    (flow: Flow): Flow =>
    member =>
      selectIsConnected(getState()) ? flow(member) : toast.offline();

  // Serves members and open invitations alike; `isWithdrawInvite` tells the request which of them
  // is meant, and `done` is the text for success. A person without an id is passed on as -1.
  const takeOffPlaylist = (isWithdrawInvite: boolean, done: TextKey) =>
    online(({ memberId: selectedMemberId = -1, fullName: contributorName }) => {
      const type = types.REMOVE_SHARED_PLAYLIST_AUDIENCE;
      function onSuccess() {
        say(done, contributorName);
        dispatch({ type: types.GET_SHARABLE_FRIENDS, payload: { playlistId } });
        analytics.logAction('sp_remove_guest');
        // `rows` comes from the render that made this flow, so the person just removed still
        // counts. With two rows somebody is left and the function ends here; with one row that was
        // the last person, so the second event is logged and, for a member rather than an
        // invitation, the frames are loaded again.
        if (rows.length > 1) return;
        analytics.logAction('sp_remove_guest_at_all');
        if (!isWithdrawInvite) dispatch({ type: types.GET_FRAMES });
      }
      doAction({ type, playlistId, selectedMemberId, contributorName, isWithdrawInvite }, { onSuccess });
    });

  const takeOffFrame = (isWithdrawInvite: boolean, done: TextKey) =>
    online(({ memberId: selectedMemberId = -1, fullName: contributorName }) => {
      const type = types.REMOVE_FRAME_MEMBER;
      function onSuccess() {
        reloadFrameMembers();
        // A friend who was removed can be invited again.
        dispatch({ type: types.GET_SHARABLE_FRAME_FRIENDS, payload: { frameId } });
        say(done, contributorName);
      }
      doAction({ type, frameId, selectedMemberId, contributorName, isWithdrawInvite }, { onSuccess });
    });

  // The callbacks travel apart: `resolve` sits in the nested `callback.payload`, `reject` directly
  // in the payload. The members are loaded again only after success, since a refusal leaves the
  // roles as they were.
  const changeRole =
    (type: typeof types.APPOINT_FRAME_ADMIN | typeof types.DEMOTE_FRAME_ADMIN, done: TextKey): Flow =>
    ({ memberId: selectedMemberId = -1 }) => {
      function resolve() {
        say(done);
        reloadFrameMembers();
      }
      dispatch({
        type,
        payload: { selectedMemberId, frameId, callback: { payload: { resolve } }, reject: toast.fail },
      });
    };

  // Returning comes first, so that the toast and the reload of the frames happen after the screen
  // of the frame just left has been told to go.
  function showFramesTab() {
    navigation.returnTo('Frames');
    say('sharedFrame.frameRemoved');
    dispatch({ type: types.GET_FRAMES });
  }

  return {
    removeMember: takeOffPlaylist(false, 'contents.unshareFriend'),
    withdrawSharedPlaylistInvite: takeOffPlaylist(true, 'playlists.memberInviteWithdrawSuccess'),
    resendInvite: online(({ memberId = -1 }) => {
      const resolve = () => say('playlists.memberInviteResent');
      dispatch({
        type: types.RESEND_SHARED_PLAYLIST_INVITE,
        payload: { memberId, playlistId, resolve, reject: toast.fail },
      });
    }),
    addFriend: online(({ username, email = '' }) => {
      // Both outcomes load the members again, so the list is brought up to date even after a
      // refusal. The lookup key is the user name, or the email where that name is empty or
      // missing.
      const callbacks = { resolve: reloadPlaylistMembers, reject: reloadPlaylistMembers };
      dispatch({
        type: types.ADD_FRIEND,
        payload: { lookupKey: username || email, playlistId: -1, ...callbacks },
      });
    }),
    removeFrameMember: takeOffFrame(false, 'sharedFrame.memberRemoved'),
    withdrawFrameMemberInvitation: takeOffFrame(true, 'playlists.memberInviteWithdrawSuccess'),
    removeFrameMemberGoBack: online(() =>
      doAction({ type: types.LEAVE_SHARED_FRAME, frameId }, { onSuccess: showFramesTab }),
    ),
    appointAsFrameAdmin: changeRole(types.APPOINT_FRAME_ADMIN, 'sharedFrame.adminAppointed'),
    demoteAsFrameAdmin: changeRole(types.DEMOTE_FRAME_ADMIN, 'sharedFrame.adminRemoved'),
    appointAsAdminInfo: online(() => doAction({ type: types.APPOINT_FRAME_ADMIN_INFO })),
  };
}
