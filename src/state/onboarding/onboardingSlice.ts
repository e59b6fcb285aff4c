/*
 * Reduces actions to onboarding marks, filed by feature, then element, then username. A login
 * stores the username under which the helpers write; until one is stored they return the state
 * untouched, so a login has to come before the actions that set marks. Single marks go through
 * resolveOnboarding, whereas answers that may name several elements go through
 * initializeOnboarding, which also notes that the feature is known for the user. Dismissed content
 * cards have a path of their own in closeAdBanner. The upload hand-over belongs to no user and is
 * replaced as a whole.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import * as features from '@/core/featureConstants';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { OnboardingFeature, OnboardingFlagValue } from '@/core/records/onboardingRecords';
import type { UploadItem } from '@/core/records/uploadRecords';

/** One mark for each user who signed in on this device. */
export type MarkByUser = Record<string, OnboardingFlagValue>;

/** The marks of one feature by element; `initialized` says for whom they are known. */
export interface FeatureMarks {
  /**
   * True for a user once initializeOnboarding has run for the feature, even when it brought no
   * marks. A reader can so tell a mark that is not set from one that has not been loaded.
   */
  initialized: MarkByUser;
  [element: string]: MarkByUser;
}

export interface OnboardingState extends Record<OnboardingFeature, FeatureMarks> {
  /** Whose marks are written; kept after a sign-out. */
  username?: string;
  /**
   * One level deeper than the features above, by user and then by card, which is why closeAdBanner
   * writes it and not resolveOnboarding.
   */
  subscription: {
    initialized: MarkByUser;
    /** By user: the content cards that were dismissed. */
    closedAdBanner: Record<string, Record<string, true>>;
  };
  /** What the upload preview hands to the getting-started dialog. */
  assetUpload: { assets: (PickedAsset | UploadItem)[]; playlistId: number };
}

/**
 * Each name becomes an empty element of `mobile` in the initial state, so a lookup by user finds
 * an object there before an answer has come.
 */
const mobileFlags = [
  features.MOBILE_ONBOARDING_FIRST_FRAME_PAIRED,
  features.MOBILE_ONBOARDING_ASSIGNED_PLAYLIST_TO_FRAME,
  features.MOBILE_ONBOARDING_FIRST_PLAYLIST_INVITE_RECEIVED,
  features.MOBILE_ONBOARDING_SP_UPLOAD,
  features.MOBILE_ONBOARDING_SP_LIKE,
  features.MOBILE_ONBOARDING_SF_JOIN,
  features.MOBILE_ONBOARDING_SP_JOIN,
  features.MOBILE_ONBOARDING_MIX_JOIN,
  features.MOBILE_ONBOARDING_FO_DONE,
  features.MOBILE_ONBOARDING_NFO_DONE,
  features.MOBILE_ONBOARDING_SP_INVITED_DONE,
  features.MOBILE_ONBOARDING_SF_INVITED_DONE,
  features.MOBILE_ONBOARDING_MIX_INVITED_DONE,
];

/**
 * `sharedFrame` begins without elements; `assignPlaylist` and `frameShare` come into being with
 * their first mark, as the helpers accept an element that does not exist yet.
 */
const initialState: OnboardingState = {
  avatar: { banner: {}, badge: {}, tutorialOverlay: {}, initialized: {} },
  addPhoto: { overlay: {}, initialized: {} },
  emailShield: { settingsNoticeDisplayed: {}, firstResponse: {}, initialized: {} },
  sharedFrame: { initialized: {} },
  sharePlaylist: { playlistContentShareButton: {}, initialized: {} },
  mobile: { ...Object.fromEntries(mobileFlags.map(flag => [flag, {}])), initialized: {} },
  subscription: { closedAdBanner: {}, initialized: {} },
  assetUpload: { assets: [], playlistId: 0 },
};

/**
 * Sets one mark for the current user and copies each level on the way, so other users and elements
 * keep theirs. With username 'u1', setting avatar/badge to true over `{ u2: true }` gives `{ u2:
 * true, u1: true }`.
 */
function resolveOnboarding(
  state: OnboardingState,
  feature: OnboardingFeature,
  element: string,
  value: OnboardingFlagValue,
): OnboardingState {
  const { username } = state;
  if (!username) return state;
  const marks = state[feature];
  // Spreading undefined adds nothing, so a state that lacks the feature or the element is filled
  // in here instead of throwing.
  return { ...state, [feature]: { ...marks, [element]: { ...marks?.[element], [username]: value } } };
}

/** Merges what is known about the user into the feature's marks; elements that are not named stay the same. */
function initializeOnboarding(
  state: OnboardingState,
  feature: OnboardingFeature,
  known: object = {},
): OnboardingState {
  const { username } = state;
  if (!username) return state;
  const marks = state[feature];
  // Puts each plain value under the username: `{ a: false }` for 'u1' becomes `a: { ...others, u1:
  // false }`. A false that is named replaces an earlier true.
  const merged = Object.entries(known).map(([element, value]) => [
    element,
    { ...marks?.[element], [username]: value },
  ]);
  // `initialized` comes last, so an element of that name in the answer cannot replace the map of
  // users.
  return {
    ...state,
    [feature]: {
      ...marks,
      ...Object.fromEntries(merged),
      initialized: { ...marks?.initialized, [username]: true },
    },
  };
}

/**
 * Closing a card twice gives the same marks. A numeric banner becomes a string key, so 7 and '7'
 * are one card.
 */
function closeAdBanner(state: OnboardingState, banner: string | number): OnboardingState {
  const { username, subscription } = state;
  if (!username) return state;
  const closedAdBanner = {
    ...subscription?.closedAdBanner,
    [username]: { ...subscription?.closedAdBanner?.[username], [banner]: true as const },
  };
  return { ...state, subscription: { ...subscription, closedAdBanner } };
}

/** Marks are kept for every user of the device and survive a sign-out. */
export function onboarding(state: OnboardingState = initialState, action: Action): OnboardingState {
  switch (action.type) {
    case types.SUBMIT_LOGIN_SUCCESS:
      // Switches the user without clearing anything: the marks of the one before stay under their
      // own username.
      return { ...state, username: action.payload.user.username };
    case types.INITIALIZE_ONBOARDING:
      return initializeOnboarding(state, action.payload.feature);
    case types.GET_USER_ONBOARDING_SUCCESS: {
      const { feature, element, value } = action.payload;
      // A missing value is stored as false, which gives the user an entry for the element.
      return resolveOnboarding(state, feature, element, value || false);
    }
    case types.SET_USER_ONBOARDING: {
      const { feature, element, value } = action.payload;
      // Here a missing value counts as set, in contrast to the fetched answer above.
      return resolveOnboarding(state, feature, element, value || true);
    }
    case types.HIDE_AVATAR_BADGE:
      return resolveOnboarding(state, 'avatar', 'badge', true);
    case types.HIDE_AVATAR_BANNER:
      return resolveOnboarding(state, 'avatar', 'banner', true);
    case types.HIDE_AVATAR_TUTORIAL_OVERLAY:
      return resolveOnboarding(state, 'avatar', 'tutorialOverlay', true);
    case types.HIDE_ADDPHOTO_TUTORIAL:
      return resolveOnboarding(state, 'addPhoto', 'overlay', true);
    case types.EMAIL_SHIELD_SETTINGS_NOTICE_DISPLAYED:
      return resolveOnboarding(state, 'emailShield', 'settingsNoticeDisplayed', true);
    case types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS:
    case types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS:
    case types.REJECT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS: {
      // Looks for the user's key and not at its value, so a stored false counts as answered, too.
      // A later answer returns the same state object, and subscribers see no change.
      const hasAnswered = (state.username ?? '') in (state.emailShield?.firstResponse ?? {});
      return hasAnswered ? state : resolveOnboarding(state, 'emailShield', 'firstResponse', true);
    }
    case types.GET_SHARED_FRAME_ONBOARDING_SUCCESS:
      return initializeOnboarding(state, 'sharedFrame', action.payload);
    case types.HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING:
      return resolveOnboarding(state, 'sharedFrame', 'assignPlaylist', true);
    case types.HIDE_SHARED_FRAME_SHARE_ONBOARDING:
      return resolveOnboarding(state, 'sharedFrame', 'frameShare', true);
    case types.SET_MOBILE_ONBOARDING: {
      // `??` keeps an explicit false: `[{ name: 'a' }, { name: 'b', value: false }]` becomes `{ a:
      // true, b: false }`. If a name comes twice, the last one counts.
      const flags = action.payload.map(({ name, value }) => [name, value ?? true]);
      return initializeOnboarding(state, 'mobile', Object.fromEntries(flags));
    }
    case types.SET_MOBILE_ONBOARDING_SUCCESS:
    case types.GET_MOBILE_ONBOARDING_SUCCESS:
      return initializeOnboarding(state, 'mobile', action.payload);
    case types.CLOSE_AD_BANNER:
      return closeAdBanner(state, action.payload.banner);
    case types.SET_ASSET_UPLOAD_ONBOARDING:
      return { ...state, assetUpload: action.payload };
    case types.LOGOUT_SUCCESS:
      // Only the pending upload is dropped. The username stays, so marks go on being filed under
      // it until the next login.
      return { ...state, assetUpload: initialState.assetUpload };
    default:
      return state;
  }
}
