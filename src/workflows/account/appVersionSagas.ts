import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { latestByKey } from '../binding';
import { errorRecord } from '../errorRecord';
import { requestHandler } from '../requestHandler';

/** After a failure the last response goes on deciding whether the application must be updated. */
const getAppVersions = requestHandler('GET_MINIMUM_APP_VERSIONS', {
  send: () => Lumora.app.getMinimumAppVersions(),
  succeeded: versions => ({ type: types.GET_MINIMUM_APP_VERSIONS_SUCCESS, payload: versions }),
  resolve: versions => versions,
  failed: error => ({ type: types.GET_MINIMUM_APP_VERSIONS_ERROR, payload: errorRecord(error) }),
});

export const appVersionBindings = [latestByKey('GET_MINIMUM_APP_VERSIONS', getAppVersions)];
