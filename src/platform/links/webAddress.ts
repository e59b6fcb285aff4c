export const isWebAddress = (url: string) => /^https?:\/\/[^/]/i.test(url);

/** Rejects what is no web page, so that a URL from outside cannot start another application. */
export async function requireWebAddress(url: string): Promise<void> {
  if (!isWebAddress(url)) throw new Error('Only web pages can be opened here');
}
