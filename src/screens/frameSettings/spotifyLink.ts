import { config } from '@/platform/appConfig';
import { isIOS } from '@/platform/os';

/** Opens the application, or the page that installs it. */
export function getSpotifyLinkCurr(isInstalled: boolean): string {
  const { openLink, appStoreLink, playStoreLink } = config.spotify;
  if (isInstalled) return openLink;
  return isIOS ? appStoreLink : playStoreLink;
}
