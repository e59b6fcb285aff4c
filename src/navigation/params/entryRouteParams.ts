/**
 * Maps the app's entry screens and loaders to their parameters. Every entry admits undefined and
 * every field is optional, so a loader can be opened without an id.
 */
export interface EntryRouteParams {
  App: undefined;
  OnboardingLanguage: undefined;
  Onboarding: undefined;
  SplashScreen: undefined;
  Main: undefined;
  Screen: undefined;
  InvalidDeeplinkDialog: { param?: string; value?: string } | undefined;
  PlaylistLoader: { playlistId?: number; param?: string } | undefined;
  PlaylistInviteLoader: { inviteId?: number } | undefined;
  GiftInviteLoader: { contributorCode?: string } | undefined;
  GiftSetupLoader: undefined;
  FrameLoader: { frameId?: number; param?: string } | undefined;
  Home: { notificationId?: string; framePk?: number } | undefined;
}
