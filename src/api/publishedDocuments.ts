import { config } from '@/platform/appConfig';
import type { CallApi } from './callApi';
import { requireRecord } from './failures';
import { path } from './path';

/** The documents steer the application without a release, so no cache may answer with an older copy. */
export const readDocument = <Document>(callApi: CallApi, file: string) =>
  callApi<Document>('GET', path`/mobile-messages/${file}.json?d=${Date.now()}`, {
    baseUrl: config.systemMessages.baseUrl,
  }).then(requireRecord);
