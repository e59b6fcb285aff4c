import type { CallApi } from './callApi';
import { path } from './path';

export const createNotificationMember = (callApi: CallApi) => ({
  /** Sets the user's count of unread notifications back. */
  reset: (token: string, username: string) =>
    callApi('DELETE', path`/v1/notification`, { token, data: { username } }),
});
