import { chromium } from '@playwright/test';
import { startService } from '../../service/startService';
import { findChromium } from '../findChromium';
import { report } from './support/report';
import { workOfPage } from './support/workOfPage';

// Drags the carousel and opens a sheet over the catalogue, whose hundreds of controls are all rendered at once.
// Build the application first; LUMORA_DIST names the folder of another build.

const FRAME = 1000 / 60;

/** The drawing with which a movement begins may take longer, and so may one collection of garbage. */
const MOST_LONG = 2;

function judge(name: string, work: number[]) {
  const long = work.filter(time => time > FRAME).length;
  const [first = 0, second = 0] = work.toSorted((a, b) => b - a);
  const figure = `${long} pieces of work longer than a frame, ${first.toFixed(0)} and ${second.toFixed(0)} ms the longest`;
  report(name, figure, `at most ${MOST_LONG} over ${FRAME.toFixed(0)} ms`, long <= MOST_LONG);
}

async function main() {
  const service = await startService();
  const executablePath = findChromium();
  const browser = await chromium.launch({ executablePath });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${service.origin}/app/?catalogue`);
  await page.getByTestId('Colours').waitFor();
  // These never rest and would be measured with whatever moves.
  await page.evaluate(`document.querySelector('[data-testid=Animations]').remove()`);

  const carousel = page.getByText('Page 1 of 5');
  await carousel.scrollIntoViewIfNeeded();
  await page.waitForTimeout(2000);
  const top = (await carousel.boundingBox())?.y ?? 0;
  const dragged = await workOfPage(browser, page, async () => {
    await page.mouse.move(350, top + 100);
    await page.mouse.down();
    for (let x = 345; x > 50; x -= 5) await page.mouse.move(x, top + 100);
    await page.mouse.up();
    await page.getByText('Page 2 of 5').waitFor();
    await page.waitForTimeout(800);
  });
  judge('Dragging the carousel', dragged);

  const button = page.getByTestId('Dialogs').getByText('Actions', { exact: true });
  await button.scrollIntoViewIfNeeded();
  await page.waitForTimeout(500);
  const opened = await workOfPage(browser, page, async () => {
    await button.click();
    await page.getByRole('dialog').waitFor();
    await page.waitForTimeout(500);
  });
  judge('Opening a sheet', opened);
  await browser.close();
  await service.close();
}

void main();
