/*
 * Lists who waits for an answer and carries out that answer. An entry with a `requester` is a
 * friend request, accepted by way of the album selection and declined after a confirmation; any
 * other entry is a group of album invitations from one owner, answered together. The requests
 * carry callbacks that reload the lists when the outcome is known.
 */
import { useStore } from 'react-redux';
import { useConfirmedRequest } from '@/components/dialogs/useConfirmedRequest';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { AddFriendDraft } from '@/core/payloads/friendsPayloads';
import type { FriendInvite } from '@/core/records/friendRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { declineQuestion } from '../friendQuestions';
import type { InvitationGroup } from './getProcessInvites';
import { InviteListItem } from './InviteListItem';

interface InvitationsProps {
  invites: (InvitationGroup | FriendInvite)[];
  reload: () => void;
}

/** The open invitations to albums and the friend requests, with what answering them does. */
export function Invitations({ invites, reload }: InvitationsProps) {
  const t = useTranslate();
  // The store itself is taken instead of a selector, so `reloadFrames` reads the state of the
  // moment it runs and this component does not render for changes in frames.
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const navigation = useAppNavigation();
  const confirm = useConfirmedRequest();

  // A refusal shows its text and then runs the same follow-up as a success, so the lists are
  // fetched again either way.
  const answered = (then: () => void) => ({
    resolve: then,
    reject(text: unknown) {
      toast.fail(text);
      then();
    },
  });

  // Nothing is accepted yet at this point. The request goes out from `customSubmit`, once the
  // selection screen calls it with the draft; a draft without an album sends -1.
  function acceptRequest({ username, requester }: FriendInvite) {
    const customSubmit = ({ playlistId }: AddFriendDraft) =>
      dispatch({
        type: types.ACCEPT_FRIEND_INVITE,
        payload: { username, requester, playlistId: playlistId || -1, ...answered(reload) },
      });
    dispatch({ type: types.DEFAULT_ADD_FRIEND });
    navigation.push('PlaylistSelection', {
      headerTitle: t('contents.whenReceivePhotos'),
      buttonText: t('common.confirm'),
      popCount: 1,
      customSubmit,
    });
  }

  function reloadFrames() {
    // Without pending frame invitations there is nothing to refresh, so a declined request then
    // costs no further loads.
    if (!getState().frames.frameInviteIds?.length) return;
    dispatch({ type: types.GET_FRAMES });
    dispatch({ type: types.GET_FRAME_INVITES });
    dispatch({ type: types.GET_UNSHARED_FRAMES });
  }

  // The row leaves as the request goes out, so a refusal has to bring it back.
  const declineRequest = (invite: FriendInvite) =>
    confirm({ ...declineQuestion(invite), onSuccess: reloadFrames, onError: reload });

  // One request answers for all albums of the row. The ids become part of its key: 3 and 7 give
  // "AcceptInvite3,7", so different groups have different keys.
  function acceptAlbums(memberIds: number[]) {
    const callbacks = answered(() => {
      dispatch({ type: types.GET_PLAYLISTS });
      reload();
    });
    dispatch({
      type: types.ACCEPT_SHARED_PLAYLIST_INVITE,
      key: `AcceptInvite${memberIds}`,
      payload: { memberIds, invites: memberIds.map(memberId => ({ memberId })), ...callbacks },
    });
  }

  return invites.map(invite => {
    if ('requester' in invite) {
      return (
        <InviteListItem
          key={`request ${invite.requester}`}
          invite={invite}
          status={t('friends.InvitedToAdd')}
          onAccept={() => acceptRequest(invite)}
          onReject={() => declineRequest(invite)}
        />
      );
    }
    const memberIds = invite.playlists.map(({ memberId }) => memberId);
    // The groups are formed by the owner's username, so the first album can speak for the whole
    // row.
    const owner = invite.playlists[0]?.owner;
    return (
      <InviteListItem
        key={`albums ${invite.key}`}
        invite={{ requesterFirstName: owner?.firstName, requesterLastName: owner?.lastName }}
        status={t('friends.playlistInvited', { count: memberIds.length })}
        highlighted
        onAccept={() => acceptAlbums(memberIds)}
        onReject={() => navigation.push('SharedPlaylistDeclineDialog', { memberIds })}
      />
    );
  });
}
