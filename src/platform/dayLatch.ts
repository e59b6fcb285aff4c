import { keyValueStore } from './keyValueStore';

const ENTRY = '@lastActivityDate';

const readDays = async (): Promise<Record<string, string>> => {
  try {
    const days = JSON.parse((await keyValueStore.getItem(ENTRY)) ?? '');
    return typeof days === 'object' && days !== null ? days : {};
  } catch {
    // An emptied or damaged entry makes everything due once, not for good.
    return {};
  }
};

let turn: Promise<unknown> = Promise.resolve();

/** True once per local calendar day and name: the first question of the day takes the turn. */
export function hasOneDayPassed(name: string): Promise<boolean> {
  const answer = turn.then(async () => {
    const today = new Date().toDateString();
    const days = await readDays();
    if (days[name] === today) return false;
    await keyValueStore.setItem(ENTRY, JSON.stringify({ ...days, [name]: today })).catch(() => undefined);
    return true;
  });
  // All names share one entry, so questions are answered one after another.
  turn = answer;
  return answer;
}

/** Makes everything that happens once a day due again. */
export const resetDayLatches = () => keyValueStore.setItem(ENTRY, '').catch(() => undefined);
