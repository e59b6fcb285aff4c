/*
 * Reads the notification feed, marks its entries as seen and fetches the photos of a playlist.
 * Both ways of reading the feed end in readPage, which turns a failure reported in the body into a
 * rejection and passes the entries through records. Nothing is kept between calls, so the caller
 * brings the token and, for a later page, the last key.
 */
import type { ActivityFeedPage, ActivityFeedPhotos } from '@/core/records/activityRecords';
import type { CallApi } from './callApi';
import { requireRecord } from './failures';
import { type Path, path } from './path';
import { records } from './recordLists';

const FEED = path`/v3/notification-feed`;

/** The feed reports some failures inside a response that otherwise looks like a success. */
function readPage(response: ActivityFeedPage & { code?: number }): ActivityFeedPage {
  // Rejects the caller's promise with the whole response, not with an Error.
  if (response.code === 500) throw response;
  return {
    ...response,
    data: response.data && records(response.data, 'notificationId', { type: '', timestamp: 0 }),
  };
}

function pageQuery(lastKey?: string, limit?: number) {
  // The key wins over a limit: 'k' with 20 gives ?lastKey=k.
  if (lastKey) return path`?lastKey=${lastKey}`;
  return limit ? path`?limit=${limit}` : '';
}

export const createActivityFeedMember = (callApi: CallApi) => ({
  /** Later pages are asked for by their key alone; they have the service's own length. */
  getActivityFeed: (token: string, lastKey?: string, limit?: number) =>
    callApi<ActivityFeedPage>('GET', path`${FEED}${pageQuery(lastKey, limit)}`, { token }).then(readPage),
  getOneActivityFeed: (token: string, id = '') =>
    callApi<ActivityFeedPage>('GET', path`${FEED}?id=${id}`, { token }).then(readPage),
  setActivityFeedSeen: (token: string, notificationIds: string[]) =>
    callApi('POST', path`${FEED}/seen`, { token, data: { notificationIds } }),
  getActivityFeedPhotos: (token: string, playlistId: number, photoQuery: Path) =>
    callApi<ActivityFeedPhotos>('GET', path`/v1/playlists/${playlistId}?${photoQuery}`, {
      token,
    }).then(requireRecord),
});
