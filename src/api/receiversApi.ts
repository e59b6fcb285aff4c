/*
 * Covers the service's side of an upload: a token for the chosen destinations, photos handed over
 * by their URLs, and the message that the upload is complete.
 */
import type { ProcessingTracker, ReceiversToken, UploadDestinations } from '@/core/records/uploadRecords';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';

export interface UploadByUrlRequest {
  uploadToken: string;
  photos: { fileCaption: string; fileName: string; imageUrl: string }[];
}

export interface UploadByUrlResponse {
  success?: boolean;
  photos?: unknown[];
}

/**
 * Both fields may be absent, and nothing checks them. An answer without a token therefore resolves
 * with `receiversToken` undefined instead of failing.
 */
interface RawReceivers {
  token?: string;
  trackerIds?: ProcessingTracker[];
}

const parseReceiversToken = ({ token, trackerIds }: RawReceivers): ReceiversToken => ({
  receiversToken: token,
  trackerIds,
});

export const createReceiversMember = (callApi: CallApi) => ({
  getReceiversToken: (token: string, receivers: UploadDestinations) =>
    callApi<RawReceivers>('POST', path`/v2/photos/receivers`, { token, data: receivers }).then(
      parseReceiversToken,
      wrapped,
    ),
  upload: (token: string, request: UploadByUrlRequest) =>
    callApi<UploadByUrlResponse>('POST', path`/v3/photos/upload-by-url`, { token, data: request }).catch(
      wrapped,
    ),
  // Has no `wrapped`, unlike the two above, so a failure arrives just as `callApi` rejected with
  // it.
  complete: (token: string) => callApi('POST', path`/v3/photos/upload-completed`, { token }),
});
