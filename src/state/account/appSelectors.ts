/*
 * Reads single values out of the root state for hooks, screens and workflows. Plain selectors hand
 * back what the state holds, so a result keeps its reference while that part of the state is
 * unchanged. Feature flags are looked up in the features of the user's config, except digital
 * succession, which comes from the separately loaded feature list. The introduction selectors
 * combine the onboarding state with the name of the signed-in user, because its records are kept
 * by user name.
 */
import { getFeatureFlag, isEnabledFeature } from '@/core/account/accountFeatures';
import { DIGITAL_SUCCESSION, EXTENDED_VIDEO } from '@/core/featureConstants';
import { MAX_STANDARD_FRAMES } from '@/core/frames/frameConstants';
import type { OnboardingFeature } from '@/core/records/onboardingRecords';
import type { OnboardingState } from '../onboarding/onboardingSlice';
import type { RootState } from '../rootState';
import { selectIsMobileOnboardingEnabled } from '../settings/abTestingSelectors';

export const selectUser = (state: RootState) => state.user;
export const selectUsername = (state: RootState) => state.user.username;
export const selectUserToken = (state: RootState) => state.user.token;
export const selectUserConfig = (state: RootState) => state.user.config;
export const selectUserFeatures = (state: RootState) => state.user.config?.features;
/**
 * Uses || and not ??, so a max_frames of 0 gives the standard limit just as a missing profile
 * does.
 */
export const selectMaxFrames = (state: RootState) =>
  state.user.profile?.permissions?.max_frames || MAX_STANDARD_FRAMES;
/**
 * The value returned is the email address of the Google account.
 */
export const selectUserGoogleId = (state: RootState) => state.google.auth.email;
export const selectFacebook = (state: RootState) => state.facebook;
export const selectInstagram = (state: RootState) => state.instagram;
export const selectAvatar = (state: RootState) => state.avatar;

export const selectSettings = (state: RootState) => state.settings;
export const selectLanguageCode = (state: RootState) => state.settings.languageCode;
export const selectHasLocaleSetting = (state: RootState) => state.settings.hasSetLocale ?? false;
/**
 * The settings state spells this field disableMobileEligibility, while the selector and the hook
 * built on it say legibility.
 */
export const selectMobileLegibilityDisabled = (state: RootState) => state.settings.disableMobileEligibility;
export const selectIsConnected = (state: RootState) => state.network.isConnected;
export const selectAppState = (state: RootState) => state.app.appStatus;
export const selectLocation = (state: RootState) => state.app.location;
/**
 * Undefined until device information arrives, because gps starts as an empty object.
 */
export const selectDeviceCountryCode = (state: RootState) => state.app.gps.countryCode;
export const selectPushView = (state: RootState) => state.redirect.pushView;
export const isRehydrated = (state: RootState) => state.loading.reduxPersist;

export const selectBadges = (state: RootState) => state.badges;
export const selectUnseenNotificationFeed = (state: RootState) => state.badges.unseenNotificationFeed;
export const selectOnboarding = (state: RootState) => state.onboarding;
export const selectUpload = (state: RootState) => state.upload;
export const selectFrameBezelDimensions = (state: RootState) => state.frames.frameBezelDimensions;
export const selectTransferDetails = (state: RootState) => state.digitalSuccession.transferDetails;

export const selectHasUpgradedTiles = (state: RootState) => state.upgrades.hasUpgradedTileTransition;
export const selectHasUpgradedWhatsNew = (state: RootState) => state.upgrades.hasUpgradedWhatsNew;
export const selectHasAddedPhotoSuccessTutorial = (state: RootState) =>
  state.upgrades.hasAddedPhotoSuccessTutorial;
export const selectHasAddedPhotoUponOnboarding = (state: RootState) =>
  state.upgrades.hasUploadedPhotoUponOnboarding;
export const selectUploadReminder = (state: RootState) => state.uploadReminder;

/**
 * Takes the flag name first and returns a selector, so the selectors below are built once when the
 * module loads and stay the same functions between renders. Until the config is loaded,
 * getFeatureFlag receives undefined as the features.
 */
const hasFeature = (name: string) => (state: RootState) => getFeatureFlag(name, selectUserFeatures(state));

export const selectIsExtendedVideoEnabled = hasFeature(EXTENDED_VIDEO);
export const selectIsSharedFrameEnabled = hasFeature('shared_frame');
export const selectIsGiftingEnabled = hasFeature('gifting');
/** Raises the member limit of shared playlists, gifts and events from 10 to 100. */
export const selectIsSP100MembersEnabled = hasFeature('shared_playlist_members_100');
export const selectIsSocialMediaIntegrationEnabled = hasFeature('mobile_social_media_integration');
export const selectIsSmartFaceFocusEnabled = hasFeature('mobile_smart_face_focus');
export const selectHasDigitalSuccession = (state: RootState) =>
  isEnabledFeature(state.user.allFeatures, DIGITAL_SUCCESSION, 0);

/**
 * Gives false without a user name and for a user who has no record. For the key 'addPhoto' and the
 * user 'sam', onboarding.addPhoto.initialized.sam must be exactly true.
 */
export const isOnboardingInitialized = (
  key: OnboardingFeature,
  userName: string | undefined,
  onboarding: OnboardingState,
) => !!userName && onboarding[key]?.initialized?.[userName] === true;

/** Whether one step of an introduction is still to be shown to the signed-in user. */
export const onboardingShow = ({ onboarding, user }: RootState, kind: OnboardingFeature, step: string) =>
  isOnboardingInitialized(kind, user.username, onboarding) &&
  onboarding[kind][step]?.[user.username ?? ''] !== true;

/** The overlay belongs to the time before the getting-started lists. */
export const selectIsShowAddPhotoTutorialOverlay = (state: RootState) => {
  const { onboarding, user } = state;
  // Three conditions must hold: mobile onboarding is off, this user's addPhoto introduction is
  // initialised, and the overlay is not marked true for this user. A missing mark still shows it.
  return (
    !selectIsMobileOnboardingEnabled(state) &&
    isOnboardingInitialized('addPhoto', user.username, onboarding) &&
    onboarding.addPhoto.overlay?.[user.username ?? ''] !== true
  );
};
