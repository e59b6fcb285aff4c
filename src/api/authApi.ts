import { isArchived } from '@/core/account/archivedAccount';
import type { ErrorPayload } from '@/core/action';
import type {
  AppConfiguration,
  ArchiveStatus,
  GoogleLink,
  LoginRequest,
  SignUpRequest,
} from '@/core/records/accountRecords';
import { config } from '@/platform/appConfig';
import {
  clearAccessToken,
  clearShareFlags,
  markSignedOut,
  shareArchivedFlag,
  shareFlag,
  storeAccessToken,
} from './accessToken';
import type { CallApi } from './callApi';
import { facebookAuth } from './facebookAuth';
import { messageOf, requireRecord, wrapped, wrappedInner } from './failures';
import { type Fields, readFields } from './fieldsOf';
import { googleAuth } from './googleAuth';
import { identityOf } from './loginIdentity';
import { type Path, path } from './path';
import { sendRequest } from './sendRequest';

const applicationFields: Fields<AppConfiguration> = {
  user_accepted_tnc: 'boolean',
  latest_tnc_version: 'any',
  max_slides_on_slideshow: 'number',
  notificationDialog: 'boolean',
};

export interface TokenToRevoke {
  token?: string;
  identifier?: string;
  deviceId?: string;
}

/** User names travel as the frame's e-mail address. */
function frameAddress(username: string) {
  const suffix = `@${config.frameMailDomain}`;
  return username.endsWith(suffix) ? username : username + suffix;
}

export function createAuthMember(callApi: CallApi) {
  const readArchiveStatus = async (token: string) => {
    const response = requireRecord(await callApi<ArchiveStatus>('GET', path`/v3/archive`, { token }));
    shareArchivedFlag(isArchived(response.status));
    return response;
  };

  const revoke = ({ token, identifier, deviceId }: TokenToRevoke) =>
    callApi('POST', path`/v1/auth/signout`, {
      token,
      data: { tokenIdentifier: identifier, ...(deviceId && { deviceId }) },
    });

  const isTaken = (question: Path, value: string) =>
    callApi<{ response: boolean }>('GET', question, { params: { value } }).then(
      response => response.response,
      wrapped,
    );

  return {
    login: async (request: LoginRequest) => {
      const { username, password, deviceId, notificationKey, platform, model, version, env } = request;
      const response = await callApi<{ token: string }>('POST', path`/v1/auth/signin`, {
        data: { username, password, deviceId, notificationKey, platform, model, version, env },
      });
      return identityOf(response.token);
    },

    logout: async (session: TokenToRevoke) => {
      clearShareFlags();
      await revoke(session).catch(wrappedInner);
      markSignedOut(session.token);
    },
    /** Ends a replaced token at the service and leaves everything on the device to its successor. */
    revokeToken: (session: TokenToRevoke) => revoke(session).catch(wrappedInner),

    unarchiveAccount: (token: string) =>
      callApi('POST', path`/v3/archive`, { token, data: { action: 'unarchive' } }).catch(wrappedInner),
    getAccountArchiveStatus: readArchiveStatus,
    /** Never fails: a sign-in goes on without the status. */
    getAccountArchiveStatusLogin: (token: string): Promise<ArchiveStatus & Partial<ErrorPayload>> =>
      readArchiveStatus(token).catch(error => ({ error, errorMessage: messageOf(error) })),

    getConfig: (token: string) =>
      callApi<AppConfiguration>('POST', path`/d/v2/app/config/`, { token })
        .then(response => readFields(response, applicationFields))
        .catch(wrappedInner),
    acceptTnC: async (token: string, version?: string | number) => {
      const response = await callApi('POST', path`/d/tnc/accept/`, { token, data: { version } }).catch(
        wrapped,
      );
      shareFlag('termsofservice', 'true', '1');
      return response;
    },

    retrievePassword: (email: string) =>
      callApi('POST', path`/v1/auth/forgot-password`, { data: { email } }).catch(wrapped),
    checkToken: (token: string) =>
      callApi('GET', path`/v1/auth/status`, { token })
        .then(() => identityOf(token))
        .catch(wrapped),
    renewToken: (token: string) =>
      callApi<{ token: string }>('GET', path`/v1/auth/renew-token`, { token, isOnce: true })
        .then(response => identityOf(response.token))
        .catch(wrapped),
    checkEmailIsUsed: (email: string) => isTaken(path`/v1/auth/email-taken`, email),
    checkUsernameIsUsed: (username: string) => isTaken(path`/v1/auth/username-taken`, frameAddress(username)),
    signUp: (request: SignUpRequest & { locale: string; createDefaultPlaylist: boolean }) => {
      const { username, password, firstName, lastName, country, email, locale, createDefaultPlaylist } =
        request;
      return callApi('POST', path`/v1/auth/register-user`, {
        data: {
          username: frameAddress(username),
          password,
          firstName,
          lastName,
          country,
          email,
          locale,
          createDefaultPlaylist,
        },
      }).catch(wrapped);
    },

    storeAccessToken,
    clearAccessToken,
    /** Whoever signs in next must not be connected to the photos of this person. */
    forgetPhotoAccounts: async () => {
      await Promise.allSettled([googleAuth.forget(), facebookAuth.forget()]);
    },

    getGoogleToken: (token: string) =>
      callApi<GoogleLink>('GET', path`/d/google-photos/account/`, { token })
        .then(requireRecord)
        .catch(wrapped),
    updateServerGoogleToken: (token: string, account: string | undefined, authCode: string) =>
      callApi('POST', path`/d/google-photos/account/`, {
        token,
        data: { account, authCode },
        headers: { 'content-type': 'application/json' },
      }).catch(wrapped),
    initGoogleAuth: (forceConsentPrompt = false) => googleAuth.init(forceConsentPrompt),
    loginToGoogle: () => googleAuth.signin().catch(wrapped),
    logoutFromGoogle: (token: string) =>
      callApi('POST', path`/d/google-photos/account/revoke/`, { token })
        .then(googleAuth.signout)
        .catch(wrapped),
    logoutOnlyFromGoogle: () => googleAuth.signout().catch(wrapped),
    checkGoogleAccessToken: async (accessToken?: string) => {
      if (!accessToken) return false;
      const response = await sendRequest(`${config.urls.googleTokenInfo}?access_token=${accessToken}`).catch(
        wrapped,
      );
      return response.ok;
    },

    loginToFacebook: () => facebookAuth.signin(callApi).catch(wrapped),
    logoutFromFacebook: () => facebookAuth.signout(callApi).catch(wrapped),
    loginToInstagram: (code?: string) => facebookAuth.instaLogin(code).catch(wrapped),
    /** Instagram has nothing to revoke. */
    logoutFromInstagram: () => Promise.resolve(null),
  };
}
