/*
 * Feeds the friends sheet from the store and passes the chosen friends on to be invited. The offer
 * is requested when the component mounts and again on a refresh, and its ids are turned into rows
 * for the sheet. The sheet also learns how much room is left, and its events are logged.
 */
import { type Ref, useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useDispatchRefreshControl } from '@/components/loader/useDispatchRefreshControl';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import type { RootState } from '@/state/rootState';
import { selectPlaylistMember } from '@/state/selectors';
import { logFrameMembers } from './logFrameMembers';
import { FriendsSheet, type FriendsSheetHandle } from './shared/FriendsSheet';
import type { useSendMemberInvite } from './shared/useSendMemberInvite';
import { useThrottleToastMaxMemberShare } from './shared/useThrottleToastMaxMemberShare';
import { type Membership, roomOf } from './useMembership';

interface PlaylistFriendShareActionSheetProps {
  ref: Ref<FriendsSheetHandle>;
  membership: Membership;
  isLoading: boolean;
  onPressAdd: ReturnType<typeof useSendMemberInvite>;
}

/** The friends that the service offers for this album or frame. */
export function PlaylistFriendShareActionSheet(props: PlaylistFriendShareActionSheetProps) {
  const t = useTranslate();
  const { ref, membership, isLoading, onPressAdd } = props;
  const { isSharedFrame, playlistId, frameId, limit = 0 } = membership;
  const sayLimit = useThrottleToastMaxMemberShare();
  // The offer is looked up by the number of the frame or album, so one that was loaded for another
  // is not shown. It can be undefined, which the defaults below turn into an empty list.
  const offer = useSelector((state: RootState) =>
    isSharedFrame ? state.frames.frameSharableFriends[frameId] : selectPlaylistMember(state)[playlistId],
  );
  const [refreshControl, refresh] = useDispatchRefreshControl(
    isSharedFrame
      ? { type: types.GET_SHARABLE_FRAME_FRIENDS, payload: { playlistId, frameId } }
      : { type: types.GET_SHARABLE_FRIENDS, payload: { playlistId } },
  );
  // The effect event lets the effect run once per mount and still call the current refresh,
  // without naming it as a dependency.
  const load = useEffectEvent(() => refresh());
  useEffect(() => load(), []);

  const { sharableFriends = [], sharableFriendsById = {} } = offer ?? {};
  const friends = sharableFriends.map(id => {
    // An id without a record still gives a row: it has no name, and the id serves as its second
    // line.
    const { fullName, avatar, status } = sharableFriendsById[id] ?? {};
    return {
      id,
      name: fullName,
      avatar,
      subText: status === 'pending' ? t('common.waitingAcceptance') : id,
    };
  });
  return (
    <FriendsSheet
      ref={ref}
      friends={friends}
      room={roomOf(membership)}
      isLoading={isLoading}
      refreshControl={refreshControl}
      onAdd={(selection, close) => {
        // A friend without an account is invited by e-mail.
        const ids = selection.map(id => sharableFriendsById[id]?.username || id);
        // The sheet's close function travels along as resolve, so the sheet is not closed here at
        // the press.
        onPressAdd({ ids, isFromFriends: true, resolve: close });
      }}
      onFull={() => sayLimit(limit)}
      onSelect={() => logFrameMembers(membership, 'friends_friend_select')}
      onCancel={() => logFrameMembers(membership, 'friends_cancel_btn')}
    />
  );
}
