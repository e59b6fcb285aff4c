/*
 * Derives from the root state which getting-started list a user is offered, how many of its steps
 * are open, and which onboarding tooltips show. Two sources feed this: marks stored per feature,
 * element and user name, and counts of the user's real frames and playlists. Gate selectors
 * combine them with A/B switches, and `selectActiveMobileOnboarding` picks one list from the
 * gates. Badge counts go through the `evidence` table instead, which leaves skips out, so a step
 * can be done in the list and still open on the badge.
 */
import { createSelector } from 'reselect';
import * as features from '@/core/featureConstants';
import type { OnboardingFeature } from '@/core/records/onboardingRecords';
import {
  isOnboardingInitialized,
  selectIsSharedFrameEnabled,
  selectIsSocialMediaIntegrationEnabled,
} from '../account/appSelectors';
import {
  selectCreatedGoogleDynamicPlaylistCount,
  selectJoinedSharedFrameCount,
  selectUserPairedFramesCount,
  selectUserSharedFrameCount,
  selectUserSharedPlaylistsCount,
} from '../account/userStatsSelectors';
import { selectUserCurrentFrameRole } from '../frames/frameSelectors';
import {
  selectFirstNormalPlaylistOwnedWithContent,
  selectHasGoogleDynamicPlaylist,
  selectSharedPlaylistNotOwnedCount,
} from '../playlists/playlistSelectors';
import type { RootState } from '../rootState';
import {
  selectIsFrameOwnerOnboardingEnabled,
  selectIsMobileOnboardingEnabled,
  selectIsNonFrameOwnerInvitedOnboardingEnabled,
  selectIsNonFrameOwnerOnboardingEnabled,
} from '../settings/abTestingSelectors';
import { type TodoKey, todoLists } from './todoLists';

/**
 * Marks belong to a user name, so another account on the same device does not inherit them. Any
 * missing level gives undefined, which means not known or not set.
 */
const markOf = (state: RootState, feature: OnboardingFeature, element: string) =>
  state.onboarding[feature]?.[element]?.[state.user.username ?? ''];

/**
 * Returns the raw value, for marks that hold a count, a key or a meaningful false.
 */
const flagOf = (name: string) => (state: RootState) => markOf(state, 'mobile', name);
/**
 * Strictly true: a count such as 3, or a missing mark, reads as not marked.
 */
const isMarked = (name: string) => (state: RootState) => markOf(state, 'mobile', name) === true;

export const selectIsFirstFramePaired = isMarked(features.MOBILE_ONBOARDING_FIRST_FRAME_PAIRED);
export const selectIsAssignedPlaylistToFrame = isMarked(
  features.MOBILE_ONBOARDING_ASSIGNED_PLAYLIST_TO_FRAME,
);
export const selectIsDoneFrameOwnerMobileOnboarding = isMarked(features.MOBILE_ONBOARDING_FO_DONE);
export const selectIsDoneNonFrameOwnerMobileOnboarding = isMarked(features.MOBILE_ONBOARDING_NFO_DONE);
export const selectIsDoneSharedPlaylistInvite = isMarked(features.MOBILE_ONBOARDING_SP_INVITED_DONE);
export const selectIsDoneSharedFrameInvite = isMarked(features.MOBILE_ONBOARDING_SF_INVITED_DONE);
/**
 * The same selector under a second name, so a change to one changes both.
 */
export const selectIsDoneSharedFrameMobileOnboarding = selectIsDoneSharedFrameInvite;
export const selectIsDoneMixInvite = isMarked(features.MOBILE_ONBOARDING_MIX_INVITED_DONE);
export const selectIsDoneJoinSPMobileOnboarding = isMarked(features.MOBILE_ONBOARDING_SP_JOIN);
export const selectIsDoneJoinSFMobileOnboarding = isMarked(features.MOBILE_ONBOARDING_SF_JOIN);
export const selectIsDoneJoinMixMobileOnboarding = isMarked(features.MOBILE_ONBOARDING_MIX_JOIN);
export const selectIsDoneUploadSPMobileOnboarding = isMarked(features.MOBILE_ONBOARDING_SP_UPLOAD);
export const selectIsDoneLikeSPMobileOnboarding = isMarked(features.MOBILE_ONBOARDING_SP_LIKE);
/**
 * This mark and the three after it also live under the 'mobile' feature, although they are no
 * steps of a getting-started list.
 */
export const selectIsDoneZyrcastIntro = isMarked(features.ZYRCAST_INTRO);
export const selectIsDoneZyrcastScanGuide = isMarked(features.ZYRCAST_SCAN_GUIDE);
export const selectIsDoneZyrcastCastTooltip = isMarked(features.ZYRCAST_CAST_TOOLTIP);
export const selectIsAccountRecentlyUnarchived = isMarked(features.RECENTLY_UNARCHIVED);

/**
 * The step is known only at call time, so the reader is built on each call: 'sharePlaylistTodo'
 * plus the suffix names its skip mark.
 */
export const selectIsOnboardingTodoSkipped = (state: RootState, todo: string) =>
  isMarked(todo + features.TODO_SKIPPED_SUFFIX)(state);
export const selectIsTodoConnectGooglePhotosSkipped = isMarked(features.CONNECT_GOOGLE_PHOTOS_TODO_SKIPPED);
export const selectIsTodoSharePlaylistSkipped = isMarked(features.SHARE_PLAYLIST_TODO_SKIPPED);
export const selectIsTodoShareFrameSkipped = isMarked(features.SHARED_FRAME_TODO_SKIPPED);
export const selectIsTodoSharedFrameAddPlaylistSkipped = isMarked(
  features.SHARED_FRAME_ADD_PLAYLIST_TODO_SKIPPED,
);
export const selectIsTodoLikeSkipped = isMarked(features.LIKE_TODO_SKIPPED);

/**
 * The mark holds how many photos were imported. Without the fallback a missing mark would turn
 * into NaN.
 */
export const selectFacebookImportCount = (state: RootState) =>
  Number(flagOf(features.FACEBOOK_IMPORT_TODO)(state) || 0);
export const selectInstagramImportCount = (state: RootState) =>
  Number(flagOf(features.INSTAGRAM_IMPORT_TODO)(state) || 0);
/** The key of the photo source that was used last. */
export const selectLastSocialMediaPhotoTodoDone = flagOf(features.ADD_SOCIAL_MEDIA_PHOTOS_TODO);
/**
 * A yes or no turned into 1 or 0 to fit the other counts; it does not tell how many photos were
 * sent.
 */
export const selectSharedPlaylistUploadCount = (state: RootState) =>
  Number(selectIsDoneUploadSPMobileOnboarding(state));
export const selectSharedPlaylistLikeCount = (state: RootState) =>
  Number(selectIsDoneLikeSPMobileOnboarding(state));
export const selectIsMobileOnboardingInitialized = (state: RootState) =>
  isOnboardingInitialized('mobile', state.user.username, state.onboarding);

/** A step counts as done when there is evidence of it, or when it was skipped. */
export const selectIsTodoFacebookImportDone = (state: RootState) => selectFacebookImportCount(state) > 0;
export const selectIsTodoInstagramImportDone = (state: RootState) => selectInstagramImportCount(state) > 0;
/**
 * A Google playlist counts on its own, while imports count only as long as the integration is
 * enabled. Switching it off can therefore reopen this step.
 */
export const selectIsDoneAddSocialMediaPhotosTodo = (state: RootState) =>
  selectCreatedGoogleDynamicPlaylistCount(state) > 0 ||
  (selectIsSocialMediaIntegrationEnabled(state) &&
    (selectIsTodoFacebookImportDone(state) || selectIsTodoInstagramImportDone(state)));
/**
 * Here and in the next selectors, skipping is enough to finish a step. The `evidence` table must
 * not use them for that reason.
 */
export const selectIsTodoConnectGooglePhotosDone = (state: RootState) =>
  selectHasGoogleDynamicPlaylist(state) || selectIsTodoConnectGooglePhotosSkipped(state);
export const selectIsTodoSharePlaylistDone = (state: RootState) =>
  selectUserSharedPlaylistsCount(state) > 0 || selectIsTodoSharePlaylistSkipped(state);
export const selectIsTodoShareFrameDone = (state: RootState) =>
  selectUserSharedFrameCount(state) > 0 || selectIsTodoShareFrameSkipped(state);
export const selectIsTodoSharedFrameAddPlaylistDone = (state: RootState) =>
  selectIsAssignedPlaylistToFrame(state) || selectIsTodoSharedFrameAddPlaylistSkipped(state);
export const selectIsTodoLikeDone = (state: RootState) =>
  selectIsDoneLikeSPMobileOnboarding(state) || selectIsTodoLikeSkipped(state);

/**
 * A missing done mark counts as not done here. The list still cannot appear early, since it also
 * needs the mark of a first paired frame.
 */
export const selectIsShowFrameOwnerMobileOnboarding = (state: RootState) =>
  selectIsFrameOwnerOnboardingEnabled(state) &&
  selectIsFirstFramePaired(state) &&
  !selectIsDoneFrameOwnerMobileOnboarding(state) &&
  selectUserPairedFramesCount(state) > 0;
/** Waits for an explicit false: until the mark is known, the list must not flash up. */
const selectIsNonFrameOwnerListOpen = (state: RootState) =>
  flagOf(features.MOBILE_ONBOARDING_NFO_DONE)(state) === false;
/**
 * The strict comparisons with 0 matter: a count that is still undefined fails them, so the list
 * waits for the numbers. Any frame or playlist shared by someone else closes it.
 */
export const selectIsShowNonFrameOwnerMobileOnboarding = (state: RootState) =>
  selectIsNonFrameOwnerOnboardingEnabled(state) &&
  selectUserPairedFramesCount(state) === 0 &&
  selectSharedPlaylistNotOwnedCount(state) === 0 &&
  selectJoinedSharedFrameCount(state) === 0 &&
  selectIsNonFrameOwnerListOpen(state);
/**
 * Needs both the join mark and a playlist that is still there; leaving the last one withdraws the
 * list. Number turns an unknown count into NaN, which is not above 0.
 */
export const selectIsShowSharedPlaylistInvitedMobileOnboarding = (state: RootState) =>
  selectIsNonFrameOwnerInvitedOnboardingEnabled(state) &&
  selectIsDoneJoinSPMobileOnboarding(state) &&
  Number(selectSharedPlaylistNotOwnedCount(state)) > 0 &&
  selectJoinedSharedFrameCount(state) === 0 &&
  !selectIsDoneSharedPlaylistInvite(state);
/**
 * Requires that no foreign playlist is joined, just as the playlist list requires no foreign
 * frame. With both present only the mixed list can apply.
 */
export const selectIsShowSharedFrameInvitedMobileOnboarding = (state: RootState) =>
  selectIsNonFrameOwnerInvitedOnboardingEnabled(state) &&
  selectIsSharedFrameEnabled(state) &&
  selectIsDoneJoinSFMobileOnboarding(state) &&
  selectJoinedSharedFrameCount(state) > 0 &&
  selectSharedPlaylistNotOwnedCount(state) === 0 &&
  !selectIsDoneSharedFrameInvite(state);
/**
 * Takes all three join marks: with one frame and one playlist but no mix mark, none of the three
 * invitation lists is offered.
 */
export const selectIsShowMixInvitedMobileOnboarding = (state: RootState) =>
  selectIsNonFrameOwnerInvitedOnboardingEnabled(state) &&
  !selectIsDoneMixInvite(state) &&
  selectIsDoneJoinMixMobileOnboarding(state) &&
  selectJoinedSharedFrameCount(state) > 0 &&
  Number(selectSharedPlaylistNotOwnedCount(state)) > 0 &&
  selectIsDoneJoinSPMobileOnboarding(state) &&
  selectIsDoneJoinSFMobileOnboarding(state);

/** The one getting-started list that the user is offered now. */
export function selectActiveMobileOnboarding(state: RootState): features.OnboardingKind | undefined {
  // The order decides only between the frame owner's list and the invitation lists. A user with a
  // paired frame who also joined a playlist gets the owner's list until it is marked done, and the
  // invitation list after that. The other gates exclude one another through their counts.
  if (selectIsShowFrameOwnerMobileOnboarding(state)) return features.FO_ONBOARDING;
  if (selectIsShowNonFrameOwnerMobileOnboarding(state)) return features.NFO_ONBOARDING;
  if (selectIsShowMixInvitedMobileOnboarding(state)) return features.MIX_INVITED_ONBOARDING;
  if (selectIsShowSharedFrameInvitedMobileOnboarding(state)) return features.SF_INVITED_ONBOARDING;
  if (selectIsShowSharedPlaylistInvitedMobileOnboarding(state)) return features.SP_INVITED_ONBOARDING;
  return undefined;
}

/** How many steps are still open; only evidence counts here, a skipped step stays open. */
function countBadge(...evidence: (number | boolean | undefined)[]) {
  // Number maps true to 1 and undefined to NaN, and NaN is not above 0. Evidence of 1, undefined,
  // true, 0 and 0 makes two steps done and returns { count: 3, total: 5 }.
  const done = evidence.filter(value => Number(value) > 0).length;
  return { count: evidence.length - done, total: evidence.length };
}

/**
 * With shared frames disabled the step has no evidence, so it stays open and still counts towards
 * the total.
 */
const selectSharedFramesIfEnabled = (state: RootState) =>
  selectIsSharedFrameEnabled(state) ? selectUserSharedFrameCount(state) : 0;

/** What shows that a step has been carried out. */
const evidence: Record<TodoKey, (state: RootState) => number | boolean | undefined> = {
  [features.PAIR_FRAME_TODO]: selectUserPairedFramesCount,
  [features.JOIN_FRAME_TODO]: selectJoinedSharedFrameCount,
  [features.JOIN_PLAYLIST_TODO]: selectSharedPlaylistNotOwnedCount,
  [features.ADD_PHOTO_TODO]: selectFirstNormalPlaylistOwnedWithContent,
  [features.ADD_SOCIAL_MEDIA_PHOTOS_TODO]: selectIsDoneAddSocialMediaPhotosTodo,
  [features.SHARE_PLAYLIST_TODO]: selectUserSharedPlaylistsCount,
  [features.SHARED_FRAME_TODO]: selectSharedFramesIfEnabled,
  [features.SHARED_PLAYLIST_ADD_PHOTO_TODO]: selectSharedPlaylistUploadCount,
  [features.SHARED_FRAME_ADD_PLAYLIST_TODO]: selectIsAssignedPlaylistToFrame,
  [features.LIKE_TODO]: selectSharedPlaylistLikeCount,
};

/**
 * Ignores skips, unlike the selectors above with similar names: a skipped step without evidence is
 * not done here.
 */
export const selectIsTodoDone = (state: RootState, todo: TodoKey) => Number(evidence[todo](state)) > 0;

/**
 * Each step of the list becomes an input selector, so `countBadge` receives one value per step in
 * list order. The count object is rebuilt only when one of these values changes; a new object on
 * each call would make its subscribers render again after every action.
 */
const createSelectBadgeCount = (kind: features.OnboardingKind) =>
  createSelector(
    todoLists[kind].map(todo => evidence[todo]),
    countBadge,
  );

/**
 * These five are created once at module level, because each carries its own cache; creating one
 * per render would discard it.
 */
export const selectFrameOwnerOnboardingBadgeCount = createSelectBadgeCount(features.FO_ONBOARDING);
export const selectNonFrameOwnerOnboardingBadgeCount = createSelectBadgeCount(features.NFO_ONBOARDING);
export const selectMixInvitedOnboardingBadgeCount = createSelectBadgeCount(features.MIX_INVITED_ONBOARDING);
export const selectSFInvitedOnboardingBadgeCount = createSelectBadgeCount(features.SF_INVITED_ONBOARDING);
export const selectSPInvitedOnboardingBadgeCount = createSelectBadgeCount(features.SP_INVITED_ONBOARDING);

/** Nothing shows before the marks of the feature are known. */
const isShowOnboarding = (state: RootState, feature: OnboardingFeature, element: string) =>
  !!markOf(state, feature, 'initialized') && !markOf(state, feature, element);

/**
 * Only the owner of the current frame can see this, and only until the frameShare mark is set.
 */
export const selectIsShowFrameShareTooltip = (state: RootState) =>
  selectUserCurrentFrameRole(state) === 'owner' && isShowOnboarding(state, 'sharedFrame', 'frameShare');
export const selectIsShowAssignPlaylistTooltip = (state: RootState) => {
  // The role is unknown while there is no current frame role to read; then nothing shows, instead
  // of treating the user as a guest.
  const role = selectUserCurrentFrameRole(state);
  return !!role && role !== 'owner' && isShowOnboarding(state, 'sharedFrame', 'assignPlaylist');
};
/**
 * Unlike the two tooltips above, this one does not wait for the marks to load: a missing mark
 * shows it, and only an explicit true hides it. Mobile onboarding being enabled suppresses it
 * altogether.
 */
export const selectIsShowPlaylistShareTooltip = (state: RootState) =>
  !selectIsMobileOnboardingEnabled(state) &&
  markOf(state, 'sharePlaylist', 'playlistContentShareButton') !== true;

/** Content cards that the user dismissed. */
export const selectUserClosedAdBanner = (state: RootState) =>
  state.onboarding.subscription?.closedAdBanner?.[state.user.username ?? ''];
