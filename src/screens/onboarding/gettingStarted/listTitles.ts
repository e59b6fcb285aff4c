import type { OnboardingKind } from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';

export const listTitles: Record<OnboardingKind, TextKey> = {
  fo_onboarding: 'onboarding.mobile.frameSetup',
  nfo_onboarding: 'onboarding.mobile.sharePhotosNvideos',
  mix_invited_onboarding: 'onboarding.mobile.joinFrame.todo',
  sf_invited_onboarding: 'onboarding.mobile.joinFrame.todo',
  sp_invited_onboarding: 'onboarding.mobile.joinPlaylist.todo',
};
