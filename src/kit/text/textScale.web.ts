/** The largest setting of an Android phone. */
const LARGE = 1.3;

export const textScale: number =
  new URLSearchParams(globalThis.location?.search).get('text') === 'large' ? LARGE : 1;
