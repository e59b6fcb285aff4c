/*
 * Decides whether a to-do opens the getting-started dialog, and with which list. The switch pairs
 * each known key with the onboarding kinds it needs and with a selector that tells whether the
 * step was done before; once the state reports it as done, the dialog stays closed. The state
 * passed in must therefore be one that does not count the step yet, if the dialog is to open.
 * Pairing and joining name a list themselves, as they need no active kind.
 */
import * as features from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';
import {
  selectJoinedSharedFrameCount,
  selectUserSharedFrameCount,
  selectUserSharedPlaylistsCount,
} from '../account/userStatsSelectors';
import {
  selectFirstNormalPlaylistOwnedWithContent,
  selectHasGoogleDynamicPlaylist,
  selectSharedPlaylistNotOwnedCount,
} from '../playlists/playlistSelectors';
import type { RootState } from '../rootState';
import {
  selectIsFrameOwnerOnboardingEnabled,
  selectIsNonFrameOwnerInvitedOnboardingEnabled,
} from '../settings/abTestingSelectors';
import {
  selectActiveMobileOnboarding,
  selectFacebookImportCount,
  selectInstagramImportCount,
  selectIsAssignedPlaylistToFrame,
  selectIsDoneFrameOwnerMobileOnboarding,
  selectIsDoneJoinSFMobileOnboarding,
  selectIsDoneJoinSPMobileOnboarding,
  selectIsDoneLikeSPMobileOnboarding,
  selectIsDoneUploadSPMobileOnboarding,
  selectIsFirstFramePaired,
} from './onboardingSelectors';

const {
  FO_ONBOARDING: FO,
  NFO_ONBOARDING: NFO,
  MIX_INVITED_ONBOARDING: MIX,
  SF_INVITED_ONBOARDING: SF,
  SP_INVITED_ONBOARDING: SP,
} = features;

export interface OnboardingTodoDecision {
  isShowMobileOnboardingDialog: boolean;
  /** The list that the dialog shows; with some to-dos it is known even when the dialog stays closed. */
  mobileOnboardingType?: features.OnboardingKind | undefined;
  /**
   * The key that was asked about, except for a join that leads to the mixed list, which reports
   * JOIN_FRAME_TODO.
   */
  mobileOnboardingKey: string;
  /**
   * Set when a join leads to the mixed list; other decisions leave it out.
   */
  title?: TextKey;
}

/** Whether the getting-started dialog opens now that the user has done what this to-do stands for. */
export function getTodoOnboardingData(state: RootState, key: string): OnboardingTodoDecision {
  const active = selectActiveMobileOnboarding(state);
  // False for whatever kinds are named when no onboarding is active.
  const isActive = (...kinds: features.OnboardingKind[]) => active !== undefined && kinds.includes(active);

  // A closed dialog has no type unless the caller gives `typeWhenClosed`: `decide(false)` yields
  // undefined, `decide(false, SP, SP)` yields SP.
  const decide = (isShown: boolean, type = active, typeWhenClosed?: features.OnboardingKind) => ({
    isShowMobileOnboardingDialog: isShown,
    mobileOnboardingType: isShown ? type : typeWhenClosed,
    mobileOnboardingKey: key,
  });

  /** Someone who has joined one kind before gets the list that covers both. */
  function decideJoin(own: typeof SP | typeof SF, hasOtherKind: boolean, isJoined: boolean, title: TextKey) {
    // A list that already covers this join is not opened again. Someone with SF active who joins a
    // playlist still passes, since neither SP nor MIX is active, and then gets MIX if a joined
    // frame is counted.
    const isOpen = selectIsNonFrameOwnerInvitedOnboardingEnabled(state) && !isActive(own, MIX);
    if (!isOpen) return decide(false);
    if (!hasOtherKind) return decide(!isJoined, own, own);
    // The mixed list has no JOIN_PLAYLIST_TODO, so a playlist join is reported as its first step,
    // too. The key has to follow the spread to replace the one from `decide`.
    return { ...decide(!isJoined, MIX, MIX), mobileOnboardingKey: features.JOIN_FRAME_TODO, title };
  }

  switch (key) {
    case features.PAIR_FRAME_TODO: {
      // Either mark is enough to keep the dialog closed. FO is passed explicitly below because
      // there may be no active kind yet.
      const isKnown = selectIsFirstFramePaired(state) || selectIsDoneFrameOwnerMobileOnboarding(state);
      return decide(selectIsFrameOwnerOnboardingEnabled(state) && !isKnown, FO);
    }
    case features.ADD_PHOTO_TODO:
      // SP is left out because its list has SHARED_PLAYLIST_ADD_PHOTO_TODO in place of this step.
      return decide(isActive(FO, NFO, SF, MIX) && !selectFirstNormalPlaylistOwnedWithContent(state));
    case features.CONNECT_GOOGLE_PHOTOS_TODO:
      return decide(!!active && !selectHasGoogleDynamicPlaylist(state), active, active);
    case features.FACEBOOK_IMPORT_TODO:
      // Written as "not above 0" so that an undefined count is taken as no import; the same holds
      // for the case below.
      return decide(!!active && !(selectFacebookImportCount(state) > 0), active, active);
    case features.INSTAGRAM_IMPORT_TODO:
      return decide(!!active && !(selectInstagramImportCount(state) > 0), active, active);
    case features.SHARE_PLAYLIST_TODO:
      // The strict comparison keeps the dialog closed while the count is undefined.
      return decide(isActive(FO, NFO) && selectUserSharedPlaylistsCount(state) === 0);
    case features.SHARED_PLAYLIST_ADD_PHOTO_TODO:
      return decide(isActive(SP) && !selectIsDoneUploadSPMobileOnboarding(state));
    case features.LIKE_TODO:
      return decide(isActive(SP, MIX) && !selectIsDoneLikeSPMobileOnboarding(state));
    case features.JOIN_PLAYLIST_TODO:
      return decideJoin(
        SP,
        selectJoinedSharedFrameCount(state) > 0,
        selectIsDoneJoinSPMobileOnboarding(state),
        'onboarding.mobile.joinedPlaylist',
      );
    case features.JOIN_FRAME_TODO:
      // `Number` turns an undefined count into NaN, which is not above 0, so the user gets the SF
      // list and not the mixed one.
      return decideJoin(
        SF,
        Number(selectSharedPlaylistNotOwnedCount(state)) > 0,
        selectIsDoneJoinSFMobileOnboarding(state),
        'onboarding.mobile.joinedFrame',
      );
    case features.SHARED_FRAME_TODO:
      return decide(isActive(FO) && !selectUserSharedFrameCount(state));
    case features.SHARED_FRAME_ADD_PLAYLIST_TODO:
      return decide(isActive(SF, MIX) && !selectIsAssignedPlaylistToFrame(state));
    default:
      return decide(false);
  }
}
