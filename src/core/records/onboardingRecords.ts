export type OnboardingFlagValue = boolean | number | string;

/** What the user has done, seen or skipped, by flag name; kept with the account. */
export type MobileOnboardingFlags = Record<string, OnboardingFlagValue>;

export interface OnboardingFlagEntry {
  name: string;
  /** true when absent. */
  value?: OnboardingFlagValue | null;
}

/** Tips about shared frames that the user closed. */
export interface SharedFrameTips {
  frameShare?: boolean;
  assignPlaylist?: boolean;
}

/** What the user is introduced to; each has marks of its own. */
export type OnboardingFeature =
  'avatar' | 'addPhoto' | 'emailShield' | 'sharedFrame' | 'sharePlaylist' | 'mobile';

/** A mark kept with the account under `name` and mirrored on the device as one element of a feature. */
export interface OnboardingMark {
  name: string;
  feature: OnboardingFeature;
  element: string;
}
