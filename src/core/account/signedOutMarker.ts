/** Stands in the place of the stored session token after a sign-out; no issued token can equal it. */
export const SIGNED_OUT_MARKER = 'signed-out';
