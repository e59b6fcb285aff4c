import type { ComponentType } from 'react';
import type { RouteName } from '@/navigation/routeParams';
import { accountScreens } from '@/screens/account/accountScreens';
import { activityScreens } from '@/screens/activity/activityScreens';
import { albumsScreens } from '@/screens/albums/albumsScreens';
import { castingScreens } from '@/screens/casting/castingScreens';
import { commonScreens } from '@/screens/common/commonScreens';
import { emailSendersScreens } from '@/screens/emailSenders/emailSendersScreens';
import { entryScreens } from '@/screens/entry/entryScreens';
import { eventsScreens } from '@/screens/events/eventsScreens';
import { frameSettingsScreens } from '@/screens/frameSettings/frameSettingsScreens';
import { frameSetupScreens } from '@/screens/frameSetup/frameSetupScreens';
import { framesScreens } from '@/screens/frames/framesScreens';
import { friendsScreens } from '@/screens/friends/friendsScreens';
import { giftsScreens } from '@/screens/gifts/giftsScreens';
import { membersScreens } from '@/screens/members/membersScreens';
import { notificationsScreens } from '@/screens/notifications/notificationsScreens';
import { onboardingScreens } from '@/screens/onboarding/onboardingScreens';
import { playlistsScreens } from '@/screens/playlists/playlistsScreens';
import { settingsScreens } from '@/screens/settings/settingsScreens';
import { uploadScreens } from '@/screens/upload/uploadScreens';
import { viewerScreens } from '@/screens/viewer/viewerScreens';

/** These routes hold a navigator, which the one around them hands in. */
type NavigatorRoute = 'App' | 'Main' | 'Screen' | 'Home';

/** Any other route without a screen does not compile. */
export const screens: Record<Exclude<RouteName, NavigatorRoute>, ComponentType> = {
  ...accountScreens,
  ...activityScreens,
  ...albumsScreens,
  ...castingScreens,
  ...commonScreens,
  ...emailSendersScreens,
  ...entryScreens,
  ...eventsScreens,
  ...frameSettingsScreens,
  ...frameSetupScreens,
  ...framesScreens,
  ...friendsScreens,
  ...giftsScreens,
  ...membersScreens,
  ...notificationsScreens,
  ...onboardingScreens,
  ...playlistsScreens,
  ...settingsScreens,
  ...uploadScreens,
  ...viewerScreens,
};
