/*
 * Lists the owner and then the members and invitations of one album or frame. The membership
 * chooses the request that reads the people, and it also yields the rights of each row. Pressing a
 * row's more button hands its member and rights to the sheet hook.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import * as types from '@/core/actionTypes';
import { useAppDispatch } from '@/state/useAppDispatch';
import { MemberItem } from './MemberItem';
import { memberRights } from './memberRights';
import { PlaylistViewers } from './PlaylistViewers';
import { BaseItem } from './shared/BaseItem';
import { PeopleList } from './shared/PeopleList';
import { RowLabel } from './shared/RowLabel';
import { SectionTitle } from './shared/SectionTitle';
import { useMemberSheet } from './useMemberSheet';
import type { Membership } from './useMembership';

interface MemberListProps {
  membership: Membership;
  /**
   * The list is told to hide rather than being left out, so it stays mounted while somebody is
   * being invited.
   */
  hide: boolean;
  /** Nothing stands between the list and the bottom edge. */
  reachesBottom: boolean;
}

export function MemberList({ membership, hide, reachesBottom }: MemberListProps) {
  const { isSharedFrame, playlistId, frameId, owner, rows } = membership;
  const { bottom } = useSafeAreaInsets();
  const onPressMemberMore = useMemberSheet(membership);
  const dispatch = useAppDispatch();
  // The frame or album may have been taken away; its page closes when the list lacks it.
  const readList = () => dispatch({ type: isSharedFrame ? types.GET_FRAMES : types.GET_PLAYLISTS });
  // One function serves both outcomes, so the frames or albums are read again even when reading
  // the members fails.
  const callbacks = { resolve: readList, reject: readList };
  return (
    <PeopleList
      request={
        isSharedFrame
          ? { type: types.GET_FRAME_MEMBERS, payload: { frameId, ...callbacks } }
          : { type: types.SHARED_PLAYLIST_MEMBERS, payload: { playlistId, ...callbacks } }
      }
      header={<SectionTitle tl="playlists.members" />}
      hide={hide}
      spaceBelow={reachesBottom ? bottom : 24}
    >
      <BaseItem
        name={owner?.fullName}
        nameNumberOfLines={1}
        avatar={{ ...owner?.avatar, isOwner: true }}
        actionComponent={<RowLabel tl="playlists.owner" color="green" />}
      />
      {rows.map(row => {
        // The same object goes to the row and to the sheet, so what the row shows and what the
        // sheet offers rest on the same rights. The viewers further down need an album, its owner
        // as the user and a frameId above 0; the page uses -1 when its route names no frame.
        const rights = memberRights(membership, row);
        return (
          <MemberItem
            key={row.key}
            row={row}
            rights={rights}
            isSharedFrame={isSharedFrame}
            onPressMore={() => onPressMemberMore(row.member, rights)}
          />
        );
      })}
      {!isSharedFrame && frameId > 0 && membership.role === 'owner' && (
        <PlaylistViewers playlistId={playlistId} frameId={frameId} />
      )}
    </PeopleList>
  );
}
