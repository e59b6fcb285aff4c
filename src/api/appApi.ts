import type { MinimumVersions } from '@/core/records/accountRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';

export const createAppMember = (callApi: CallApi) => ({
  getMinimumAppVersions: () => callApi<MinimumVersions>('GET', '/flags').then(requireRecord).catch(wrapped),
});
