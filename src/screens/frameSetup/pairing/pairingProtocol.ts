const statuses = ['started', 'success', 'failed'] as const;

export const withLanguage = (url: string, languageCode: string) => `${url}#&lang=${languageCode}`;

/**
 * Some web views lose the second "#" of a URL, so the page is sent there once more from inside. The script
 * runs on every page that the view opens, and the URL holds the session token: it acts on the pairing page only.
 */
export function urlScript(url: string): string {
  const [page] = url.split('#');
  return `if (location.href.split('#')[0] === ${JSON.stringify(page)}) location.href = ${JSON.stringify(url)}; true;`;
}

/** What a message of the page says about the pairing, if anything. */
export function pairingStatusOf(text: string) {
  try {
    const { prefix, payload } = JSON.parse(text);
    return prefix === 'FRAME_PAIRING' ? statuses.find(status => status === payload.status) : undefined;
  } catch {
    return undefined;
  }
}

export type PairingEnd = { isPaired: true; serial: string } | { isPaired: false };

/** The page ends by going to one of two URLs. */
export function pairingEndOf(url: string, base: string): PairingEnd | undefined {
  const closePage = `${base}/app/v2/mobile/close.html#`;
  const success = `${closePage}success||`;
  try {
    const decoded = decodeURI(url);
    if (decoded.startsWith(success)) return { isPaired: true, serial: decoded.slice(success.length) };
    // The page sends the apostrophe.
    return decoded.startsWith(`${closePage}unauthorized'`) ? { isPaired: false } : undefined;
  } catch {
    return undefined;
  }
}
