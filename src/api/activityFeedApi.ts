import type { ActivityFeedPage, ActivityFeedPhotos } from '@/core/records/activityRecords';
import type { CallApi } from './callApi';
import { escapeText } from './escapePath';
import { requireRecord } from './failures';
import { records } from './recordLists';

const FEED = '/v3/notification-feed';

/** The feed reports some failures inside a response that otherwise looks like a success. */
function readPage(response: ActivityFeedPage & { code?: number }): ActivityFeedPage {
  if (response.code === 500) throw response;
  return {
    ...response,
    data: response.data && records(response.data, 'notificationId', { type: '', timestamp: 0 }),
  };
}

function pageQuery(lastKey?: string, limit?: number) {
  if (lastKey) return `?lastKey=${escapeText(lastKey)}`;
  return limit ? `?limit=${limit}` : '';
}

export const createActivityFeedMember = (callApi: CallApi) => ({
  /** Later pages are asked for by their key alone; they have the service's own length. */
  getActivityFeed: (token: string, lastKey?: string, limit?: number) =>
    callApi<ActivityFeedPage>('GET', FEED + pageQuery(lastKey, limit), { token }).then(readPage),
  getOneActivityFeed: (token: string, id = '') =>
    callApi<ActivityFeedPage>('GET', `${FEED}?id=${escapeText(id)}`, { token }).then(readPage),
  setActivityFeedSeen: (token: string, notificationIds: string[]) =>
    callApi('POST', `${FEED}/seen`, { token, data: { notificationIds } }),
  getActivityFeedPhotos: (token: string, playlistId: number, photoQuery: string) =>
    callApi<ActivityFeedPhotos>('GET', `/v1/playlists/${escapeText(playlistId)}?${photoQuery}`, {
      token,
    }).then(requireRecord),
});
