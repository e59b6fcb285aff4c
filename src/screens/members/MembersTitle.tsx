import { useTextsVersion } from '@/components/shownState';
import i18n from '@/i18n/i18n';
import { HeaderTitle } from './shared/HeaderTitle';
import { type Membership, roomOf } from './useMembership';

export function MembersTitle({
  membership,
  isInviteMode,
}: {
  membership: Membership;
  isInviteMode: boolean;
}) {
  useTextsVersion();
  const { isSharedFrame, rows, isKnown, limit = 0 } = membership;
  if (isInviteMode) return <HeaderTitle title={i18n.t('playlists.inviteMembers')} />;
  const counts = { shareCount: rows.length, shareLimit: limit };
  return (
    <HeaderTitle
      title={i18n.t(isSharedFrame ? 'sharedFrame.frameMembers' : 'playlists.playlistMembers')}
      subtitle={isKnown ? i18n.t('playlists.sharingWithMemberCount', counts) : '\u00a0'}
      subtitleColor={isSharedFrame && roomOf(membership) <= 0 ? 'red' : 'grey03'}
    />
  );
}
