import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';
import { SignInError } from './SignInError';
import { type GoogleSignIn, googleSignInCodes } from './types';

function translated(error: unknown): unknown {
  if (!isErrorWithCode(error)) return error;
  if (error.code === statusCodes.SIGN_IN_REQUIRED) return new SignInError(googleSignInCodes.signInRequired);
  if (error.code === statusCodes.SIGN_IN_CANCELLED) return new SignInError(googleSignInCodes.cancelled);
  return error;
}

async function withOwnCodes<Result>(call: Promise<Result>): Promise<Result> {
  try {
    return await call;
  } catch (error) {
    throw translated(error);
  }
}

export const googleSignIn: GoogleSignIn = {
  configure: ({ forceConsentPrompt, ...options }) =>
    GoogleSignin.configure({ ...options, forceCodeForRefreshToken: forceConsentPrompt }),

  async signInSilently() {
    const response = await withOwnCodes(GoogleSignin.signInSilently());
    if (response.type !== 'success') throw new SignInError(googleSignInCodes.signInRequired);
    return response.data;
  },

  async signIn() {
    const response = await withOwnCodes(GoogleSignin.signIn());
    if (response.type !== 'success') throw new SignInError(googleSignInCodes.cancelled);
    return response.data;
  },

  getTokens: () => withOwnCodes(GoogleSignin.getTokens()),
  signOut: async () => {
    await GoogleSignin.signOut();
  },
  revokeAccess: async () => {
    await GoogleSignin.revokeAccess();
  },
};
