import { chromium } from '@playwright/test';
import { openLogin, signIn } from '../../journeys/lumoraTest';
import { startService } from '../../service/startService';
import { findChromium } from '../findChromium';
import { report } from './support/report';
import { workOfPage } from './support/workOfPage';

// Turns the pages of an album of 2,000 photos, each with a caption and likes, past the first page of the list.

const ALBUM = 'Every Photo We Have';
const TURNS = 50;
const TURN_MS = 300;
const LONGEST_FRAME_MS = 50;
const CAPTION = 'The whole family at the lake, with the dog that did not want to leave the water. ';

/** Text, since the compiler would add helpers that the page does not know. */
const watchFrames = `window.frameTimes = []; (async () => {
  for (let last = await new Promise(requestAnimationFrame); ; ) {
    const now = await new Promise(requestAnimationFrame);
    window.frameTimes.push(now - last);
    last = now;
  }
})(); undefined`;

async function main() {
  const service = await startService();
  const { world } = service;
  const likers = world.people.slice(0, 4).map(({ id }) => id);
  const items = world.playlists.find(({ name }) => name === ALBUM)?.items ?? [];
  for (const [index, item] of items.entries()) {
    item.likedBy = likers.slice(index % 3);
    const picture = world.pictures.get(item.pictureId);
    if (picture) picture.caption = `${index}: ${CAPTION.repeat(1 + (index % 2))}`;
  }

  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${service.origin}/app/`);
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByLabel(ALBUM, { exact: true }).first().click();
  await page.getByTestId('contentList').locator('img').first().click();
  await page.getByTestId('likeLine').waitFor();
  // The other screens' code is fetched behind the first page.
  await page.waitForTimeout(12_000);

  const work = await workOfPage(browser, page, async () => {
    await page.evaluate(watchFrames);
    for (let turn = 0; turn < TURNS; turn += 1) {
      await page.keyboard.press('ArrowRight');
      await page.waitForTimeout(TURN_MS);
    }
  });
  const frames = await page.evaluate<number[]>('window.frameTimes');
  const reached = Number(await page.getByRole('slider').getAttribute('aria-valuenow'));
  await browser.close();
  await service.close();

  const longest = Math.round(Math.max(...work));
  const slow = frames.filter(frame => frame > LONGEST_FRAME_MS).length;
  // Frames also wait for whatever else this computer does, so the limit is for the page's own work.
  report(
    'Longest work while turning pages',
    `${longest} ms on the way to photo ${reached}; ${slow} of ${frames.length} frames over ${LONGEST_FRAME_MS} ms`,
    `at most ${LONGEST_FRAME_MS} ms`,
    longest <= LONGEST_FRAME_MS && reached === TURNS + 1,
  );
}

void main();
