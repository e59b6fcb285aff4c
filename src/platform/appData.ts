import { marketing } from '@/platform/marketing';

export interface AppData {
  /** True after a sign-in that directly follows the user's own sign-up. */
  isNewUser?: boolean;
  isShowWelcome?: boolean;
  allowToTrack: boolean;
  brazeRefreshTimer: ReturnType<typeof setInterval> | 0;
  /** The device's push token. */
  fcmToken: string;
  /** The GraphQL client made last for the signed-in user. */
  appsyncClient?: { mutate(request: { mutation: string }): Promise<unknown> };
}

/** Facts of this process that belong in no saved state and re-render no screen. Sign-out leaves them alone. */
export const appData: AppData = {
  allowToTrack: true,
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
