import { desk } from '@/platform/desk';
import { keyValueStore } from '@/platform/keyValueStore';
import { SignInError } from './SignInError';
import { type GoogleSignIn, googleSignInCodes } from './types';

const CONNECTED = 'googleAccount';

async function account() {
  const google = await desk.read('google', null);
  if (!google) throw new SignInError(googleSignInCodes.cancelled);
  const { email, name = email, serverAuthCode } = google;
  return { user: { email, name }, serverAuthCode };
}

async function forget() {
  await keyValueStore.removeItem(CONNECTED);
}

/** Signs in to the account that the desk offers; without one it is as if the user had cancelled. */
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
    const google = await desk.read('google', null);
    if (!google) throw new SignInError(googleSignInCodes.signInRequired);
    return { accessToken: google.accessToken };
  },

  signOut: forget,
  revokeAccess: forget,
};
