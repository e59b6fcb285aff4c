/*
 * Fetches a signed URL for a key in a bucket and hands it to the caller; the success action
 * carries no URL, and the error goes into the error action only.
 */
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { latest } from '../binding';
import { requestHandler } from '../requestHandler';

const getSignedURL = requestHandler('GET_SIGNED_URL', {
  send: (token, { bucket, s3Key }) => Lumora.photo.getSignedURL(token, bucket, s3Key),
  succeeded: () => ({ type: types.GET_SIGNED_URL_SUCCESS, payload: {} }),
  resolve: url => url,
  failed: error => ({ type: types.GET_SIGNED_URL_ERROR, payload: { error } }),
  reject: () => undefined,
});

export const signedUrlBindings = [latest('GET_SIGNED_URL', getSignedURL)];
