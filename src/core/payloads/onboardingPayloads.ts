import type { PickedAsset } from '@/core/records/assetRecords';
import type {
  MobileOnboardingFlags,
  OnboardingFeature,
  OnboardingFlagEntry,
  OnboardingFlagValue,
  OnboardingMark,
  SharedFrameTips,
} from '@/core/records/onboardingRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import type { Callbacks, ErrorPayload } from '../action';

export interface OnboardingPayloads {
  /** The feature's introduction has been started or its marks were read. */
  INITIALIZE_ONBOARDING: { feature: OnboardingFeature };
  GET_USER_ONBOARDING: OnboardingMark & Callbacks<unknown>;
  GET_USER_ONBOARDING_SUCCESS: OnboardingMark & { value?: OnboardingFlagValue };
  GET_USER_ONBOARDING_ERROR: ErrorPayload;
  SET_USER_ONBOARDING: OnboardingMark & { value?: OnboardingFlagValue } & Callbacks;
  SET_USER_ONBOARDING_SUCCESS: OnboardingMark & { value?: OnboardingFlagValue };
  SET_USER_ONBOARDING_ERROR: ErrorPayload;

  GET_SHARED_FRAME_ONBOARDING: undefined;
  GET_SHARED_FRAME_ONBOARDING_SUCCESS: SharedFrameTips;
  GET_SHARED_FRAME_ONBOARDING_ERROR: undefined;
  HIDE_SHARED_FRAME_SHARE_ONBOARDING: undefined;
  HIDE_SHARED_FRAME_SHARE_ONBOARDING_SUCCESS: undefined;
  HIDE_SHARED_FRAME_SHARE_ONBOARDING_ERROR: undefined;
  HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING: undefined;
  HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING_SUCCESS: undefined;
  HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING_ERROR: undefined;

  GET_MOBILE_ONBOARDING: undefined;
  GET_MOBILE_ONBOARDING_SUCCESS: MobileOnboardingFlags;
  GET_MOBILE_ONBOARDING_ERROR: undefined;
  SET_MOBILE_ONBOARDING: OnboardingFlagEntry[];
  SET_MOBILE_ONBOARDING_SUCCESS: MobileOnboardingFlags;
  SET_MOBILE_ONBOARDING_ERROR: undefined;

  GET_EMAIL_SHIELD_INTRO_DETAIL: Callbacks<unknown> | undefined;
  GET_EMAIL_SHIELD_INTRO_DETAIL_SUCCESS: unknown;
  GET_EMAIL_SHIELD_INTRO_DETAIL_ERROR: unknown;
  SET_EMAIL_SHIELD_INTRO_DONE: Callbacks | undefined;
  SET_EMAIL_SHIELD_INTRO_DONE_SUCCESS: undefined;
  SET_EMAIL_SHIELD_INTRO_DONE_ERROR: unknown;
  EMAIL_SHIELD_SETTINGS_NOTICE_DISPLAYED: undefined;

  HIDE_AVATAR_BADGE: undefined;
  HIDE_AVATAR_BANNER: undefined;
  HIDE_AVATAR_TUTORIAL_OVERLAY: undefined;
  HIDE_ADDPHOTO_TUTORIAL: undefined;
  /** The id of a content card, or for the tips the newest `created` among them. */
  CLOSE_AD_BANNER: { banner: string | number };
  SET_ASSET_UPLOAD_ONBOARDING: { assets: (PickedAsset | UploadItem)[]; playlistId: number };

  HIDE_ADDPHOTO_TUTORIAL_SUCCESS: { userProfileId: number; seenHasAddPhoto: boolean };
  SET_HAS_UPGRADED_WHATS_NEW: { userProfileId: number; seenWhatsNew: boolean };
  SET_HAS_UPLOAD_PHOTO_UPON_ONBOARDING: { seenSecondOnboarding: boolean };
}
