import { type ComponentType, lazy } from 'react';
import { Platform } from 'react-native';

type Load = () => Promise<ComponentType>;

const loads: Load[] = [];
const RETRY_PAUSE = 2000;
/** The first page and its data go first. */
const START = 6000;

const pause = (duration: number) => new Promise(done => setTimeout(done, duration));
/** Only a browser fetches code; its failure names what was asked for. */
const isLostOnTheWay = (error: unknown) => typeof error === 'object' && error !== null && 'request' in error;

async function untilFetched(load: Load): Promise<ComponentType> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      if (!isLostOnTheWay(error)) throw error;
      await pause(RETRY_PAUSE);
    }
  }
}

/** A screen whose code is fetched when it is first opened, as soon as there is a connection. */
export function lateScreen(load: Load) {
  loads.push(load);
  return lazy(async () => ({ default: await untilFetched(load) }));
}

/** Fetches the code of all screens behind the first page, so that they open without a connection, too. */
export async function fetchLateScreens() {
  if (Platform.OS !== 'web') return;
  await pause(START);
  for (const load of loads) {
    await untilFetched(load);
    await pause(50);
  }
}
