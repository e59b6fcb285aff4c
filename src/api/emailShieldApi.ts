/*
 * Reads and changes which senders may e-mail photos to the user. Reads go out as GET and pass
 * their lists through `records`; decisions are POSTs that name the sender by e-mail address, even
 * where a pending request is answered. Failures of `callApi` reach the caller unchanged.
 */
import type { EmailRequestImage, EmailSender, EmailSenderRequests } from '@/core/records/emailSenderRecords';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type { CallApi } from './callApi';
import { encoded, type Path, path } from './path';
import { records } from './recordLists';

const SHIELD = path`/v3/email-shield`;

export const createEmailShieldMember = (callApi: CallApi) => {
  const getSenders = (status: 'allowed' | 'blocked') => (token: string) =>
    callApi<{ data: EmailSender[] }>('GET', path`${SHIELD}/senders?status=${status}`, { token }).then(
      ({ data }) => ({ data: records(data, 'senderEmail') }),
    );
  // `senders/block` becomes a POST to `/v3/email-shield/senders/block` with `{ email }` as its
  // body. `change` has to be a `Path`, because its slash belongs to the address.
  const post = (change: Path) => (token: string, email: string) =>
    callApi('POST', path`${SHIELD}/${change}`, { token, data: { email } });

  return {
    getRequests: (token: string) =>
      callApi<EmailSenderRequests>('GET', path`${SHIELD}/requests`, { token }).then(
        ({ data }): EmailSenderRequests => ({ data: records(data, 'senderEmail', { requestId: [] }) }),
      ),
    getAllowedSenders: getSenders('allowed'),
    getBlockedSenders: getSenders('blocked'),
    blockSender: post(path`senders/block`),
    eraseSender: post(path`senders/erase`),
    unblockSender: post(path`senders/unblock`),
    /** Without both size and offset the service lists everything that the sender e-mailed. */
    getRequestDetailByUser: (token: string, email: string, size?: number, offset?: number) => {
      // Compared with undefined rather than tested for truth, so that offset 0 still asks for the
      // first page: size 20 and offset 0 give `&size=20&offset=0`.
      const page = size === undefined || offset === undefined ? '' : path`&size=${size}&offset=${offset}`;
      const details = path`${SHIELD}/senders-detail?email=${encoded(email)}${page}`;
      return callApi<{ data: PlaylistSlide[] }>('GET', details, { token }).then(response =>
        records(response.data),
      );
    },
    // Sends one request an id, all at once; an empty list sends none and answers an empty list. A
    // single failure rejects the whole call.
    getRequesterImages: async (token: string, requestIds: (number | string)[]) => {
      const responses = await Promise.all(
        requestIds.map(id =>
          callApi<{ data: EmailRequestImage[] }>('GET', path`${SHIELD}/requests-detail?id=${id}`, {
            token,
          }),
        ),
      );
      // `Promise.all` keeps the order of the ids, so the images of the first id come first
      // whichever response arrives first.
      return responses.flatMap(response => records(response.data));
    },
    acceptSenderRequest: post(path`requests/accept`),
    blockSenderRequest: post(path`requests/block`),
    rejectSenderRequest: post(path`requests/reject`),
  };
};
