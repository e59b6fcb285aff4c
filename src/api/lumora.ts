import { createAbTestingMember } from './abTestingApi';
import { createActivityFeedMember } from './activityFeedApi';
import { createAlbumsMember } from './albumsApi';
import { createAnalyticsMember } from './analyticsApi';
import { createAppMember } from './appApi';
import { createAuthMember } from './authApi';
import { createAvatarMember } from './avatarApi';
import { callApi } from './callApi';
import { createCaptionMember } from './captionApi';
import { createDigitalSuccessionMember } from './digitalSuccessionApi';
import { createEmailShieldMember } from './emailShieldApi';
import { createEventsMember } from './eventsApi';
import { createFacebookMember } from './facebookApi';
import { createFeedbackMember } from './feedbackApi';
import { createFramesMember } from './framesApi';
import { createFriendActivitiesMember } from './friendActivitiesApi';
import { createFriendsMember } from './friendsApi';
import { createGiftingMember } from './giftingApi';
import { createGoogleMember } from './googleApi';
import { imagePickerMember } from './imagePickerApi';
import { networkMember } from './networkApi';
import { createNotificationMember } from './notificationApi';
import { createOnboardingMember } from './onboardingApi';
import { createPhotoMember } from './photoApi';
import { createPlaylistsMember } from './playlistsApi';
import { createReceiversMember } from './receiversApi';
import { createSettingsMember } from './settingsApi';
import { createSharedPlaylistsMember } from './sharedPlaylistsApi';
import { shareExtensionMember } from './shareExtensionApi';
import { createSocialDataMember } from './socialDataApi';
import { createSystemMessageMember } from './systemMessageApi';
import { createUploadReminderMember } from './uploadReminderApi';
import { createUploadTokenMember } from './uploadTokenApi';
import { createUserActivitiesMember } from './userActivitiesApi';
import { createUserMember } from './userApi';

/** Every exchange with the service and the outside photo sources goes through a member of this record. */
export const Lumora = {
  abTesting: createAbTestingMember(callApi),
  analytics: createAnalyticsMember(callApi),
  app: createAppMember(callApi),
  auth: createAuthMember(callApi),
  avatar: createAvatarMember(callApi),
  digitalSuccession: createDigitalSuccessionMember(callApi),
  onboarding: createOnboardingMember(callApi),
  settings: createSettingsMember(callApi),
  systemMessage: createSystemMessageMember(callApi),
  uploadReminder: createUploadReminderMember(callApi),
  user: createUserMember(callApi),
  albums: createAlbumsMember(callApi),
  playlists: createPlaylistsMember(callApi),
  sharedPlaylists: createSharedPlaylistsMember(callApi),
  photo: createPhotoMember(callApi),
  socialData: createSocialDataMember(callApi),
  caption: createCaptionMember(callApi),
  feedback: createFeedbackMember(callApi),
  frames: createFramesMember(callApi),
  gifting: createGiftingMember(callApi),
  events: createEventsMember(callApi),
  network: networkMember,
  receivers: createReceiversMember(callApi),
  uploadToken: createUploadTokenMember(callApi),
  imagePicker: imagePickerMember,
  google: createGoogleMember(callApi),
  facebook: createFacebookMember(callApi),
  shareExtension: shareExtensionMember,
  friends: createFriendsMember(callApi),
  friendActivities: createFriendActivitiesMember(callApi),
  notification: createNotificationMember(callApi),
  userActivities: createUserActivitiesMember(callApi),
  emailShield: createEmailShieldMember(callApi),
  activityFeed: createActivityFeedMember(callApi),
};
