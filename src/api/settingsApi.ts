/*
 * Reads and changes the settings that the service keeps for an account, and translates between its
 * field names and those of the application. The allow list is read and written at one address,
 * with its filter flag turned round in both directions.
 */
import type { AccountChange, AllowListSettings, SettingsChange } from '@/core/records/settingsRecords';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';

const ALLOW_LIST = path`/v1/settings/allow-list`;

/** The service keeps the opposite: whether requests are filtered. */
interface AllowList<Id = number> {
  ACTIVE_EMAIL_FILTER?: boolean;
  EMAIL_DEFAULT_SLIDESHOW_ID?: Id;
}

export const createSettingsMember = (callApi: CallApi) => ({
  // An answer without the filter flag counts as not filtered, so `autoAcceptFriend` is then true.
  getSettings: (token: string): Promise<AllowListSettings> =>
    callApi<AllowList>('GET', ALLOW_LIST, { token }).then(
      response => ({
        autoAcceptFriend: !response.ACTIVE_EMAIL_FILTER,
        defaultPlaylistId: response.EMAIL_DEFAULT_SLIDESHOW_ID,
      }),
      wrapped,
    ),
  /** Most settings live on the device; without one that the service keeps nothing is sent. */
  setSettings: async (token: string, settings: SettingsChange): Promise<unknown> => {
    const data: AllowList<number | string> = {};
    // Asks whether the key is there, not whether its value is truthy: `autoAcceptFriend: false`
    // must still be sent, as a filter of true. Settings that were not passed stay out of the
    // request.
    if ('autoAcceptFriend' in settings) data.ACTIVE_EMAIL_FILTER = !settings.autoAcceptFriend;
    if ('defaultPlaylistId' in settings) data.EMAIL_DEFAULT_SLIDESHOW_ID = settings.defaultPlaylistId;
    return Object.keys(data).length === 0 ? true : callApi('PUT', ALLOW_LIST, { token, data });
  },
  changeUserSettings: (token: string, { data }: { data: AccountChange }) =>
    callApi('PUT', path`/v1/auth/settings`, { token, data }),
  getSystemFeatures: () => callApi('GET', path`/v1/system-features`).catch(wrapped),
});
