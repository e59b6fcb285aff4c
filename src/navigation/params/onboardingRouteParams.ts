import type { OnboardingKind } from '@/core/featureConstants';
import type { TextKey } from '@/i18n/textKeys';

export interface OnboardingRouteParams {
  Invitation: { source?: boolean; playlistInviteId?: unknown; giftInviteId?: unknown } | undefined;
  Welcome: undefined;
  MobileOnboardingDialog:
    | {
        onboardingType?: OnboardingKind | undefined;
        /** The to-dos that the user has just done. */
        onboardingKey?: string | readonly string[];
        title?: TextKey;
      }
    | undefined;
  SocialMediaImport: { onboardingKey?: string; onboardingType?: OnboardingKind } | undefined;
  SetupFrame: undefined;
  OnboardingSharedPlaylist: { playlistId?: number; mobileOnboarding?: unknown } | undefined;
  OnboardingSharedFrame: undefined;
}
