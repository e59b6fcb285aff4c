/*
 * Supplies onboarding with a shared playlist and an import type.
 */
import { inPlaylist, type RouteSamples } from './seeded';

export const onboardingRoutes: RouteSamples = {
  OnboardingSharedPlaylist: inPlaylist,
  SocialMediaImport: () => ({ onboardingType: 'fo_onboarding' }),
};
