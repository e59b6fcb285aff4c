import { SIGNED_OUT_MARKER } from '@/core/account/signedOutMarker';
import { config } from '@/platform/appConfig';
import { appGroupPrefs } from '@/platform/appGroupPrefs';
import { isIOS } from '@/platform/os';
import { secureStore } from '@/platform/secureStore';
import { uploadEngine } from '@/platform/uploadEngine';

const USER = 'accesstoken';

async function store(token: string) {
  await secureStore.setGeneric(USER, token);
  if (isIOS) await uploadEngine.createSession(token);
  uploadEngine.cancelUpload();
}

/** Puts the token where the share extension and the upload engine find it; the caller does not wait for that. */
export function storeAccessToken(token: string) {
  if (isIOS) {
    appGroupPrefs.set('apiurl', config.urls.mobileApi);
    appGroupPrefs.set('bucketprefix', config.bucketPrefix);
    appGroupPrefs.set('filesizelimit', String(config.fileSizeLimit));
  }
  // Without the stored copy only the share extension is signed out; the next renewal writes it again.
  store(token).catch(() => undefined);
}

async function replaceByMarker(token: string | undefined) {
  // The response to a sign-out may come when the next user's token is already in place.
  if ((await secureStore.getGeneric())?.password !== token) return;
  await secureStore.resetGeneric();
  await secureStore.setGeneric(USER, SIGNED_OUT_MARKER);
}

export const markSignedOut = (token: string | undefined) => {
  replaceByMarker(token).catch(() => undefined);
};

export function clearAccessToken() {
  secureStore.resetGeneric().catch(() => undefined);
  uploadEngine.closeSession(USER).catch(() => undefined);
}

/** What the share extension reads before it uploads; on Android it looks into the secure store. */
export function shareFlag(name: 'termsofservice' | 'isfullstorage', value: string, iosValue = value) {
  if (isIOS) appGroupPrefs.set(name, iosValue);
  else secureStore.setInternet(name, config.appGroupID, value).catch(() => undefined);
}

export const shareArchivedFlag = (isArchived: boolean) => {
  if (isIOS) appGroupPrefs.set('isAccountArchived', isArchived);
};

export function clearShareFlags() {
  if (!isIOS) return;
  for (const name of ['termsofservice', 'isfullstorage', 'isAccountArchived']) appGroupPrefs.set(name, '');
}
