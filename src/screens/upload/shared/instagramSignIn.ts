import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { frontNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';

const { instagramApi, instagramRedirectUrl } = config.urls;

/** Without this part of its address the page does not insist on the Facebook application. */
const stayInPage = `if (location.href.includes('&enable_fb_login=1')) {
  location.replace(location.href.replace('&enable_fb_login=1', ''));
}`;

const parametersOf = (address: string): Record<string, string | undefined> =>
  Object.fromEntries([...address.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]));

/** The code of a finished sign-in; only the page that we asked to be sent back to can bring one. */
export function instagramCode(address: string, redirect = instagramRedirectUrl): string | undefined {
  try {
    // The answer may be wrapped into the address of a page that warns of foreign links.
    const { u: wrapped } = parametersOf(address);
    const answer = wrapped ? decodeURIComponent(wrapped) : address;
    if (!redirect || !answer.startsWith(redirect)) return undefined;
    return decodeURIComponent(parametersOf(answer).code ?? '') || undefined;
  } catch {
    return undefined;
  }
}

/** Shows Instagram's own sign-in; `resolve` follows once the account is connected. */
export function signInToInstagram(dispatch: Dispatch<Action>, resolve?: () => void) {
  // The page may report the same address again.
  let isAnswered = false;
  frontNavigation.push('WebView', {
    webViewUrl:
      `${instagramApi}/oauth/authorize?client_id=${config.instagramClientId}` +
      `&redirect_uri=${instagramRedirectUrl}&scope=user_profile,user_media&response_type=code`,
    injectedJavaScriptBeforeContentLoaded: stayInPage,
    incognito: true,
    onNavigationStateChange({ url }) {
      const authCode = instagramCode(url);
      if (!authCode || isAnswered) return;
      isAnswered = true;
      frontNavigation.goBack();
      dispatch({ type: types.LOGIN_TO_INSTAGRAM, payload: { authCode, resolve } });
    },
  });
}
