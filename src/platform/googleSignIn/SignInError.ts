/** `code` is one of `googleSignInCodes`, or what the service gave. */
export class SignInError extends Error {
  constructor(readonly code: string) {
    super(code);
  }
}
