import { desk } from '@/platform/desk';
import { keyValueStore } from '@/platform/keyValueStore';
import { SignInError } from './SignInError';
import { type GoogleSignIn, googleSignInCodes } from './types';

const CONNECTED = 'googleAccount';

const sampleAccount = {
  email: 'holiday.photos@lumora.example',
  accessToken: 'local-google-token',
  serverAuthCode: 'local-google-code',
};

async function account() {
  const google = await desk.read('google', sampleAccount);
  if (!google) throw new SignInError(googleSignInCodes.cancelled);
  const { email, name = email, serverAuthCode } = google;
  return { user: { email, name }, serverAuthCode };
}

async function forget() {
  await keyValueStore.removeItem(CONNECTED);
}

/** Signs in to a sample account or the one that the desk offers; the desk can also play a user who cancels. */
export const googleSignIn: GoogleSignIn = {
  configure: () => undefined,

  async signInSilently() {
    if (!(await keyValueStore.getItem(CONNECTED))) throw new SignInError(googleSignInCodes.signInRequired);
    return account();
  },

  async signIn() {
    const signedIn = await account();
    await keyValueStore.setItem(CONNECTED, signedIn.user.email);
    return signedIn;
  },

  async getTokens() {
    const google = await desk.read('google', sampleAccount);
    if (!google) throw new SignInError(googleSignInCodes.signInRequired);
    return { accessToken: google.accessToken };
  },

  signOut: forget,
  revokeAccess: forget,
};
