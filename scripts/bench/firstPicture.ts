import type { Page } from '@playwright/test';
import { median } from './support/median';
import { openApplication } from './support/openApplication';
import { report } from './support/report';

// From the press to the first picture on the screen, with the processor slowed four times as a phone's.
// Each round starts the application anew, so that it measures the first opening of a visit.

const ROUNDS = 5;
const SLOWDOWN = 4;
/** Somebody has looked at the first page for a while. */
const LOOKING_MS = 9000;
const ALBUM_LIMIT_MS = 284;
/** Two thirds of what the viewer took when it was no more than the pager. */
const VIEWER_LIMIT_MS = 252;
const LOOKING_AT_ALBUM_MS = 3000;

/** Text, since the compiler would add helpers that the page does not know. */
const stopwatch = (pictures: string) => `window.firstPicture = new Promise(done => {
  addEventListener('pointerup', ({ timeStamp }) => {
    const look = () => {
      const isThere = [...document.querySelectorAll(${JSON.stringify(pictures)})].some(img => img.naturalWidth > 0);
      if (isThere) done(performance.now() - timeStamp);
      else requestAnimationFrame(look);
    };
    look();
  }, { capture: true, once: true });
}); undefined`;

/** Milliseconds from the end of the press until a frame holds one of `pictures`. */
async function timeToPicture(page: Page, press: () => Promise<void>, pictures: string) {
  const session = await page.context().newCDPSession(page);
  await page.evaluate(stopwatch(pictures));
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await press();
  const time = await page.evaluate<number>('window.firstPicture');
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return Math.round(time);
}

async function main() {
  const album: number[] = [];
  const viewer: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const { page, close } = await openApplication({ photosEach: 60 });
    const card = page.getByRole('button', { name: /^Album \d+$/ }).first();
    await card.waitFor();
    await page.waitForTimeout(LOOKING_MS);
    album.push(await timeToPicture(page, () => card.click({ delay: 80 }), '[data-testid=contentList] img'));
    await page.waitForTimeout(LOOKING_AT_ALBUM_MS);
    const photo = page.getByTestId('contentList').locator('img').first();
    viewer.push(
      await timeToPicture(page, () => photo.click({ delay: 80 }), '[data-testid=galleryPager] img'),
    );
    await close();
  }
  report(
    'An album, from press to first picture',
    `${median(album)} ms of ${album.join(', ')}`,
    `at most ${ALBUM_LIMIT_MS} ms`,
    median(album) <= ALBUM_LIMIT_MS,
  );
  report(
    'The viewer, from press to first picture',
    `${median(viewer)} ms of ${viewer.join(', ')}`,
    `at most ${VIEWER_LIMIT_MS} ms`,
    median(viewer) <= VIEWER_LIMIT_MS,
  );
}

void main();
