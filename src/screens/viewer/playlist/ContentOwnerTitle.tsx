/*
 * Finds the uploader of the shown item among the playlists' sharing data and hands the name and
 * picture to PersonTitle. It draws nothing when the uploader is unknown, is the user, or is not
 * found there.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { FAVORITE } from '@/core/playlists/playlistConstants';
import { PersonTitle } from '@/screens/viewer/overlay/PersonTitle';
import { selectPlaylistSharing, selectUserProfileId } from '@/state/selectors';
import { findUploader } from '@/state/viewer/contentViewerSelectors';

interface ContentOwnerTitleProps {
  /** The uploader's profile. */
  ownerId: number | undefined;
  playlistId: number;
  playlistType: string;
}

/** Names the uploader of somebody else's photo; a favourite may come from any playlist. */
export const ContentOwnerTitle = memo(function ContentOwnerTitle(props: ContentOwnerTitleProps) {
  const { ownerId, playlistId, playlistType } = props;
  const sharing = useSelector(selectPlaylistSharing);
  const ownId = useSelector(selectUserProfileId);
  if (ownerId === undefined || ownerId === ownId) return null;
  // Outside the favourites the search covers just the sharing of this playlist, which may be
  // undefined.
  const person = findUploader(
    playlistType === FAVORITE ? Object.values(sharing) : [sharing[playlistId]],
    ownerId,
  );
  if (!person) return null;
  // The first name that is not empty wins. Joining treats a missing part as empty, and trimming
  // then removes the stray space, so a lone last name "Lee" does not become " Lee".
  const fullName =
    person.fullName || person.firstLastName || [person.firstName, person.lastName].join(' ').trim();
  return (
    <PersonTitle
      fullName={fullName}
      avatarName={person.friendName || fullName}
      avatarUrl={person.avatar?.url}
    />
  );
});
