import { config } from '@/platform/appConfig';

export function instagramSignInAddress() {
  const { instagramClientId, urls } = config;
  const query = [
    `client_id=${instagramClientId}`,
    `redirect_uri=${urls.instagramRedirectUrl}`,
    'scope=user_profile,user_media',
    'response_type=code',
  ];
  return `${urls.instagramApi}/oauth/authorize?${query.join('&')}`;
}

/** A sign-in through Facebook would leave the page for an application that cannot come back to it. */
export const withoutFacebookSignIn = `
  if (JSON.stringify(window.location).includes('&enable_fb_login=1')) {
    window.location.replace(window.location.href.replace('&enable_fb_login=1', ''));
  }
  true;
`;

function parametersOf(address: string): Record<string, string> {
  return Object.fromEntries(
    [...address.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]),
  );
}

/** The code that a successful sign-in leaves in an address, or in the address that is inside it. */
export function readSignInCode(address: string): string | undefined {
  try {
    const outer = parametersOf(decodeURIComponent(address));
    const { code } = outer.u ? parametersOf(outer.u) : outer;
    return code || undefined;
  } catch {
    return undefined;
  }
}
