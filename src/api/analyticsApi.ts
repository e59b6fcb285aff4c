import type { UsageEvent } from '@/core/records/notificationRecords';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';

export const createAnalyticsMember = (callApi: CallApi) => ({
  logAnalytics: (token: string, data: UsageEvent) =>
    callApi('POST', path`/v3/users/activities`, { token, data }).catch(wrapped),
});
