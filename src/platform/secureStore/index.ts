import * as Keychain from 'expo-secure-store';
import { config } from '@/platform/appConfig';
import { afterChanges, inOrder } from './inOrder';
import type { Credentials, SecureStore, StoreScope } from './types';

const GENERIC = 'generic';
const internet = (server: string) => `internet.${server}`;

const optionsOf = ({ service = config.appID, accessGroup = config.appGroupID }: StoreScope = {}) => ({
  keychainService: service,
  accessGroup,
  // The share extension and background uploads run while the screen is locked.
  keychainAccessible: Keychain.AFTER_FIRST_UNLOCK,
});

const set = (entry: string, credentials: Credentials, scope?: StoreScope) =>
  inOrder(() => Keychain.setItemAsync(entry, JSON.stringify(credentials), optionsOf(scope)));

const get = (entry: string, scope?: StoreScope) =>
  afterChanges(async () => {
    const text = await Keychain.getItemAsync(entry, optionsOf(scope));
    return text === null ? undefined : (JSON.parse(text) as Credentials);
  });

const reset = (entry: string, scope?: StoreScope) =>
  inOrder(() => Keychain.deleteItemAsync(entry, optionsOf(scope)));

export const secureStore: SecureStore = {
  setGeneric: (username, password, scope) => set(GENERIC, { username, password }, scope),
  getGeneric: scope => get(GENERIC, scope),
  resetGeneric: scope => reset(GENERIC, scope),
  setInternet: (server, username, password, scope) => set(internet(server), { username, password }, scope),
  getInternet: (server, scope) => get(internet(server), scope),
  resetInternet: (server, scope) => reset(internet(server), scope),
};
