import type { AvatarUploadPolicy } from '@/core/records/accountRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { path } from './path';

export const createAvatarMember = (callApi: CallApi) => ({
  getUploadPolicy: (token: string) =>
    callApi<AvatarUploadPolicy>('GET', path`/v3/avatar/upload-policy`, { token })
      .then(requireRecord)
      .catch(wrapped),
  getAvatar: (token: string) =>
    callApi<{ url?: string } | undefined>('GET', path`/v3/avatar`, { token }).then(
      picture => picture || {},
      wrapped,
    ),
  activateAvatar: (token: string, uploadId: string) =>
    callApi('POST', path`/v3/avatar/activate`, { token, data: { uploadId } }).catch(wrapped),
  deleteAvatar: (token: string) =>
    callApi('DELETE', path`/v3/avatar`, { token }).then(() => true as const, wrapped),
});
