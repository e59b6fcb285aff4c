import type { OnboardingKind } from '@/core/featureConstants';
import { analytics } from '@/platform/analytics';

const prefixes: Record<OnboardingKind, string> = {
  fo_onboarding: 'fo',
  nfo_onboarding: 'nfo',
  mix_invited_onboarding: 'spsf',
  sf_invited_onboarding: 'sf',
  sp_invited_onboarding: 'sp',
};

/** Counts what is done in a getting-started list, apart for each kind. */
export const logList = (kind: OnboardingKind, action: string) =>
  analytics.logAction(`${prefixes[kind]}_onboarding_modal_${action}`);
