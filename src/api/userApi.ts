import type { AccountFeature, UserConfig, UserProfile } from '@/core/records/accountRecords';
import type { CallApi } from './callApi';
import { escapeText } from './escapePath';
import { wrapped } from './failures';

const PROFILE = '/d/user/profile/edit/';

const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

export const createUserMember = (callApi: CallApi) => ({
  getProfile: (token: string) => callApi<UserProfile>('GET', PROFILE, { token }).catch(wrapped),
  setProfile: (token: string, data: UserProfile) =>
    callApi<{ success?: boolean; errors?: unknown }>('POST', PROFILE, { token, data })
      .then(answer => {
        if (answer.success !== true) throw new Error(asText(answer.errors));
        return answer;
      })
      .catch(wrapped),
  getUserConfig: (token: string) => callApi<UserConfig>('GET', '/v1/features', { token }).catch(wrapped),
  getAllUserFeatures: (token: string) =>
    callApi<{ features?: AccountFeature[] }>('GET', '/v1/all-features', { token }).catch(wrapped),
  /** Named values that the service keeps with the account; the response holds the value under its name. */
  getUserDetail: (token: string, name: string) =>
    callApi<Record<string, string | undefined>>('GET', `/v1/users/details?name=${escapeText(name)}`, {
      token,
    }).catch(wrapped),
  setUserDetail: (token: string, { name, value }: { name: string; value: unknown }) =>
    callApi('POST', '/v1/users/details', { token, data: { name, value } }).catch(wrapped),
  deleteAccount: (token: string, userProfileId: number, password: string): Promise<true> =>
    callApi<{ message?: string }>('POST', '/v3/users/deletion-request', {
      token,
      data: { userProfileId, password },
    })
      .then(({ message }): true => {
        if (message !== 'Account is deleted') throw new Error(message);
        return true;
      })
      .catch(wrapped),
});
