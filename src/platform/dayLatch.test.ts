import { hasOneDayPassed, resetDayLatches } from './dayLatch';

jest.mock('./keyValueStore', () => {
  const entries = new Map<string, string>();
  return {
    keyValueStore: {
      getItem: async (key: string) => entries.get(key) ?? null,
      setItem: async (key: string, value: string) => void entries.set(key, value),
    },
  };
});

test('each name has its turn once a day, also after a sign-out emptied the entry', async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 1, 12), doNotFake: ['nextTick', 'queueMicrotask'] });
  const ask = () => Promise.all(['renew_token', 'last_seen'].map(hasOneDayPassed));
  expect(await ask()).toEqual([true, true]);
  expect(await ask()).toEqual([false, false]);
  jest.setSystemTime(new Date(2026, 4, 2, 0, 1));
  expect(await ask()).toEqual([true, true]);
  await resetDayLatches();
  expect(await ask()).toEqual([true, true]);
  expect(await ask()).toEqual([false, false]);
});
