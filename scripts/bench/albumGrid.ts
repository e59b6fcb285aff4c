import { type Browser, chromium, type Page } from '@playwright/test';
import { openLogin, signIn } from '../../journeys/lumoraTest';
import { pageResponse } from '../../service/playlists/playlistResponses';
import { startService } from '../../service/startService';
import { findChromium } from '../findChromium';
import { report } from './support/report';
import { workOfPage } from './support/workOfPage';

// Scrolls through an album of 2,000 photos, and through a plain page that shows the same thumbnails.
// Build the application first; LUMORA_DIST names the folder of another build.

const ALBUM = 'Every Photo We Have';
const SCREEN = { width: 390, height: 844 };
const MOST_CELLS = 100;
const LONGEST_FRAME = 50;

interface Ride {
  frames: number[];
  cells: number;
  way: number;
}

/** Text, since the compiler would add helpers that the page does not know. */
const ride = `async list => {
  const frames = [];
  let cells = 0;
  let resting = 0;
  let last = await new Promise(requestAnimationFrame);
  while (resting < 90) {
    const before = list.scrollTop;
    list.scrollTop += 60;
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    last = now;
    resting = list.scrollTop === before ? resting + 1 : 0;
    cells = Math.max(cells, list.querySelectorAll('img').length);
  }
  return { frames, cells, way: list.scrollTop };
}`;

async function measure(browser: Browser, page: Page) {
  await page.getByTestId('contentList').locator('img').first().waitFor();
  await page.waitForTimeout(1000);
  let result: Ride = { frames: [], cells: 0, way: 0 };
  const work = await workOfPage(browser, page, async () => {
    result = await page.evaluate<Ride>(`(${ride})(document.querySelector('[data-testid=contentList]'))`);
  });
  const { frames, cells, way } = result;
  const task = Math.round(Math.max(...work));
  const sorted = frames.toSorted((a, b) => b - a);
  const at = (share: number) => Math.round(sorted[Math.floor(sorted.length * share)] ?? 0);
  const slow = frames.filter(frame => frame > LONGEST_FRAME).length;
  const figure = `frames: median ${at(0.5)} ms, 95 in 100 within ${at(0.05)} ms, ${slow} of ${frames.length} over ${LONGEST_FRAME} ms`;
  return { cells, way, task, figure };
}

/** The same photos in the same places, without an application around them. */
const plainPage = (urls: string[]) => {
  const side = SCREEN.width / 3;
  const picture = (url: string, index: number) =>
    `<img loading="lazy" src="${url.replaceAll('&', '&amp;')}" style="position:absolute;object-fit:cover;` +
    `width:${side - 2}px;height:${side - 2}px;left:${(index % 3) * side}px;top:${Math.floor(index / 3) * side}px">`;
  return (
    `<body style="margin:0"><div data-testid="contentList" style="position:relative;height:100vh;overflow:auto">` +
    `${urls.map(picture).join('')}</div>`
  );
};

async function main() {
  const service = await startService();
  const executablePath = findChromium();
  const browser = await chromium.launch({ executablePath });

  const seeded = service.world.playlists.find(({ name }) => name === ALBUM);
  if (!seeded) throw new Error(`There is no album "${ALBUM}"`);
  const { slides } = pageResponse(service.world, service.origin, seeded);
  const plain = await browser.newPage({ viewport: SCREEN });
  await plain.goto(service.origin);
  await plain.setContent(plainPage(slides.map(({ thumbnailUrl }) => thumbnailUrl)));
  const bare = await measure(browser, plain);
  await plain.close();

  const page = await browser.newPage({ viewport: SCREEN });
  await page.goto(`${service.origin}/app/`);
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByLabel(ALBUM, { exact: true }).first().click();
  const album = await measure(browser, page);
  await browser.close();
  await service.close();

  report(
    'Pictures at once',
    `${album.cells} on ${Math.round(album.way)} px`,
    `at most ${MOST_CELLS}`,
    album.cells <= MOST_CELLS,
  );
  // Frames also wait for whatever else this computer does, so the limit is for the page's own work.
  report(
    'Longest work while scrolling',
    `${album.task} ms; ${album.figure}`,
    `at most ${LONGEST_FRAME} ms; a page of bare pictures ${bare.task} ms; ${bare.figure}`,
    album.task <= LONGEST_FRAME,
  );
}

void main();
