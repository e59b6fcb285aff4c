import { config } from '@/platform/appConfig';
import { afterChanges, inOrder } from './inOrder';
import type { Credentials, SecureStore, StoreScope } from './types';
import { vault } from './vault';

const entryOf = (
  kind: string,
  { service = config.appID, accessGroup = config.appGroupID }: StoreScope = {},
) => [accessGroup, service, kind].join('/');

const set = (entry: string, credentials: Credentials) =>
  inOrder(() => vault.set(entry, JSON.stringify(credentials)));

const get = (entry: string) =>
  afterChanges(async () => {
    const text = await vault.get(entry);
    return text === undefined ? undefined : (JSON.parse(text) as Credentials);
  });

const reset = (entry: string) => inOrder(() => vault.remove(entry));

export const secureStore: SecureStore = {
  setGeneric: (username, password, scope) => set(entryOf('generic', scope), { username, password }),
  getGeneric: scope => get(entryOf('generic', scope)),
  resetGeneric: scope => reset(entryOf('generic', scope)),
  setInternet: (server, username, password, scope) =>
    set(entryOf(`internet/${server}`, scope), { username, password }),
  getInternet: (server, scope) => get(entryOf(`internet/${server}`, scope)),
  resetInternet: (server, scope) => reset(entryOf(`internet/${server}`, scope)),
};
