import type { EmailRequestImage, EmailSender, EmailSenderRequests } from '@/core/records/emailSenderRecords';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type { CallApi } from './callApi';
import { escapeText } from './escapePath';
import { records } from './recordLists';

const SHIELD = '/v3/email-shield';

export const createEmailShieldMember = (callApi: CallApi) => {
  const getSenders = (status: 'allowed' | 'blocked') => (token: string) =>
    callApi<{ data: EmailSender[] }>('GET', `${SHIELD}/senders?status=${status}`, { token }).then(
      ({ data }) => ({ data: records(data, 'senderEmail') }),
    );
  const post = (path: string) => (token: string, email: string) =>
    callApi('POST', `${SHIELD}/${path}`, { token, data: { email } });

  return {
    getRequests: (token: string) =>
      callApi<EmailSenderRequests>('GET', `${SHIELD}/requests`, { token }).then(
        ({ data }): EmailSenderRequests => ({ data: records(data, 'senderEmail', { requestId: [] }) }),
      ),
    getAllowedSenders: getSenders('allowed'),
    getBlockedSenders: getSenders('blocked'),
    blockSender: post('senders/block'),
    eraseSender: post('senders/erase'),
    unblockSender: post('senders/unblock'),
    /** Without both size and offset the service lists everything that the sender e-mailed. */
    getRequestDetailByUser: (token: string, email: string, size?: number, offset?: number) => {
      const page = size === undefined || offset === undefined ? '' : `&size=${size}&offset=${offset}`;
      const path = `${SHIELD}/senders-detail?email=${encodeURIComponent(email)}${page}`;
      return callApi<{ data: PlaylistSlide[] }>('GET', path, { token }).then(response =>
        records(response.data),
      );
    },
    getRequesterImages: async (token: string, requestIds: (number | string)[]) => {
      const responses = await Promise.all(
        requestIds.map(id =>
          callApi<{ data: EmailRequestImage[] }>('GET', `${SHIELD}/requests-detail?id=${escapeText(id)}`, {
            token,
          }),
        ),
      );
      return responses.flatMap(response => records(response.data));
    },
    acceptSenderRequest: post('requests/accept'),
    blockSenderRequest: post('requests/block'),
    rejectSenderRequest: post('requests/reject'),
  };
};
