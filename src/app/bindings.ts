import { appVersionBindings } from '@/workflows/account/appVersionSagas';
import { authBindings } from '@/workflows/account/authSagas';
import { avatarBindings } from '@/workflows/account/avatarSagas';
import { photoAccountBindings } from '@/workflows/account/photoAccountSagas';
import { signUpBindings } from '@/workflows/account/signUpSagas';
import { userBindings } from '@/workflows/account/userSagas';
import { activityBindings } from '@/workflows/activity/activitySagas';
import { albumBindings } from '@/workflows/albums/albumSagas';
import type { Binding } from '@/workflows/binding';
import { castBindings } from '@/workflows/casting/castSagas';
import { emailSenderBindings } from '@/workflows/emailSenders/emailSenderSagas';
import { eventBindings } from '@/workflows/events/eventSagas';
import { frameSettingsBindings } from '@/workflows/frameSettings/frameSettingsSagas';
import { framePairingBindings } from '@/workflows/frameSetup/framePairingSagas';
import { frameCommandBindings } from '@/workflows/frames/frameCommandSagas';
import { frameBindings } from '@/workflows/frames/frameSagas';
import { frameSharingBindings } from '@/workflows/frames/frameSharingSagas';
import { friendActivityBindings } from '@/workflows/friends/friendActivitySagas';
import { friendBindings } from '@/workflows/friends/friendSagas';
import { giftGreetingBindings } from '@/workflows/gifts/giftGreetingSagas';
import { giftBindings } from '@/workflows/gifts/giftSagas';
import { sharedPlaylistBindings } from '@/workflows/members/sharedPlaylistSagas';
import { systemMessageBindings } from '@/workflows/notifications/systemMessageSagas';
import { toastBindings } from '@/workflows/notifications/toastSagas';
import { onboardingBindings } from '@/workflows/onboarding/onboardingSagas';
import { framePlaylistBindings } from '@/workflows/playlists/framePlaylistSagas';
import { playlistContentBindings } from '@/workflows/playlists/playlistContentSagas';
import { playlistBindings } from '@/workflows/playlists/playlistSagas';
import { abTestingBindings } from '@/workflows/settings/abTestingSaga';
import { digitalSuccessionBindings } from '@/workflows/settings/digitalSuccessionSagas';
import { feedbackBindings } from '@/workflows/settings/feedbackSaga';
import { settingsBindings } from '@/workflows/settings/settingsSagas';
import { uploadReminderBindings } from '@/workflows/settings/uploadReminderSagas';
import { assetBindings } from '@/workflows/upload/assetSagas';
import { facebookBindings } from '@/workflows/upload/facebookSagas';
import { googlePhotosBindings } from '@/workflows/upload/googlePhotosSagas';
import { shareExtensionBindings } from '@/workflows/upload/shareExtensionSagas';
import { signedUrlBindings } from '@/workflows/upload/signedUrlSaga';
import { uploadBindings } from '@/workflows/upload/uploadSagas';
import { captionBindings } from '@/workflows/viewer/captionSagas';
import { likeBindings } from '@/workflows/viewer/likeSagas';

/** Who serves which request; each file of workflows brings its own table. */
export const bindings: Binding[] = [
  ...appVersionBindings,
  ...authBindings,
  ...avatarBindings,
  ...photoAccountBindings,
  ...signUpBindings,
  ...userBindings,
  ...activityBindings,
  ...albumBindings,
  ...castBindings,
  ...emailSenderBindings,
  ...eventBindings,
  ...frameSettingsBindings,
  ...framePairingBindings,
  ...frameCommandBindings,
  ...frameBindings,
  ...frameSharingBindings,
  ...friendActivityBindings,
  ...friendBindings,
  ...giftGreetingBindings,
  ...giftBindings,
  ...sharedPlaylistBindings,
  ...systemMessageBindings,
  ...toastBindings,
  ...onboardingBindings,
  ...framePlaylistBindings,
  ...playlistContentBindings,
  ...playlistBindings,
  ...abTestingBindings,
  ...digitalSuccessionBindings,
  ...feedbackBindings,
  ...settingsBindings,
  ...uploadReminderBindings,
  ...assetBindings,
  ...facebookBindings,
  ...googlePhotosBindings,
  ...shareExtensionBindings,
  ...signedUrlBindings,
  ...uploadBindings,
  ...captionBindings,
  ...likeBindings,
];
