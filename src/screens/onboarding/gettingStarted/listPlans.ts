/*
 * Holds, for each onboarding kind, the title of its list and the flags that mark the list as
 * ended.
 */
import * as features from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';

interface ListPlan {
  titleTl: TextKey;
  /** Set when the list has ended; the user is not offered it again. */
  doneFlags: readonly string[];
}

/**
 * The Record type makes the compiler demand an entry for a new kind. The mixed invitation carries
 * three flags, its own and those of both single invitations, so that its end covers the sf and sp
 * lists as well.
 */
export const listPlans: Record<features.OnboardingKind, ListPlan> = {
  fo_onboarding: {
    titleTl: 'onboarding.mobile.frameSetup',
    doneFlags: [features.MOBILE_ONBOARDING_FO_DONE],
  },
  nfo_onboarding: {
    titleTl: 'onboarding.mobile.sharePhotosNvideos',
    doneFlags: [features.MOBILE_ONBOARDING_NFO_DONE],
  },
  mix_invited_onboarding: {
    titleTl: 'onboarding.mobile.joinFrame.todo',
    doneFlags: [
      features.MOBILE_ONBOARDING_SF_INVITED_DONE,
      features.MOBILE_ONBOARDING_SP_INVITED_DONE,
      features.MOBILE_ONBOARDING_MIX_INVITED_DONE,
    ],
  },
  sf_invited_onboarding: {
    titleTl: 'onboarding.mobile.joinFrame.todo',
    doneFlags: [features.MOBILE_ONBOARDING_SF_INVITED_DONE],
  },
  sp_invited_onboarding: {
    titleTl: 'onboarding.mobile.joinPlaylist.todo',
    doneFlags: [features.MOBILE_ONBOARDING_SP_INVITED_DONE],
  },
};
