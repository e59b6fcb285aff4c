import type { CallApi } from './callApi';

export const createNotificationMember = (callApi: CallApi) => ({
  /** Sets the user's count of unread notifications back. */
  reset: (token: string, username: string) =>
    callApi('DELETE', '/v1/notification', { token, data: { username } }),
});
