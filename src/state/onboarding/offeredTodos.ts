/*
 * Defines which getting-started steps belong to each kind of onboarding and filters them by
 * whether their page has a screen. The filter runs on each call and returns a new array, with the
 * order of the list preserved.
 */
import * as features from '@/core/featureConstants';
import type { RouteName } from '@/navigation/routeParams';
import { hasScreen } from '@/navigation/routesWithoutScreen';

/** Every step of the getting-started lists, with the page where it is carried out; some only report a fact. */
const pages = {
  [features.PAIR_FRAME_TODO]: undefined,
  [features.JOIN_FRAME_TODO]: undefined,
  [features.JOIN_PLAYLIST_TODO]: undefined,
  [features.ADD_PHOTO_TODO]: 'UploadPreview',
  [features.ADD_SOCIAL_MEDIA_PHOTOS_TODO]: 'SocialMediaImport',
  [features.SHARE_PLAYLIST_TODO]: 'OnboardingSharedPlaylist',
  [features.SHARED_FRAME_TODO]: 'OnboardingSharedFrame',
  [features.SHARED_PLAYLIST_ADD_PHOTO_TODO]: 'PlaylistContent',
  [features.SHARED_FRAME_ADD_PLAYLIST_TODO]: 'Frames',
  [features.LIKE_TODO]: 'PlaylistContentViewer',
} as const satisfies Record<string, RouteName | undefined>;

/**
 * Derived from the table above, so a step needs an entry there before a list can name it.
 */
export type TodoKey = keyof typeof pages;

/**
 * The Record type demands a list for every onboarding kind. The order within a list is the order
 * in which its steps are offered.
 */
const lists: Record<features.OnboardingKind, readonly TodoKey[]> = {
  fo_onboarding: [
    features.PAIR_FRAME_TODO,
    features.ADD_PHOTO_TODO,
    features.ADD_SOCIAL_MEDIA_PHOTOS_TODO,
    features.SHARE_PLAYLIST_TODO,
    features.SHARED_FRAME_TODO,
  ],
  nfo_onboarding: [
    features.ADD_PHOTO_TODO,
    features.ADD_SOCIAL_MEDIA_PHOTOS_TODO,
    features.SHARE_PLAYLIST_TODO,
  ],
  mix_invited_onboarding: [
    features.JOIN_FRAME_TODO,
    features.ADD_PHOTO_TODO,
    features.ADD_SOCIAL_MEDIA_PHOTOS_TODO,
    features.SHARED_FRAME_ADD_PLAYLIST_TODO,
    features.LIKE_TODO,
  ],
  sf_invited_onboarding: [
    features.JOIN_FRAME_TODO,
    features.ADD_PHOTO_TODO,
    features.ADD_SOCIAL_MEDIA_PHOTOS_TODO,
    features.SHARED_FRAME_ADD_PLAYLIST_TODO,
  ],
  sp_invited_onboarding: [
    features.JOIN_PLAYLIST_TODO,
    features.SHARED_PLAYLIST_ADD_PHOTO_TODO,
    features.ADD_SOCIAL_MEDIA_PHOTOS_TODO,
    features.LIKE_TODO,
  ],
};

/**
 * Steps that only report a fact pass undefined, so whether they are offered rests on how
 * `hasScreen` answers for it.
 */
const canBeDone = (todo: TodoKey) => hasScreen(pages[todo]);

/** The steps of a list, in their order. One whose page does not exist is neither shown nor counted. */
export const offeredTodos = (kind: features.OnboardingKind) => lists[kind].filter(canBeDone);
