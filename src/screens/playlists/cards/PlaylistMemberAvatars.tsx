/*
 * Shows the avatars of those who share a playlist, and nothing for a playlist without a sharing
 * record. The sharing record and its new audience both come from the store by playlist id.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { AvatarCount } from '@/components/avatar/AvatarCount';
import { mapAvatarFromProps } from '@/components/avatar/mapAvatarFromProps';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import type { RootState } from '@/state/rootState';
import { selectMobileLegibilityDisabled, selectPlaylistSharing } from '@/state/selectors';

/** Who shares the playlist, in the corner of its card. */
export function PlaylistMemberAvatars({ id }: { id: number }) {
  const sharing = useSelector((state: RootState) => selectPlaylistSharing(state)[id]);
  const newAudience = useSelector((state: RootState) => state.sharedPlaylists.sharedPlaylistNewAudience[id]);
  // The list is built anew only when one of its two sources changes. The hook has to run before
  // the early return below, so it copes with missing sharing by giving an empty list.
  const avatars = useMemo(
    () => (sharing ? mapAvatarFromProps({ sharing, newAudience }) : []),
    [sharing, newAudience],
  );
  const mobileLegibilityDisabled = useSelector(selectMobileLegibilityDisabled);
  if (!sharing) return null;
  return (
    <AvatarCount
      avatars={avatars}
      stackable
      withShadow
      mobileLegibilityDisabled={mobileLegibilityDisabled}
      style={thumbnailStyles.avatarContainer}
    />
  );
}
