import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { frontNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { saySignInEnded } from './saySignInEnded';

const { instagramApi, instagramRedirectUrl } = config.urls;

/** Without this part of its URL the page does not insist on the Facebook application. */
const stayInPage = `if (location.href.includes('&enable_fb_login=1')) {
  location.replace(location.href.replace('&enable_fb_login=1', ''));
}`;

const parametersOf = (url: string): Record<string, string | undefined> =>
  Object.fromEntries([...url.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]));

/** A part of the sign-in's response; only the page that we asked to be sent back to can bring one. */
function answered(name: 'code' | 'error', url: string, redirect: string): string | undefined {
  try {
    // The response may be wrapped into the URL of a page that warns of foreign links.
    const { u: wrapped } = parametersOf(url);
    const answer = wrapped ? decodeURIComponent(wrapped) : url;
    if (!redirect || !answer.startsWith(redirect)) return undefined;
    return decodeURIComponent(parametersOf(answer)[name] ?? '') || undefined;
  } catch {
    return undefined;
  }
}

export const instagramCode = (url: string, redirect = instagramRedirectUrl) =>
  answered('code', url, redirect);

/** Shows Instagram's own sign-in; `resolve` follows once the account is connected. */
export function signInToInstagram(dispatch: Dispatch<Action>, resolve?: () => void) {
  // The page may report the same URL again.
  let isAnswered = false;
  frontNavigation.push('WebView', {
    webViewUrl:
      `${instagramApi}/oauth/authorize?client_id=${config.instagramClientId}` +
      `&redirect_uri=${instagramRedirectUrl}&scope=user_profile,user_media&response_type=code`,
    injectedJavaScriptBeforeContentLoaded: stayInPage,
    incognito: true,
    onNavigationStateChange({ url }) {
      const authCode = instagramCode(url);
      const isDeclined = !!answered('error', url, instagramRedirectUrl);
      if (!(authCode || isDeclined) || isAnswered) return;
      isAnswered = true;
      frontNavigation.goBack();
      const reject = () => saySignInEnded('failed', dispatch);
      if (authCode) dispatch({ type: types.LOGIN_TO_INSTAGRAM, payload: { authCode, resolve, reject } });
      else saySignInEnded('canceled', dispatch);
    },
  });
}
