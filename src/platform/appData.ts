import type { OnboardingKind } from '@/core/featureConstants';
import { marketing } from '@/platform/marketing';

/** The getting-started to-dos that the user has started; the screens that complete one read it here. */
export interface MobileOnboardingSession {
  /** The key of the to-do being carried out. */
  mobileOnboarding?: string;
  /** The fields below hold the onboarding kind from whose list the to-do was started. */
  addPhoto?: OnboardingKind;
  connectGooglePhotos?: OnboardingKind;
  sharePlaylistTodo?: OnboardingKind;
  shareFrameTodo?: OnboardingKind;
  sharedPlaylistAddPhoto?: OnboardingKind;
  sfOnboardingAddPlaylist?: OnboardingKind;
  sharedFrameAddPlaylist?: OnboardingKind;
  /** The key of the to-do whose tooltip the assignment list or sheet shows. */
  activeOnboardingTodoToggle?: string;
  activeOnboardingTodoActionSheet?: string;
}

export interface AppData {
  /** True after a sign-in that directly follows the user's own sign-up. */
  isNewUser?: boolean;
  isShowWelcome?: boolean;
  allowToTrack: boolean;
  mobileOnboardingSession: MobileOnboardingSession;
  brazeRefreshTimer: ReturnType<typeof setInterval> | 0;
  /** The device's push token. */
  fcmToken: string;
  /** The GraphQL client made last for the signed-in user. */
  appsyncClient?: { mutate(request: { mutation: string }): Promise<unknown> };
}

/** Facts of this process that belong in no saved state and redraw no screen. Sign-out leaves them alone. */
export const appData: AppData = {
  allowToTrack: true,
  mobileOnboardingSession: {},
  brazeRefreshTimer: 0,
  fcmToken: '',
};

/** Fetches the content cards once a second, `count` + 1 times; a new call replaces a running series. */
export function brazeContentCardRefresh(count = 30): void {
  if (appData.brazeRefreshTimer) clearInterval(appData.brazeRefreshTimer);
  marketing.requestImmediateDataFlush();
  let left = count;
  const timer = setInterval(() => {
    marketing.requestContentCardsRefresh();
    if (left > 0) left -= 1;
    else clearInterval(timer);
  }, 1000);
  appData.brazeRefreshTimer = timer;
}
