import { device } from './device';

const values = device.keyValues;

export default {
  getItem: async (key: string) => values.get(key) ?? null,
  async setItem(key: string, value: unknown) {
    if (typeof value !== 'string') throw new Error(`The value of ${key} is no text`);
    values.set(key, value);
  },
  removeItem: async (key: string) => values.delete(key),
};
