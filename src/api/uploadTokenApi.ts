import type { CallApi } from './callApi';
import { path } from './path';

export const createUploadTokenMember = (callApi: CallApi) => ({
  getUploadToken: <Params extends object>(token: string, params: Params) =>
    callApi<object>('GET', path`/v1/photos/S3token`, { token, params }).then(response => ({
      ...response,
      ...params,
    })),
});
