import type { MinimumVersions } from '@/core/records/accountRecords';
import type { CallApi } from './callApi';
import { wrapped } from './failures';

export const createAppMember = (callApi: CallApi) => ({
  getMinimumAppVersions: () => callApi<MinimumVersions>('GET', '/flags').catch(wrapped),
});
