import type { GoogleSignIn } from './types';

export const googleSignIn = {} as GoogleSignIn;
