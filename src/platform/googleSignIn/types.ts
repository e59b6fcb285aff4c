export interface GoogleSignInOptions {
  iosClientId?: string;
  webClientId?: string;
  scopes: string[];
  forceConsentPrompt: boolean;
  offlineAccess: boolean;
}

export interface GoogleAccount {
  user: { email: string; id?: string; name?: string | null; photo?: string | null };
  serverAuthCode: string | null;
  scopes?: string[];
}

/** `code` of a rejection. */
export const googleSignInCodes = { signInRequired: 'sign-in required', cancelled: 'cancelled' } as const;

export interface GoogleSignIn {
  configure(options: GoogleSignInOptions): void;
  /** Shows nothing; rejects with "sign-in required" when the user has to choose an account. */
  signInSilently(): Promise<GoogleAccount>;
  /** Rejects with "cancelled" when the user leaves. */
  signIn(): Promise<GoogleAccount>;
  getTokens(): Promise<{ accessToken: string; idToken?: string }>;
  signOut(): Promise<void>;
  revokeAccess(): Promise<void>;
}
