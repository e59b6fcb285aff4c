/*
 * Signs a user in to Facebook or Instagram and answers the user's record together with the token.
 * Facebook goes through the platform's login and then the graph API by way of `callApi`; Instagram
 * trades a code for a token and uses `sendRequest` directly. No token is kept here: signing out
 * asks `facebookLogin` for the current one.
 */
import type { FacebookAuth, FacebookUser, InstagramUser } from '@/core/records/photoSourceRecords';
import i18n from '@/i18n/i18n';
import { config } from '@/platform/appConfig';
import { facebookLogin } from '@/platform/facebookLogin';
import { permissions } from '@/platform/permissions';
import { systemAlert } from '@/platform/systemAlert';
import type { CallApi } from './callApi';
import { jsonToURLEncoded } from './formEncoding';
import { CANCELLED } from './googleAuth';
import { path } from './path';
import { sendRequest } from './sendRequest';

const graph = { baseUrl: config.urls.facebookGraphApi };

async function readJson<Result>(url: string, request?: RequestInit): Promise<Result> {
  const response = await sendRequest(url, request);
  // A refusal by status becomes the general message; neither the status nor the body reaches the
  // caller.
  if (!response.ok) throw new Error(i18n.t('common.errorOccured'));
  return response.json();
}

/** An exchange of the service's own adds the client secret itself; only without one must the build carry it. */
function exchangeInstagramCode(code: string) {
  const { instagramClientId, instagramClientSecret, urls } = config;
  // Either way of exchanging will do. With both configured the service's own exchange is used, and
  // the secret stays out of the form.
  const canExchange = !!urls.instagramExchange || !!instagramClientSecret;
  if (!instagramClientId || !canExchange) throw new Error(i18n.t('common.errorOccured'));
  const body = new FormData();
  body.append('client_id', instagramClientId);
  if (!urls.instagramExchange && instagramClientSecret) body.append('client_secret', instagramClientSecret);
  body.append('grant_type', 'authorization_code');
  body.append('redirect_uri', urls.instagramRedirectUrl);
  body.append('code', code);
  const url = urls.instagramExchange || `${urls.instagramApi}/oauth/access_token`;
  return readJson<{ access_token?: string }>(url, { method: 'POST', body });
}

/** The system asks only once; after that the way leads through its settings. */
function refuseWithoutTracking(): never {
  const text = i18n.t('users.facebookNeedsTracking');
  systemAlert.alert(i18n.t('common.facebookPhotos'), text, [
    { text: i18n.t('common.cancel'), style: 'cancel' },
    { text: i18n.t('common.openSettings'), onPress: () => void permissions.openSettings() },
  ]);
  // The alert does not hold anything up: the sign-in fails at once, while the dialog is still
  // open.
  throw new Error(text);
}

export const facebookAuth = {
  async signin(callApi: CallApi): Promise<FacebookAuth> {
    const { isCancelled, mayNotTrack } = await facebookLogin.login([
      'public_profile',
      'email',
      'user_photos',
    ]);
    // Tested before the cancellation, so that a login stopped for want of tracking is explained to
    // the user instead of passing as cancelled. The call never returns.
    if (mayNotTrack) refuseWithoutTracking();
    // A cancelled login resolves rather than rejects; callers have to tell `CANCELLED` from a
    // signed-in user.
    if (isCancelled) return CANCELLED;
    const accessToken = (await facebookLogin.currentAccessToken()) ?? '';
    const userInfo = await callApi<FacebookUser>('GET', path`/me`, {
      ...graph,
      params: { access_token: accessToken, graphApiFields: 'id,name,email,picture.type(large)' },
    });
    return { userInfo, accessToken };
  },

  /** The permissions are withdrawn with the token that the logout is about to drop. */
  async signout(callApi: CallApi): Promise<true> {
    // Must be read before the logout. Without a token the call fails and does not log out.
    const accessToken = await facebookLogin.currentAccessToken();
    if (!accessToken) throw new Error(i18n.t('common.errorOccured'));
    facebookLogin.logout();
    // Runs after the local logout, so a failure here rejects the call although the app is already
    // logged out.
    await callApi('DELETE', path`/me/permissions`, { ...graph, params: { access_token: accessToken } });
    return true;
  },

  forget: async () => facebookLogin.logout(),

  async instaLogin(code = ''): Promise<InstagramUser> {
    const { access_token: token } = await exchangeInstagramCode(code);
    if (!token) throw new Error(i18n.t('common.errorOccured'));
    // The name is `fields`, not `graphApiFields`, so the encoder escapes the commas:
    // `account_type%2Cid%2C…`.
    const query = jsonToURLEncoded({
      access_token: token,
      fields: 'account_type,id,media_count,username',
    });
    const user = await readJson<InstagramUser & { media?: { data?: unknown[] } }>(
      `${config.urls.instagramGraphApi}/me?${query}`,
    );
    // `media` is flattened from a record with `data` to the plain list, empty when the response
    // has none. Standing after the spread, `token` and `media` win over fields of the same name.
    return { ...user, token, media: user.media?.data ?? [] };
  },
};
