import { type Browser, chromium, type Page } from '@playwright/test';
import { changeBadge } from '../../service/notifications/badges';
import { createPlaylist, erasePlaylist } from '../../service/playlists/createPlaylist';
import { addPictures } from '../../service/playlists/playlistItems';
import { type Service, startService } from '../../service/startService';
import { makePicture } from '../../service/world/makePicture';
import type { Person, Playlist } from '../../service/world/records';
import { seedTenYears } from '../../service/world/seedTenYears';
import * as types from '../../src/core/actionTypes';
import { findChromium } from '../findChromium';
import { median } from './support/median';
import { openPhone, personOf, readSpy } from './support/openApplication';
import { relativeWork } from './support/relativeWork';
import { report } from './support/report';
import { slowly } from './support/slowly';
import { DONE, workOfPage } from './support/workOfPage';

// An account of ten years: 400 albums of 60 photos, one of 20,000 and 150 friends. What the user waits for is measured
// with the processor slowed four times, as a phone's.

const BIGGEST = 20_000;
const PAGE = 48;
/** A change is saved after a second at most. */
const UNTIL_SAVED_MS = 4000;
/** After a start the code of further screens is fetched. */
const UNTIL_QUIET_MS = 12_000;

/** In multiples of what 1000 plain rows need. */
const TICK_LIMIT = 0.45;
const LONGEST_BLOCK_MS = 50;
const MOST_FOR_NOTHING = 100_000;
const MOST_FOR_A_PAGE = 200_000;
const MOST_PAGES = 2;
const HIGHEST_RATIO = 1.2;

async function writtenBy(page: Page, action: () => Promise<unknown>) {
  await page.waitForTimeout(UNTIL_SAVED_MS);
  const before = await readSpy(page, 'written');
  await action();
  await page.waitForTimeout(UNTIL_SAVED_MS);
  return (await readSpy(page, 'written')) - before;
}

/** Dispatches a request and waits for its response; text, since the page knows no helpers of the compiler. */
const ask = (page: Page, type: string, payload: object) =>
  page.evaluate(`new Promise((resolve, reject) => window.pageSpy.store.dispatch({
    type: ${JSON.stringify(type)}, payload: { ...${JSON.stringify(payload)}, resolve: () => resolve(), reject },
  }))`);

/** Nothing has changed but the signatures of the URLs. */
async function refreshAlbums(browser: Browser, page: Page) {
  const longest: number[] = [];
  const written = await writtenBy(page, async () => {
    for (let round = 0; round < 5; round += 1) {
      const work = await slowly(page, () =>
        workOfPage(browser, page, async () => {
          await ask(page, types.GET_PLAYLISTS, {});
          await page.waitForTimeout(1500);
        }),
      );
      longest.push(Math.round(Math.max(...work)));
    }
  });
  report(
    'Reading an unchanged list of albums',
    `${(written / 1000).toFixed(1)} kB written, ${median(longest)} ms in one piece of ${longest.join(', ')}`,
    `less than ${MOST_FOR_NOTHING / 1000} kB and ${LONGEST_BLOCK_MS} ms`,
    written < MOST_FOR_NOTHING && median(longest) < LONGEST_BLOCK_MS,
  );
}

async function readLastPage(page: Page, { id: playlistId }: Playlist) {
  const offset = BIGGEST - PAGE;
  await ask(page, types.GET_PLAYLIST_CONTENT, { playlistId, offset: 0, size: offset });
  const written = await writtenBy(page, () =>
    ask(page, types.GET_PLAYLIST_CONTENT, { playlistId, offset, size: PAGE }),
  );
  report(
    `A page of ${PAGE} photos in an album of ${BIGGEST}`,
    `${(written / 1000).toFixed(1)} kB written`,
    `less than ${MOST_FOR_A_PAGE / 1000} kB`,
    written > 0 && written < MOST_FOR_A_PAGE,
  );
}

/** The pictures on the screen; a grid has more of them. */
const picturesInView = (page: Page) =>
  page.evaluate<string[]>(`[...document.querySelectorAll('[data-testid=contentList] img')]
    .filter(picture => Math.abs(picture.getBoundingClientRect().top - 400) < 300)
    .map(({ src }) => src.split('?')[0])`);

/** Somebody looks at the middle of the album when another phone adds a photo. */
async function receivePhoto(page: Page, { world, desk }: Service, owner: Person, playlist: Playlist) {
  desk.send('page', { name: 'PlaylistContent', params: { playlistId: playlist.id } });
  const list = page.getByTestId('contentList');
  await list.locator('img').first().waitFor();
  await list.evaluate(element => element.scrollTo(0, 3000));
  let count = -1;
  while (count !== desk.requests.length) {
    count = desk.requests.length;
    await page.waitForTimeout(UNTIL_SAVED_MS);
  }
  const before = await picturesInView(page);
  desk.requests.length = 0;
  addPictures(world, owner, playlist, [makePicture(world, owner, { scene: 7 })]);
  changeBadge(world, owner, { unseenPlaylistUpdate: [String(playlist.id)] });
  await page.waitForTimeout(UNTIL_SAVED_MS);
  const pages = desk.requests.filter(({ url }) => url.includes(`/v4/playlists/${playlist.id}`)).length;
  const after = await picturesInView(page);
  // The new cell moves every photo by one place, and the last one out of sight.
  const stayed = before.filter(picture => after.includes(picture)).length;
  report(
    'One photo that arrives above',
    `${pages} pages read, ${stayed} of ${before.length} photos still on the screen`,
    `1 to ${MOST_PAGES} pages, all photos but one`,
    pages > 0 && pages <= MOST_PAGES && stayed >= before.length - 1,
  );
}

/** Text, since the compiler would add helpers that the page does not know. */
const watchForTick = `window.ticked = new Promise(done => {
  addEventListener('pointerup', ({ target }) => {
    const box = target.closest('[role=checkbox]');
    const before = box.getAttribute('aria-checked');
    const look = () => {
      if (box.getAttribute('aria-checked') === before) return requestAnimationFrame(look);
      performance.mark('${DONE}');
      done();
    };
    look();
  }, { capture: true, once: true });
}); undefined`;

/** What the page computes until the tick is there; by the clock it also depends on what else this computer does. */
async function tickDestination(browser: Browser, page: Page, { desk }: Service) {
  desk.send('page', { name: 'Destinations', params: {} });
  const rows = page.getByRole('checkbox');
  await rows.first().waitFor();
  await page.mouse.move(195, 500);
  for (let way = 0; way < 12_000; way += 400) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(50);
  }
  await page.waitForTimeout(UNTIL_SAVED_MS);
  const works: number[] = [];
  for (const y of [260, 360, 460, 560, 260, 360, 460]) {
    await page.evaluate(watchForTick);
    const work = await relativeWork(browser, page, async () => {
      await page.mouse.click(195, y);
      await page.evaluate('window.ticked');
    });
    works.push(work);
    await page.waitForTimeout(800);
  }
  report(
    `From press to tick in a list of 400 albums, ${await rows.count()} of them rendered`,
    `${median(works).toFixed(2)} times the work of 1000 rows`,
    `of ${works.map(work => work.toFixed(2)).join(', ')}; at most ${TICK_LIMIT}`,
    median(works) <= TICK_LIMIT,
  );
}

/** From the start of the page's loading to the first frame that has a card, by the page's own clock. */
async function timeToCard(page: Page, url: string) {
  await page.goto('about:blank');
  return slowly(page, async () => {
    await page.goto(url, { waitUntil: 'commit' });
    const seen = await page.waitForFunction(
      `document.querySelector('[data-testid=PlaylistThumbnailButton]') && performance.now()`,
      undefined,
      { polling: 'raf' },
    );
    return (await seen.jsonValue()) as number;
  });
}

async function startAgain(large: Page, small: Page, url: string) {
  const times: { large: number[]; small: number[] } = { large: [], small: [] };
  for (let run = 0; run < 14; run += 1) {
    times.large.push(await timeToCard(large, url));
    await large.waitForTimeout(UNTIL_SAVED_MS);
    times.small.push(await timeToCard(small, url));
    await small.waitForTimeout(1000);
  }
  // The first ones fill the browser's cache of compiled code.
  const [many, one] = [median(times.large.slice(3)), median(times.small.slice(3))];
  report(
    'Start to the first card',
    `${Math.round(many)} ms`,
    `${(many / one).toFixed(2)} times as long as with one album; at most ${HIGHEST_RATIO}`,
    many / one <= HIGHEST_RATIO,
  );
}

async function main() {
  const service = await startService();
  const { world } = service;
  const [hannah, maya] = [personOf(world, 'hannah'), personOf(world, 'maya')];
  for (const playlist of [...world.playlists]) erasePlaylist(world, playlist);
  const { biggest } = seedTenYears(world, hannah, { photosInBiggest: BIGGEST });
  addPictures(world, maya, createPlaylist(world, maya, 'The Only One'), [makePicture(world, maya, {})]);

  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await openPhone(browser, service, 'hannah');
  const firstCard = page.getByTestId('PlaylistThumbnailButton').first();
  await firstCard.waitFor();
  await page.waitForTimeout(UNTIL_QUIET_MS);
  await refreshAlbums(browser, page);
  await readLastPage(page, biggest);
  await receivePhoto(page, service, hannah, biggest);
  await page.reload();
  await firstCard.waitFor();
  await page.waitForTimeout(UNTIL_QUIET_MS);
  await tickDestination(browser, page, service);

  const small = await openPhone(browser, service, 'maya');
  await small.getByTestId('PlaylistThumbnailButton').first().waitFor();
  await small.waitForTimeout(UNTIL_QUIET_MS);
  await startAgain(page, small, `${service.origin}/app/`);
  await browser.close();
  await service.close();
}

void main();
