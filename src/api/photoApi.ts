import type { CallApi } from './callApi';
import { escapeText } from './escapePath';
import { wrapped } from './failures';

export const createPhotoMember = (callApi: CallApi) => {
  /** The key arrives percent-encoded, so that one with "/" travels as one segment. */
  const getSignedURL = (token: string, bucket: string, key: string) =>
    callApi<{ signedUrl: string }>('GET', `/v1/signed-url/${escapeText(bucket)}/${key}`, { token }).then(
      response => response.signedUrl,
      wrapped,
    );
  return {
    getSignedURL,
    getSignedURLs: (token: string, bucket: string, keys: string[]) =>
      Promise.all(keys.map(key => getSignedURL(token, bucket, key))),
  };
};
