export const isWebUrl = (url: string) => /^https?:\/\/[^/]/i.test(url);

/** Rejects what is no web page, so that a URL from outside cannot start another application. */
export async function requireWebUrl(url: string): Promise<void> {
  if (!isWebUrl(url)) throw new Error('Only web pages can be opened here');
}
