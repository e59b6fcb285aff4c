import type { MinimumVersions } from '@/core/records/accountRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { path } from './path';

export const createAppMember = (callApi: CallApi) => ({
  getMinimumAppVersions: () =>
    callApi<MinimumVersions>('GET', path`/flags`).then(requireRecord).catch(wrapped),
});
