import type { GoogleAuth } from '@/core/records/photoSourceRecords';
import { config } from '@/platform/appConfig';
import { googleSignIn } from '@/platform/googleSignIn';
import { googleSignInCodes } from '@/platform/googleSignIn/types';

const codeOf = (failure: unknown) => (failure as { code?: unknown } | null | undefined)?.code;

/** The outcome of a sign-in that the user left; it is a result, not a failure. */
export const CANCELLED = { error: 'canceled' } as const;

async function connect(signIn: () => ReturnType<typeof googleSignIn.signIn>): Promise<GoogleAuth> {
  const { user, ...account } = await signIn();
  return { ...account, ...user, ...(await googleSignIn.getTokens()) };
}

const init = (forceConsentPrompt: boolean) =>
  googleSignIn.configure({ ...config.google, scopes: [...config.google.scopes], forceConsentPrompt });

/** Read-only access to the user's Google Photos; `init` comes before every sign-in and sign-out. */
export const googleAuth = {
  init,

  async signin(): Promise<GoogleAuth> {
    try {
      return await connect(googleSignIn.signInSilently);
    } catch (failure) {
      if (codeOf(failure) !== googleSignInCodes.signInRequired) throw failure;
    }
    try {
      return await connect(googleSignIn.signIn);
    } catch (failure) {
      if (codeOf(failure) === googleSignInCodes.cancelled) return CANCELLED;
      throw failure;
    }
  },

  async signout(): Promise<true> {
    try {
      await googleSignIn.signOut();
      await googleSignIn.revokeAccess();
    } catch (failure) {
      // Google answers 400 when there is no access left to revoke.
      if (codeOf(failure) !== 400) throw failure;
    }
    return true;
  },

  /** Leaves the account on this phone only: the service goes on reading the photos it may read. */
  async forget() {
    init(false);
    await googleSignIn.signOut();
  },
};
