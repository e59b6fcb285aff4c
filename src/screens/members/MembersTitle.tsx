/*
 * Titles the page in the header, with the number of people and the limit below, or with the
 * invitation title alone.
 */
import { useTranslate } from '@/i18n/useTranslate';
import { HeaderTitle } from './shared/HeaderTitle';
import { type Membership, roomOf } from './useMembership';

export function MembersTitle({
  membership,
  isInviteMode,
}: {
  membership: Membership;
  isInviteMode: boolean;
}) {
  const t = useTranslate();
  const { isSharedFrame, rows, isKnown, limit = 0 } = membership;
  if (isInviteMode) return <HeaderTitle title={t('playlists.inviteMembers')} />;
  // Open invitations are rows too and count here, while the owner is not a row. An unknown limit
  // counts as 0.
  const counts = { shareCount: rows.length, shareLimit: limit };
  return (
    <HeaderTitle
      title={t(isSharedFrame ? 'sharedFrame.frameMembers' : 'playlists.playlistMembers')}
      subtitle={isKnown ? t('playlists.sharingWithMemberCount', counts) : '\u00a0'}
      subtitleColor={isSharedFrame && roomOf(membership) <= 0 ? 'red' : 'grey03'}
    />
  );
}
