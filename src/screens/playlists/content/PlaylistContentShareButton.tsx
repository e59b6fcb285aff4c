/*
 * Shows the people of a playlist as avatars, and a press opens the screen that lists them.
 * `useSharing` returns the stored sharing or builds one with the user as owner, so the button has
 * no separate case for an unshared playlist. From the sharing follow the plus icon and, together
 * with the event flag, the tooltip; the event flag alone decides where the press leads.
 */
import { useSelector } from 'react-redux';
import { AvatarCount } from '@/components/avatar/AvatarCount';
import { mapAvatarFromProps } from '@/components/avatar/mapAvatarFromProps';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { SHARE_LIMIT, SHARE_LIMIT_OVERRIDE } from '@/core/commonConstants';
import { SHARE_PLAYLIST_TODO } from '@/core/featureConstants';
import type { PlaylistSharing } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import {
  selectAvatar,
  selectIsSP100MembersEnabled,
  selectUser,
  useCreateSelectPlaylistById,
  useCreateSelectPlaylistSharingById,
} from '@/state/selectors';
import { SharePlaylistTooltip } from './SharePlaylistTooltip';

interface ShareButtonProps {
  playlistId: number;
  /** The frame that the playlist was opened from. */
  frameId?: number | undefined;
  isEventPlaylist: boolean;
}

/** A playlist that nobody shares has its user as the only person. */
function useSharing(playlistId: number): PlaylistSharing {
  const sharing = useSelector(useCreateSelectPlaylistSharingById({ playlistId }));
  const { profile } = useSelector(selectUser);
  const url = useSelector(selectAvatar).source?.uri;
  // Comes after all the selectors, because returning earlier would change the number of hooks once
  // a sharing arrives.
  if (sharing) return sharing;
  // Trimming removes the space that is left over when only one of the two names is known.
  const fullName = `${profile?.first_name ?? ''} ${profile?.last_name ?? ''}`.trim();
  return { owner: { fullName, avatar: url ? { url } : {} } };
}

/** The people who share a playlist; it leads to them. */
export function PlaylistContentShareButton({ playlistId, frameId, isEventPlaylist }: ShareButtonProps) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { mobileOnboarding, sharePrompt } = useRouteParams<'PlaylistContent'>();
  const largeText = useLargeText();
  const sharing = useSharing(playlistId);
  // The 0 is a filler for playlists without an event; the id is sent on only in the event branch
  // of `openMembers`.
  const eventId = useSelector(useCreateSelectPlaylistById({ playlistId }))?.eventHostId ?? 0;
  const limit = useSelector(selectIsSP100MembersEnabled) ? SHARE_LIMIT_OVERRIDE : SHARE_LIMIT;
  // The sharing built by `useSharing` has none of these fields, so the defaults make the user an
  // owner with nobody else on the list.
  const { contributors = [], invites = [], is_owner: isOwner = true } = sharing;
  // Open invitations take up places too: were the limit 10, then 7 contributors and 2 invites
  // would still show the plus, and one more of either would remove it. For an event playlist
  // ownership is not required. The plus is only a sign, as the press opens the members with or
  // without it.
  const mayInvite = (isEventPlaylist || isOwner) && contributors.length + invites.length < limit;

  // The frame id is added only when there is one, so the members' screen otherwise gets no such
  // parameter at all.
  function openMembers() {
    analytics.logAction('playlist_header_share');
    if (isEventPlaylist) navigation.push('EventContributors', { eventId, origin: 'playlist' });
    else navigation.navigate('PlaylistMembers', { playlistId, ...(frameId && { frameId }) });
  }
  return (
    <GuardedButton
      accessibilityLabel={t('playlists.members')}
      testID="btnPlaylistMembers"
      checkConnection
      onPress={openMembers}
    >
      <AvatarCount
        avatars={mapAvatarFromProps({ sharing })}
        stackable
        plusIcon={mayInvite}
        mobileLegibilityDisabled={!largeText}
      />
      {(isEventPlaylist || isOwner) && (
        <SharePlaylistTooltip show={mobileOnboarding === SHARE_PLAYLIST_TODO || !!sharePrompt} />
      )}
    </GuardedButton>
  );
}
