import type { AccountFeature, UserConfig, UserProfile } from '@/core/records/accountRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { type Fields, readFields } from './fieldsOf';
import { path } from './path';

const PROFILE = path`/d/user/profile/edit/`;

const profileFields: Fields<UserProfile> = {
  user_profile_id: 'number',
  first_name: 'string',
  last_name: 'string',
  old_email: 'string',
  old_username: 'string',
  country: 'string',
  locale: 'string',
  email_shield_on: 'boolean',
  user_accepted_tnc: 'any',
  signup_date: 'string',
  stats: {
    paired_frames: 'number',
    frames: 'number',
    storage: 'number',
    photos: 'number',
    videos: 'number',
    friends: 'number',
    standard_playlists: 'number',
    shared_by_me_playlists: 'number',
  },
  permissions: { max_storage: 'number', max_frames: 'number' },
  notificationStatus: 'boolean',
};

const configFields: Fields<UserConfig> = {
  features: 'list',
  config: {
    max_video_length: 'number',
    max_shared_playlist_limit: 'number',
    max_google_photos: 'number',
    max_google_playlist: 'number',
    max_guest_per_frame_limit: 'number',
  },
};

const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

export const createUserMember = (callApi: CallApi) => ({
  getProfile: (token: string) =>
    callApi<UserProfile>('GET', PROFILE, { token })
      .then(response => readFields(response, profileFields))
      .catch(wrapped),
  setProfile: (token: string, data: UserProfile) =>
    callApi<{ success?: boolean; errors?: unknown }>('POST', PROFILE, { token, data })
      .then(response => {
        if (response.success !== true) throw new Error(asText(response.errors));
        return response;
      })
      .catch(wrapped),
  getUserConfig: (token: string) =>
    callApi<UserConfig>('GET', path`/v1/features`, { token })
      .then(response => readFields(response, configFields))
      .catch(wrapped),
  getAllUserFeatures: (token: string) =>
    callApi<{ features?: AccountFeature[] }>('GET', path`/v1/all-features`, { token })
      .then(requireRecord)
      .catch(wrapped),
  /** Named values that the service keeps with the account; the response holds the value under its name. */
  getUserDetail: (token: string, name: string) =>
    callApi<Record<string, string | undefined>>('GET', path`/v1/users/details?name=${name}`, {
      token,
    })
      .then(requireRecord)
      .catch(wrapped),
  setUserDetail: (token: string, { name, value }: { name: string; value: unknown }) =>
    callApi('POST', path`/v1/users/details`, { token, data: { name, value } }).catch(wrapped),
  deleteAccount: (token: string, userProfileId: number, password: string): Promise<true> =>
    callApi<{ message?: string }>('POST', path`/v3/users/deletion-request`, {
      token,
      data: { userProfileId, password },
    })
      .then(({ message }): true => {
        if (message !== 'Account is deleted') throw new Error(message);
        return true;
      })
      .catch(wrapped),
});
