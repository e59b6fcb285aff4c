import { decodeText } from '@/core/decodeText';
import { config } from '@/platform/appConfig';

const { instagramApi, instagramRedirectUrl } = config.urls;

export const instagramPage = () =>
  `${instagramApi}/oauth/authorize?client_id=${config.instagramClientId}&redirect_uri=${instagramRedirectUrl}` +
  '&scope=user_profile,user_media&response_type=code';

/** Without this part the page does not insist on the Facebook application. */
export const stayInPage = `if (location.href.includes('&enable_fb_login=1')) {
  location.replace(location.href.replace('&enable_fb_login=1', ''));
}`;

const parameter = (address: string, name: string) => new RegExp(`[?&]${name}=([^&#]*)`).exec(address)?.[1];

/** The code of a finished sign-in; only the page that we asked to be sent back to can bring one. */
export function instagramCode(address: string, redirect = instagramRedirectUrl): string | undefined {
  // The answer may be wrapped into the address of a page that warns of foreign links.
  const wrapped = parameter(address, 'u');
  const answer = wrapped ? decodeText(wrapped) : address;
  if (!redirect || !answer.startsWith(redirect)) return undefined;
  const code = parameter(answer, 'code');
  return code && decodeText(code);
}
