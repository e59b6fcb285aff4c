import { execFileSync, spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import type { Page } from '@playwright/test';
import { median } from './support/median';
import { openApplication } from './support/openApplication';
import { report } from './support/report';

// Opens the application of a signed-in person again and again, in turn with an application that does nothing.

/** Not counted: the browser is still filling its cache of compiled code, which a phone has from the build. */
const WARM_UP_RUNS = 6;
/** Both times end with a frame, a fifth of the shorter one; fewer runs differ by a tenth from one measurement to the next. */
const RUNS = 150;
const HIGHEST_RATIO = 1.5;
const EMPTY_PORT = 4390;

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const root = at('../..');
const emptyDist = at('../../.cache/emptyApplication');

function buildEmptyApplication() {
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', emptyDist], {
    cwd: at('emptyApplication'),
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  });
}

/** The same server, since how files are sent counts, too. */
async function serveEmptyApplication() {
  const server = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
    cwd: root,
    env: { ...process.env, PORT: String(EMPTY_PORT), LUMORA_DIST: emptyDist },
  });
  await new Promise(started => server.stdout.once('data', started));
  return server;
}

/** From the start of the page's loading to the first frame that has the element, by the page's own clock. */
async function timeUntil(page: Page, url: string, testId: string) {
  await page.goto('about:blank');
  await page.goto(url, { waitUntil: 'commit' });
  const seen = await page.waitForFunction(
    `document.querySelector('[data-testid=${testId}]') && performance.now()`,
    undefined,
    { polling: 'raf' },
  );
  return (await seen.jsonValue()) as number;
}

async function main() {
  buildEmptyApplication();
  const empty = await serveEmptyApplication();
  const { page, service, close } = await openApplication({ photosEach: 5 });
  const times: { application: number[]; empty: number[] } = { application: [], empty: [] };
  await page.getByTestId('PlaylistThumbnailButton').first().waitFor();
  await page.waitForTimeout(3000);
  for (let run = 0; run < WARM_UP_RUNS + RUNS; run += 1) {
    times.application.push(await timeUntil(page, `${service.origin}/app/`, 'PlaylistThumbnailButton'));
    times.empty.push(await timeUntil(page, `http://127.0.0.1:${EMPTY_PORT}/app/`, 'ready'));
  }
  const full = median(times.application.slice(WARM_UP_RUNS));
  const bare = median(times.empty.slice(WARM_UP_RUNS));
  report(
    'Page load to the albums',
    `${full.toFixed(0)} ms`,
    `${(full / bare).toFixed(2)} times an empty application; at most ${HIGHEST_RATIO}`,
    full / bare <= HIGHEST_RATIO,
  );
  empty.kill();
  await close();
}

main();
