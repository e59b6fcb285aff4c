import type { Browser, Page } from '@playwright/test';
import { median } from './median';
import { slowly } from './slowly';
import { workOfPage } from './workOfPage';

/** Text, since the compiler would add helpers that the page does not know. */
const layOutRows = `(() => {
  const list = document.createElement('div');
  const names = [];
  for (let index = 0; index < 1000; index += 1) {
    const row = document.createElement('div');
    row.style.cssText = 'display: flex; padding: ' + (index % 7) + 'px';
    row.textContent = JSON.stringify({ index, name: 'Row ' + index });
    names.push(JSON.parse(row.textContent).name);
    list.append(row);
  }
  document.body.append(list);
  names.sort();
  list.getBoundingClientRect();
  list.remove();
})()`;

/** In a new page, since code that has run before is faster, and what a press opens has not. */
async function workOfRows(browser: Browser) {
  const page = await browser.newPage();
  const work = await slowly(page, () => workOfPage(browser, page, () => page.evaluate(layOutRows)));
  await page.close();
  return Math.max(...work);
}

/**
 * What the page computes for an action, in multiples of what 1000 plain rows take just before and after. Milliseconds
 * would also tell how fast the machine is.
 */
export async function relativeWork(browser: Browser, page: Page, action: () => Promise<void>) {
  const rows: number[] = [];
  for (let run = 0; run < 3; run += 1) rows.push(await workOfRows(browser));
  const work = await slowly(page, () => workOfPage(browser, page, action));
  for (let run = 0; run < 2; run += 1) rows.push(await workOfRows(browser));
  return work.reduce((sum, each) => sum + each, 0) / median(rows);
}
