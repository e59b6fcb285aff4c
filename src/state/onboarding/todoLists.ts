/*
 * Fixes the steps of each kind of onboarding once, when the module loads. The optional social step
 * is spread in as a list of one or none, so nobody has to filter it out later, and `satisfies`
 * makes a forgotten kind a type error while the step names stay literal.
 */
import * as features from '@/core/featureConstants';
import { offeredSources } from '@/platform/photoSources';

/**
 * One offered source is enough. With none the spread adds nothing, and `fo_onboarding` has four
 * steps instead of five.
 */
const socialStep = Object.values(offeredSources).includes(true)
  ? ([features.ADD_SOCIAL_MEDIA_PHOTOS_TODO] as const)
  : [];

/** The steps of each getting-started list, in their order. */
export const todoLists = {
  fo_onboarding: [
    features.PAIR_FRAME_TODO,
    features.ADD_PHOTO_TODO,
    ...socialStep,
    features.SHARE_PLAYLIST_TODO,
    features.SHARED_FRAME_TODO,
  ],
  nfo_onboarding: [features.ADD_PHOTO_TODO, ...socialStep, features.SHARE_PLAYLIST_TODO],
  mix_invited_onboarding: [
    features.JOIN_FRAME_TODO,
    features.ADD_PHOTO_TODO,
    ...socialStep,
    features.SHARED_FRAME_ADD_PLAYLIST_TODO,
    features.LIKE_TODO,
  ],
  sf_invited_onboarding: [
    features.JOIN_FRAME_TODO,
    features.ADD_PHOTO_TODO,
    ...socialStep,
    features.SHARED_FRAME_ADD_PLAYLIST_TODO,
  ],
  sp_invited_onboarding: [
    features.JOIN_PLAYLIST_TODO,
    features.SHARED_PLAYLIST_ADD_PHOTO_TODO,
    ...socialStep,
    features.LIKE_TODO,
  ],
} as const satisfies Record<features.OnboardingKind, readonly string[]>;

/**
 * Drawn from the lists themselves, so a step that is added to one of them belongs to the type at
 * once.
 */
export type TodoKey = (typeof todoLists)[features.OnboardingKind][number];
