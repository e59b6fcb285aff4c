export interface OnboardingRouteParams {
  Invitation: { source?: string; playlistInviteId?: unknown; giftInviteId?: unknown } | undefined;
  Welcome: undefined;
  MobileOnboardingDialog:
    | {
        onboardingType?: string | undefined;
        /** The to-dos that the user has just done. */
        onboardingKey?: string | readonly string[];
        title?: string;
      }
    | undefined;
  SocialMediaImport: { onboardingKey?: string; onboardingType?: string } | undefined;
  SetupFrame: undefined;
  OnboardingSharedPlaylist: { playlistId?: number; mobileOnboarding?: unknown } | undefined;
  OnboardingSharedFrame: undefined;
}
