/*
 * Holds what differs between the kinds of getting-started list: how the work left is counted, how
 * it is known to be done and which flags end it. The button and the triggers look up an entry by
 * its kind and turn its doneFlags into a payload with setFlags. Since the table is a Record over
 * OnboardingKind, a new kind does not compile until it has an entry.
 */
import * as features from '@/core/featureConstants';
import type { RootState } from '@/state/rootState';
import {
  selectFrameOwnerOnboardingBadgeCount,
  selectIsDoneFrameOwnerMobileOnboarding,
  selectIsDoneMixInvite,
  selectIsDoneNonFrameOwnerMobileOnboarding,
  selectIsDoneSharedFrameInvite,
  selectIsDoneSharedPlaylistInvite,
  selectMixInvitedOnboardingBadgeCount,
  selectNonFrameOwnerOnboardingBadgeCount,
  selectSFInvitedOnboardingBadgeCount,
  selectSPInvitedOnboardingBadgeCount,
} from '@/state/selectors';

interface OnboardingKindEntry {
  /** Counted when the list is opened from its button. */
  action?: string;
  /**
   * The badge shows count, while a total of 0 keeps the button from ending a list that has nothing
   * in it. The button reads this through useSelector, which compares by reference, so a selector
   * that built a new object each time would cause needless renders.
   */
  selectBadgeCount: (state: RootState) => { count: number; total: number };
  /**
   * Asked by the triggers before they end a list, so that flags already set are not written again.
   */
  selectIsDone: (state: RootState) => boolean;
  /** What ends the list. */
  doneFlags: readonly string[];
}

/**
 * Used twice below: ending the mixed list also ends both single ones, so neither can take its
 * place, whereas ending a single list leaves the other flags alone.
 */
const { MOBILE_ONBOARDING_SP_INVITED_DONE: spDone, MOBILE_ONBOARDING_SF_INVITED_DONE: sfDone } = features;

/**
 * The mixed kind has no action, so opening its list logs nothing.
 */
export const onboardingKinds: Record<features.OnboardingKind, OnboardingKindEntry> = {
  [features.FO_ONBOARDING]: {
    action: 'fo_onboarding_checklist_button',
    selectBadgeCount: selectFrameOwnerOnboardingBadgeCount,
    selectIsDone: selectIsDoneFrameOwnerMobileOnboarding,
    doneFlags: [features.MOBILE_ONBOARDING_FO_DONE],
  },
  [features.NFO_ONBOARDING]: {
    action: 'nfo_onboarding_checklist_button',
    selectBadgeCount: selectNonFrameOwnerOnboardingBadgeCount,
    selectIsDone: selectIsDoneNonFrameOwnerMobileOnboarding,
    doneFlags: [features.MOBILE_ONBOARDING_NFO_DONE],
  },
  [features.MIX_INVITED_ONBOARDING]: {
    selectBadgeCount: selectMixInvitedOnboardingBadgeCount,
    selectIsDone: selectIsDoneMixInvite,
    doneFlags: [features.MOBILE_ONBOARDING_MIX_INVITED_DONE, spDone, sfDone],
  },
  [features.SF_INVITED_ONBOARDING]: {
    action: 'sf_onboarding_checklist_button',
    selectBadgeCount: selectSFInvitedOnboardingBadgeCount,
    selectIsDone: selectIsDoneSharedFrameInvite,
    doneFlags: [sfDone],
  },
  [features.SP_INVITED_ONBOARDING]: {
    action: 'sp_onboarding_checklist_button',
    selectBadgeCount: selectSPInvitedOnboardingBadgeCount,
    selectIsDone: selectIsDoneSharedPlaylistInvite,
    doneFlags: [spDone],
  },
};

/** As SET_MOBILE_ONBOARDING takes them. */
export const setFlags = (names: readonly string[], value = true) => names.map(name => ({ name, value }));
