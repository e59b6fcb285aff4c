import { decodeText } from '@/core/decodeText';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { encoded, path } from './path';

export const createPhotoMember = (callApi: CallApi) => {
  /** The key arrives percent-encoded, so that one with "/" travels as one segment. */
  const getSignedURL = (token: string, bucket: string, key: string) =>
    callApi<{ signedUrl: string }>('GET', path`/v1/signed-url/${bucket}/${encoded(decodeText(key))}`, {
      token,
    }).then(response => response.signedUrl, wrapped);
  return {
    getSignedURL,
    getSignedURLs: (token: string, bucket: string, keys: string[]) =>
      Promise.all(keys.map(key => getSignedURL(token, bucket, key))),
  };
};
