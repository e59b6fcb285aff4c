import { device } from './device';

interface Options {
  keychainService?: string;
}

const entry = (key: string, { keychainService }: Options) => `${keychainService}/${key}`;

export default {
  AFTER_FIRST_UNLOCK: 0,
  getValueWithKeyAsync: async (key: string, options: Options) =>
    device.keychain.get(entry(key, options)) ?? null,
  setValueWithKeyAsync: async (value: string, key: string, options: Options) =>
    void device.keychain.set(entry(key, options), value),
  deleteValueWithKeyAsync: async (key: string, options: Options) =>
    void device.keychain.delete(entry(key, options)),
};
