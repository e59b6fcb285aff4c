import { SIGNED_OUT_MARKER } from '@/core/account/signedOutMarker';
import { patiently } from '@/core/patiently';
import { config } from '@/platform/appConfig';
import { appGroupPrefs } from '@/platform/appGroupPrefs';
import { isIOS } from '@/platform/os';
import { secureStore } from '@/platform/secureStore';
import { uploadEngine } from '@/platform/uploadEngine';

const USER = 'accesstoken';

/** Without the stored copy the next start would sign its person out. */
const PAUSES_MS = [1000, 10_000, 60_000];
let latest: string | undefined;

async function write(token: string) {
  // Another session, or the end of this one, may have come meanwhile.
  if (latest !== token) throw new Error('The session has changed');
  await secureStore.setGeneric(USER, token);
}

async function store(token: string) {
  latest = token;
  // Not once the token is written: by then the user may be sending photos.
  uploadEngine.cancelUpload();
  const isWritten = await write(token).then(
    () => true,
    () => false,
  );
  // They may also be somebody else's by then.
  if (isIOS && latest === token) await uploadEngine.createSession(token);
  if (!isWritten) await patiently(() => write(token), PAUSES_MS);
}

/** Puts the token where the share extension and the upload engine find it; the caller does not wait for that. */
export function storeAccessToken(token: string) {
  if (isIOS) {
    appGroupPrefs.set('apiurl', config.urls.mobileApi);
    appGroupPrefs.set('bucketprefix', config.bucketPrefix);
    appGroupPrefs.set('filesizelimit', String(config.fileSizeLimit));
  }
  store(token).catch(() => undefined);
}

/** Asked for together, so that no token written meanwhile comes between them. */
const leaveMarker = () =>
  Promise.all([secureStore.resetGeneric(), secureStore.setGeneric(USER, SIGNED_OUT_MARKER)]);

async function replaceByMarker(token: string | undefined) {
  const stored = await secureStore.getGeneric();
  // The response to a sign-out may come when the next user's token is already in place, or on its way there.
  if (latest === undefined && stored?.password === token) await leaveMarker();
}

export const markSignedOut = (token: string | undefined) => {
  if (latest === token) latest = undefined;
  replaceByMarker(token).catch(() => undefined);
};

export function clearAccessToken() {
  latest = undefined;
  // With nothing there, a token that an earlier version has saved with the state would count.
  leaveMarker().catch(() => undefined);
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
