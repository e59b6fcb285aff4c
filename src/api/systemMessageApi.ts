/*
 * Reads the messages published for the application as documents, without a token.
 */
import type { GeneralMessages, ServiceMessage } from '@/core/records/notificationRecords';
import type { CallApi } from './callApi';
import { readDocument } from './publishedDocuments';

export const createSystemMessageMember = (callApi: CallApi) => ({
  getSystemMessage: () => readDocument<ServiceMessage>(callApi, 'mobile_service_msgs'),
  // English has the file name without a suffix; other languages add their code, so `de` reads
  // `mobile_general_msgs_de`.
  getSystemCutoffMessage: (languageCode: string) =>
    readDocument<GeneralMessages>(
      callApi,
      languageCode === 'en' ? 'mobile_general_msgs' : `mobile_general_msgs_${languageCode}`,
    ),
});
