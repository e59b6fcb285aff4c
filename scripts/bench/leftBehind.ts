import { chromium } from '@playwright/test';
import { openLogin, signIn } from '../../journeys/lumoraTest';
import { fittingParams } from '../../journeys/routes/routesToOpen';
import { startService } from '../../service/startService';
import type { RouteName } from '../../src/navigation/routeParams';
import { findChromium } from '../findChromium';
import { report } from './support/report';

// Opens and closes twenty screens ten times over, and compares what is left with what the first twenty left.

const SCREENS: RouteName[] = [
  'PlaylistContent',
  'PlaylistContentViewer',
  'PlaylistMembers',
  'AlbumContent',
  'FramesList',
  'FrameRemote',
  'FrameAllPlaylistContent',
  'FrameAssignPlaylist',
  'FrameSettings',
  'FramePairing',
  'Friends',
  'FriendActivities',
  'GiftSetupSteps',
  'EventSetupSteps',
  'EventContributors',
  'HourPicker',
  'AccountSettings',
  'ProfileScreen',
  'NewPlaylist',
  'EmailManageSenders',
];
const ROUNDS = 10;
const SHOWN_MS = 250;
/** Longer than any pause that a screen may leave running. */
const SETTLE_MS = 8000;
const HIGHEST_RATIO = 1.1;

const countTimers = `{
  const running = (window.runningTimers = new Set());
  const { setTimeout, setInterval, clearTimeout } = window;
  window.setTimeout = (run, ...rest) => {
    const id = setTimeout((...values) => (running.delete(id), run(...values)), ...rest);
    running.add(id);
    return id;
  };
  window.setInterval = (...values) => {
    const id = setInterval(...values);
    running.add(id);
    return id;
  };
  window.clearTimeout = window.clearInterval = id => (running.delete(id), clearTimeout(id));
}`;

async function main() {
  const service = await startService();
  // Interpreted, as on a phone: otherwise the machine code of what has run often counts as heap.
  const args = ['--js-flags=--jitless'];
  const browser = await chromium.launch({ executablePath: findChromium(), args });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  await page.addInitScript(countTimers);
  await page.goto(`${service.origin}/app/`);
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByTestId('tabPhotos').waitFor();
  // By then the code of all screens has been fetched, which stays.
  await page.waitForTimeout(2 * SETTLE_MS);

  async function open(name: RouteName) {
    service.desk.send('page', { name, params: fittingParams(name, service.world, service.origin) });
    await page.waitForTimeout(SHOWN_MS);
  }
  /**
   * When React gives up a render that it has begun, as on a busy machine, the browser keeps the empty places of its
   * dialogs, each with more than a hundred listeners. How many there are is chance.
   */
  async function listenersOfEmptyPlaces() {
    let count = 0;
    for (let index = 0; ; index += 1) {
      const expression = `document.querySelectorAll('body > div:empty')[${index}]`;
      const { objectId } = (await devtools.send('Runtime.evaluate', { expression })).result;
      if (!objectId) return count;
      count += (await devtools.send('DOMDebugger.getEventListeners', { objectId })).listeners.length;
    }
  }
  async function leftAfter(rounds: number) {
    for (let round = 0; round < rounds; round += 1) {
      for (const name of SCREENS) {
        await open(name);
        await open('Photos');
      }
    }
    await page.waitForTimeout(SETTLE_MS);
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    const metric = (wanted: string) => metrics.find(({ name }) => name === wanted)?.value ?? Number.NaN;
    return {
      listeners: metric('JSEventListeners') - (await listenersOfEmptyPlaces()),
      timers: await page.evaluate<number>('window.runningTimers.size'),
      'kB of heap': Math.round(metric('JSHeapUsedSize') / 1000),
    };
  }

  const [few, many] = [await leftAfter(1), await leftAfter(ROUNDS - 1)];
  for (const kind of ['listeners', 'timers', 'kB of heap'] as const) {
    report(
      `Left after ${ROUNDS * SCREENS.length} screens`,
      `${many[kind]} ${kind}`,
      `${few[kind]} after ${SCREENS.length}; at most a tenth more`,
      many[kind] <= few[kind] * HIGHEST_RATIO,
    );
  }
  await browser.close();
  await service.close();
}

main();
