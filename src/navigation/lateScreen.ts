import { type ComponentType, createElement, lazy, useEffect, useState } from 'react';
import { steadyNow } from '@/core/steadyNow';
import { isBrowser } from '@/platform/os';

type Load = () => Promise<ComponentType>;

const loads: Load[] = [];
const likelyLoads: Load[] = [];
const RETRY_PAUSE_MS = 2000;
/** The first screen and its data go first. */
const START_MS = 6000;
const LIKELY_START_MS = 1000;
/** So does a screen that has just been opened. */
const OPENING_MS = 1000;

let openedAt = 0;

const pause = (duration: number) => new Promise(done => setTimeout(done, duration));
/** Only a browser fetches code; its failure names what was asked for. */
const isLostOnTheWay = (error: unknown) => typeof error === 'object' && error !== null && 'request' in error;

async function untilFetched(load: Load): Promise<ComponentType> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      if (!isLostOnTheWay(error)) throw error;
      await pause(RETRY_PAUSE_MS);
    }
  }
}

/**
 * A screen whose code is fetched when it is first opened, as soon as there is a connection. One that most visits
 * open `isLikely`, and gets ready before the others.
 */
export function lateScreen(load: Load, { isLikely = false } = {}): ComponentType {
  let fetched: ComponentType | undefined;
  const loadAndKeep = async () => {
    fetched = await load();
    return fetched;
  };
  (isLikely ? likelyLoads : loads).push(loadAndKeep);
  const Awaited = lazy(async () => ({ default: await untilFetched(loadAndKeep) }));
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each route, when its table is read
  return function LateScreen(props) {
    // A lazy component suspends once even when its code is there, and React then holds the screen back for 300 ms.
    const [Screen] = useState<ComponentType>(() => fetched ?? Awaited);
    useEffect(() => {
      openedAt = steadyNow();
    }, []);
    return createElement(Screen, props);
  };
}

/** On a phone too, where the code is at hand but has to be run. Returns what calls it off. */
export function prepareLikelyScreens() {
  // A screen that fails here says so when it is opened.
  const timer = setTimeout(() => void Promise.allSettled(likelyLoads.map(untilFetched)), LIKELY_START_MS);
  return () => clearTimeout(timer);
}

/** Fetches the code of all screens behind the first screen, so that they open without a connection, too. */
export async function fetchLateScreens() {
  if (!isBrowser) return;
  await pause(START_MS);
  for (const load of loads) {
    while (steadyNow() - openedAt < OPENING_MS) await pause(OPENING_MS);
    await untilFetched(load);
    await pause(50);
  }
}
