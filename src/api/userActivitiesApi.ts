import type { UserActivity } from '@/core/records/activityRecords';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { parseActivity } from './friendActivitiesApi';
import { path } from './path';
import { records } from './recordLists';

export const createUserActivitiesMember = (callApi: CallApi) => ({
  getUserActivities: (token: string): Promise<{ activities: UserActivity[] }> =>
    callApi<{ items: UserActivity[] }>('GET', path`/v1/users/activities`, { token }).then(
      response => ({
        activities: records(response.items).map(entry => ({
          ...parseActivity(entry),
          message: entry.message,
        })),
      }),
      wrapped,
    ),
});
