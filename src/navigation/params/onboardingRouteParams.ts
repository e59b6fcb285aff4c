import type { OnboardingKind } from '@/core/featureConstants';
import type { TextKey } from '@/i18n/textKeys';

export interface OnboardingRouteParams {
  Invitation:
    | {
        /** Opened from a getting-started list. */
        source?: boolean;
        /** The member id of the album invitation to show first. */
        playlistInviteId?: number | undefined;
        /** The contributor code of the gift invitation to show first. */
        giftInviteId?: string | undefined;
      }
    | undefined;
  /** The invitation that a link has led to. */
  Welcome: { playlistInviteId?: number | undefined; giftInviteId?: string | undefined } | undefined;
  MobileOnboardingDialog:
    | {
        onboardingType?: OnboardingKind | undefined;
        /** The to-dos that the user has just done. */
        onboardingKey?: string | readonly string[];
        title?: TextKey;
      }
    | undefined;
  SocialMediaImport:
    | {
        onboardingType?: OnboardingKind | undefined;
        /** The source that the user has just taken photos from. */
        onboardingKey?: string | readonly string[];
      }
    | undefined;
  SetupFrame: undefined;
  OnboardingSharedPlaylist: { playlistId: number; mobileOnboarding?: string };
  OnboardingSharedFrame: undefined;
}
