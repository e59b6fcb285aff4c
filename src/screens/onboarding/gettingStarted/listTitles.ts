import type { OnboardingKind } from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';

interface ListTitles {
  titleTl: TextKey;
  /** Once the first step is done. */
  begunTl?: TextKey;
}

const joinFrame: ListTitles = {
  titleTl: 'onboarding.mobile.joinFrame.todo',
  begunTl: 'onboarding.mobile.joinedFrame',
};

export const listTitles: Record<OnboardingKind, ListTitles> = {
  fo_onboarding: { titleTl: 'onboarding.mobile.frameSetup' },
  nfo_onboarding: { titleTl: 'onboarding.mobile.sharePhotosNvideos' },
  mix_invited_onboarding: joinFrame,
  sf_invited_onboarding: joinFrame,
  sp_invited_onboarding: {
    titleTl: 'onboarding.mobile.joinPlaylist.todo',
    begunTl: 'onboarding.mobile.joinedPlaylist',
  },
};
