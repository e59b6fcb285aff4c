const signature =
  /([?&])(?:expires|signature|policy|key-pair-id|awsaccesskeyid|token|x-amz-[a-z0-9-]+)=[^&"]*/gi;

const withoutSignature = (text: string) => text.replace(signature, '$1');

/** What a picture is known by: every response of the service signs its URL anew, the file stays the same. */
export const pictureCacheKey = (url: string): string => withoutSignature(url).replace(/[?&]+$/, '');

/** When the first URL in a text stops working. An unsigned one lasts for good; a signature that does not say, not at all. */
function endOfLife(text: string): number {
  const seconds = /[?&]expires=(\d+)/i.exec(text)?.[1];
  if (seconds) return Number(seconds) * 1000;
  const lasting = /[?&]x-amz-expires=(\d+)/i.exec(text)?.[1];
  const signed = /[?&]x-amz-date=(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)Z/i.exec(text);
  if (!lasting || !signed) return text === withoutSignature(text) ? Number.POSITIVE_INFINITY : 0;
  const [year = 0, month = 0, ...rest] = signed.slice(1).map(Number);
  return Date.UTC(year, month - 1, ...rest) + Number(lasting) * 1000;
}

/** Whether a held URL has at least half of the life of one that has just come. */
export function isLasting(held = '', fetched = ''): boolean {
  const end = endOfLife(held);
  return end === Number.POSITIVE_INFINITY || end - Date.now() >= (endOfLife(fetched) - Date.now()) / 2;
}

/** Whether two texts name the same files and the held one will do for a while yet; lists of URLs may be texts, too. */
export const isSameFile = (held: string, fetched: string): boolean =>
  held === fetched ||
  (fetched.includes('://') &&
    withoutSignature(held) === withoutSignature(fetched) &&
    isLasting(held, fetched));
