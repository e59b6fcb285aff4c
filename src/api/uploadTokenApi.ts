import type { CallApi } from './callApi';

export const createUploadTokenMember = (callApi: CallApi) => ({
  getUploadToken: <Params extends object>(token: string, params: Params) =>
    callApi<object>('GET', '/v1/photos/S3token', { token, params }).then(response => ({
      ...response,
      ...params,
    })),
});
