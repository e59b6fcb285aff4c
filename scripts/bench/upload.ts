import type { Page } from '@playwright/test';
import type { Service } from '../../service/startService';
import * as types from '../../src/core/actionTypes';
import { openApplication } from './support/openApplication';
import { report } from './support/report';

// Uploads photos with the application, in turn with plain requests for the same bytes; then watches how often the
// monitor changes while a photo leaves slowly.

const PHOTOS = 50;
const PHOTO_SIZE = 3_000_000;
const RUNS = 3;
const REST = 6000;
const HIGHEST_RATIO = 1.1;
const SHORTEST_PAUSE = 300;
/** The first change can reach the screen a frame later than the last one. */
const FRAME = 17;
/** 100 Mbit/s. Over loopback the ratio would only tell what else the computer is doing. */
const HOME_LINE = { bytesPerSecond: 12_500_000, latencyMs: 30 };
const SLOW_LINE = { bytesPerSecond: 400_000, latencyMs: 0 };

/** Real pictures with noise behind them, and a file dialogue that chooses them. */
const preparePhotos = `async () => {
  const canvas = document.createElement('canvas');
  canvas.width = 1600;
  canvas.height = 1200;
  canvas.getContext('2d').fillRect(0, 0, 800, 600);
  const picture = await new Promise(resolve => canvas.toBlob(resolve, 'image/jpeg'));
  const noise = new Uint8Array(${PHOTO_SIZE} - picture.size);
  for (let start = 0; start < noise.length; start += 65536) {
    crypto.getRandomValues(noise.subarray(start, start + 65536));
  }
  window.photos = Array.from({ length: ${PHOTOS} }, (_, index) =>
    new File([picture, noise], 'photo-' + index + '.jpg', { type: 'image/jpeg', lastModified: index }));
  HTMLInputElement.prototype.click = function choose() {
    const chosen = new DataTransfer();
    for (const photo of window.photos) chosen.items.add(photo);
    this.files = chosen.files;
    this.dispatchEvent(new Event('change'));
  };
}`;

/** Picks and prepares the photos as a user would; both ways of sending begin from there. */
const preparedPhotos = `(async () => {
  const { store } = window.pageSpy;
  window.ask = (type, payload) =>
    new Promise((resolve, reject) => store.dispatch({ type, payload: { ...payload, resolve, reject } }));
  store.dispatch({ type: '${types.SET_SETTINGS_SUCCESS}', payload: { settings: { optimizeUpload: false } } });
  await ask('${types.GET_ASSETS}', { options: { multiple: true } });
  const { exportedAssets } = await ask('${types.EXPORT_ASSETS}', { items: store.getState().assets.assets });
  await new Promise(resolve => setTimeout(resolve, 1000));
  return exportedAssets;
})()`;

/** From the request to the empty queue. */
const uploadWithApplication = `async () => {
  const { store } = window.pageSpy;
  const items = await ${preparedPhotos};
  const start = performance.now();
  await ask('${types.UPLOAD_ITEMS}', { items });
  await new Promise(resolve => {
    const leave = store.subscribe(() => {
      if (store.getState().upload.items.length > 0) return;
      leave();
      resolve();
    });
  });
  return performance.now() - start;
}`;

const uploadPlainly = `async () => {
  const authorization = 'Bearer ' + window.pageSpy.store.getState().user.token;
  await ${preparedPhotos};
  const start = performance.now();
  const receivers = await fetch('/api/v2/photos/receivers', {
    method: 'POST', headers: { authorization, 'content-type': 'application/json' }, body: '{}',
  });
  const { token } = await receivers.json();
  for (const photo of window.photos) {
    const body = new FormData();
    body.append('uploadToken', token);
    body.append('file', photo);
    const answer = await fetch('/api/v3/photos/upload', { method: 'POST', headers: { authorization }, body });
    if (!answer.ok) throw new Error('A photo was refused');
    await answer.json();
  }
  return performance.now() - start;
}`;

/** Notes when a bar of the monitor moves. */
const watchMonitor = `() => {
  window.changes = [];
  new MutationObserver(() => window.changes.push(performance.now()))
    .observe(document.body, { subtree: true, attributeFilter: ['aria-valuenow'] });
}`;

function countArrivals({ world }: Service) {
  const arrived = [...world.pictures.values()].filter(({ bytes }) => bytes === PHOTO_SIZE).length;
  // Many runs would fill the memory.
  for (const [key, { length }] of world.files) if (length === PHOTO_SIZE) world.files.delete(key);
  return arrived;
}

async function compareSpeed(page: Page, service: Service) {
  const times: number[] = [];
  const plainTimes: number[] = [];
  let arrived = 0;
  const sendPlainly = () => page.evaluate<number>(`(${uploadPlainly})()`);
  async function sendWithApplication() {
    const time = await page.evaluate<number>(`(${uploadWithApplication})()`);
    // Afterwards the application says so and reads its lists again.
    await page.waitForTimeout(REST);
    return time;
  }
  for (let run = 0; run < RUNS; run += 1) {
    plainTimes.push(await sendPlainly());
    times.push(await sendWithApplication());
    arrived = countArrivals(service);
  }
  // Whatever else this computer does only adds time, so the fastest runs are compared.
  const fastest = Math.min(...times);
  const ratio = fastest / Math.min(...plainTimes);
  report(
    `Uploading ${PHOTOS} photos of ${PHOTO_SIZE / 1e6} MB`,
    `${(fastest / 1000).toFixed(2)} s`,
    `${ratio.toFixed(2)} times as long as plain requests at 100 Mbit/s and 30 ms; at most ${HIGHEST_RATIO}`,
    arrived === PHOTOS * RUNS * 2 && ratio <= HIGHEST_RATIO,
  );
}

async function countChanges(page: Page) {
  await page.evaluate('window.photos.length = 1');
  const uploaded = page.evaluate(`(${uploadWithApplication})()`);
  await page.getByText('view progress').click();
  await page.getByTestId('uploadingFile').getByRole('progressbar').waitFor();
  await page.evaluate(`(${watchMonitor})()`);
  await uploaded;
  const changes = await page.evaluate<number[]>('window.changes');
  const pauses = changes.length - 1;
  const time = (changes.at(-1) ?? 0) - (changes[0] ?? 0);
  report(
    'Changes of the monitor while a photo leaves',
    `one in ${Math.round(time / pauses)} ms`,
    `${changes.length} changes; at most one in ${SHORTEST_PAUSE} ms`,
    pauses >= 5 && time + FRAME >= pauses * SHORTEST_PAUSE,
  );
}

async function main() {
  const { page, service, close } = await openApplication({ photosEach: 1 });
  await page.evaluate(`(${preparePhotos})()`);
  const devtools = await page.context().newCDPSession(page);
  const sendOver = ({ bytesPerSecond, latencyMs }: typeof HOME_LINE) =>
    devtools.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: latencyMs,
      downloadThroughput: -1,
      uploadThroughput: bytesPerSecond,
    });
  await sendOver(HOME_LINE);
  await compareSpeed(page, service);
  await sendOver(SLOW_LINE);
  await countChanges(page);
  await close();
}

main();
