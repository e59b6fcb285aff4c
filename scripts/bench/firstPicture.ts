import type { Browser, Page } from '@playwright/test';
import { median } from './support/median';
import { openApplication } from './support/openApplication';
import { relativeWork } from './support/relativeWork';
import { report } from './support/report';
import { DONE } from './support/workOfPage';

// From the press to the first picture on the screen, with the processor slowed four times as a phone's.
// Each round starts the application anew, so that it measures the first opening of a visit.

const ROUNDS = 5;
/** Somebody has looked at the first page for a while. */
const LOOKING_MS = 9000;
/** In multiples of what 1000 plain rows need. A page that does half as much again is over it. */
const ALBUM_LIMIT = 2.3;
const VIEWER_LIMIT = 1.4;
const LOOKING_AT_ALBUM_MS = 3000;

/** Text, since the compiler would add helpers that the page does not know. */
const stopwatch = (pictures: string) => `window.firstPicture = new Promise(done => {
  addEventListener('pointerup', ({ timeStamp }) => {
    const look = () => {
      const isThere = [...document.querySelectorAll(${JSON.stringify(pictures)})].some(img => img.naturalWidth > 0);
      if (!isThere) return requestAnimationFrame(look);
      performance.mark('${DONE}');
      done(performance.now() - timeStamp);
    };
    look();
  }, { capture: true, once: true });
}); undefined`;

interface Opening {
  ms: number;
  work: number;
}

/** From the end of the press until a frame holds one of `pictures`. */
async function openPicture(
  browser: Browser,
  page: Page,
  press: () => Promise<void>,
  pictures: string,
): Promise<Opening> {
  let ms = 0;
  await page.evaluate(stopwatch(pictures));
  const work = await relativeWork(browser, page, async () => {
    await press();
    ms = await page.evaluate<number>('window.firstPicture');
  });
  return { ms, work };
}

function judge(name: string, openings: Opening[], limit: number) {
  const works = openings.map(({ work }) => work);
  report(
    `${name}, from press to first picture`,
    `${median(openings.map(({ ms }) => ms)).toFixed(0)} ms`,
    `${median(works).toFixed(2)} times the work of 1000 rows, of ${works.map(work => work.toFixed(2)).join(', ')}; at most ${limit}`,
    median(works) <= limit,
  );
}

async function main() {
  const album: Opening[] = [];
  const viewer: Opening[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const { browser, page, close } = await openApplication({ photosEach: 60 });
    const card = page.getByRole('button', { name: /^Album \d+$/ }).first();
    await card.waitFor();
    await page.waitForTimeout(LOOKING_MS);
    album.push(
      await openPicture(browser, page, () => card.click({ delay: 80 }), '[data-testid=contentList] img'),
    );
    await page.waitForTimeout(LOOKING_AT_ALBUM_MS);
    const photo = page.getByTestId('contentList').locator('img').first();
    viewer.push(
      await openPicture(browser, page, () => photo.click({ delay: 80 }), '[data-testid=galleryPager] img'),
    );
    await close();
  }
  judge('An album', album, ALBUM_LIMIT);
  judge('The viewer', viewer, VIEWER_LIMIT);
}

void main();
