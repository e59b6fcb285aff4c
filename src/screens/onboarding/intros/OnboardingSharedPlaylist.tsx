import { useSelector } from 'react-redux';
import { SharedPlaylistIllustration } from '@/assets/pictures/welcomePictures';
import { SHARE_LIMIT, SHARE_LIMIT_OVERRIDE } from '@/core/commonConstants';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { selectIsSP100MembersEnabled } from '@/state/selectors';
import { SharingIntro } from './SharingIntro';

export function OnboardingSharedPlaylist() {
  const { playlistId, mobileOnboarding } = useRouteParams<'OnboardingSharedPlaylist'>();
  const { replace } = useAppNavigation();
  return (
    <SharingIntro
      Illustration={SharedPlaylistIllustration}
      titleTl="onboarding.sharedPlaylistIntro.title"
      bodyTl="onboarding.sharedPlaylistIntro.body"
      limit={useSelector(selectIsSP100MembersEnabled) ? SHARE_LIMIT_OVERRIDE : SHARE_LIMIT}
      onTry={() => replace('PlaylistContent', { playlistId, mobileOnboarding })}
    />
  );
}
