/*
 * Drives the app's catalogue page, where the controls stand in groups found by test id, and checks
 * how they look, what they are called and how they answer keys, mouse and fingers. Each test opens
 * the catalogue for itself through one helper, which needs a page that already stands on the
 * service's address. From there most steps act on one group and then wait for a visible result,
 * since the controls animate. The first test keeps pictures for people to compare and fails by
 * itself only on a page error or a missing dialogue.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './lumoraTest';

/**
 * Builds the address from the origin of the page that is open, so a blank page will not do. It
 * returns once the colours are visible, and the tests may act straight away.
 */
const openCatalogue = async (page: Page, look = 'android') => {
  await page.goto(`${new URL(page.url()).origin}/app/?catalogue&platform=${look}`);
  await expect(page.getByTestId('Colours')).toBeVisible();
};
const choose = (page: Page, name: string) =>
  page.getByTestId('switches').getByText(name, { exact: true }).click();

for (const look of ['android', 'ios']) {
  test(`every control draws in the look of ${look}, for people to compare`, async ({ page }, testInfo) => {
    // Listening starts before the catalogue loads, so errors thrown while it first draws are
    // caught too. They are judged at the end, when the pictures have been kept.
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    const keepPicture = async (name: string) => {
      const path = testInfo.outputPath(`${name}.png`);
      await page.screenshot({ path });
      testInfo.attachments.push({ name, path, contentType: 'image/png' });
    };
    await openCatalogue(page, look);
    for (const group of ['Buttons', 'Fields', 'Pickers', 'Toasts', 'Display']) {
      await page.getByTestId(group).evaluate(element => element.scrollIntoView());
      await keepPicture(group);
    }
    await choose(page, 'de');
    await page.getByTestId('Dialogs').getByText('Question', { exact: true }).click();
    await expect(page.getByRole('dialog', { name: 'Album löschen' })).toBeInViewport({ ratio: 1 });
    await keepPicture('Question in German');
    expect(errors).toEqual([]);
  });
}

test('every control has a spoken name', async ({ page }) => {
  await openCatalogue(page);
  for (const role of ['button', 'checkbox', 'slider', 'switch', 'tab', 'textbox'] as const) {
    await expect(page.getByRole(role).first()).toBeAttached();
    // A role without any element would also count zero nameless ones, so the line above first
    // demands that one exists.
    await expect(page.getByRole(role, { name: /^$/ })).toHaveCount(0);
  }
});

test('the space bar works marks, switches and tabs', async ({ page }) => {
  await openCatalogue(page);
  const pickers = page.getByTestId('Pickers');
  const controls = [
    pickers.getByRole('switch', { name: 'Off' }),
    pickers.getByRole('checkbox', { name: 'The other' }),
  ];
  for (const control of controls) {
    await control.press('Space');
    await expect(control).toBeChecked();
  }
  const tab = page.getByTestId('Paging').getByRole('tab', { name: 'Shop' }).first();
  await tab.press('Space');
  await expect(tab).toHaveAttribute('aria-selected', 'true');
});

test('text size and language change at once, on the page that is open', async ({ page }) => {
  await openCatalogue(page);
  const sample = page.getByTestId('Texts').getByText('body', { exact: true }).first();
  // The page opens in the large size: the press on 'Large text' takes 17.6 px down to 16 px, so
  // the switch is labelled with the state that it leaves.
  await expect(sample).toHaveCSS('font-size', '17.6px');
  await choose(page, 'Large text');
  await expect(sample).toHaveCSS('font-size', '16px');
  await choose(page, 'ja');
  await expect(page.getByTestId('Buttons').getByText('キャンセル')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'ja');
});

test('the carousel follows a swipe, a tap, the keyboard and a finger on its dots', async ({ page }) => {
  await openCatalogue(page);
  const shows = (number: number) => expect(page.getByText(`Page ${number} of 5`)).toBeVisible();
  const text = page.getByText('Page 1 of 5');
  await text.scrollIntoViewIfNeeded();
  // Measured after scrolling, because the box is relative to the viewport. All gestures on the
  // pages use this height, 100 px below the top of the text.
  const y = ((await text.boundingBox())?.y ?? 0) + 100;

  await page.mouse.move(350, y);
  await page.mouse.down();
  // The mouse travels 290 px to the left in eight moves, which turns one page on. The tap near the
  // right edge then turns another, from 2 to 3.
  await page.mouse.move(60, y, { steps: 8 });
  await page.mouse.up();
  await shows(2);
  await page.touchscreen.tap(350, y);
  await shows(3);

  const dots = page.getByTestId('Paging').locator('[role=slider]');
  await dots.press('ArrowLeft');
  await shows(2);
  await expect(dots).toHaveAttribute('aria-valuetext', '2 / 5');
  const strip = await dots.boundingBox();
  if (!strip) throw new Error('There are no dots');
  await page.mouse.move(strip.x + 30, strip.y + 16);
  await page.mouse.down();
  await page.waitForTimeout(100);
  // The finger goes 70 px to the right along the dots and must end at the last page, 5, although
  // it set out from page 2.
  await page.mouse.move(strip.x + 100, strip.y + 16, { steps: 5 });
  await page.mouse.up();
  await shows(5);
});

test('a finger pulls a sheet down', async ({ page }) => {
  await openCatalogue(page);
  await page.getByTestId('Dialogs').getByText('Actions', { exact: true }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeInViewport({ ratio: 1 });
  // Too soon a touch is taken for the second of a double tap.
  await sheet.click({ trial: true });
  const top = (await sheet.boundingBox())?.y ?? 0;
  // Playwright's touchscreen can only tap, so the pull is sent through the DevTools protocol,
  // which needs Chromium.
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: number[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(y => ({ x: 200, y })) });
  await touch('touchStart', top + 25);
  // Eight moves of 15 px each, the last one 120 px below the place where the finger came down.
  for (let way = 15; way <= 120; way += 15) await touch('touchMove', top + 25 + way);
  await touch('touchEnd');
  await expect(sheet).toBeHidden();
});

test('a speech bubble follows its control and goes with a touch elsewhere, which counts', async ({
  page,
}) => {
  await openCatalogue(page);
  const samples = page.getByTestId('Tooltips');
  const target = samples.getByText('bottom', { exact: true });
  const bubble = page.getByTestId('tooltip');
  const gap = async () => ((await bubble.boundingBox())?.y ?? 0) - ((await target.boundingBox())?.y ?? 0);
  await target.evaluate(element => element.scrollIntoView({ block: 'center' }));
  await target.click();
  await expect(bubble).toHaveText('Assign your albums here.');
  // The bubble drifts to its place while it fades in; a gap measured on the way is not the one that it keeps.
  await expect(bubble.locator('..')).toHaveCSS('opacity', '1');
  const before = await gap();
  expect(before).toBeGreaterThan(20);
  const top = async () => (await target.boundingBox())?.y ?? 0;
  const topBefore = await top();
  await page.mouse.wheel(0, 100);
  // The page must really have scrolled before the gap is compared; otherwise the next check could
  // pass on a page that has not moved yet.
  await expect.poll(top).toBeLessThan(topBefore - 50);
  await expect.poll(async () => Math.abs((await gap()) - before)).toBeLessThan(2);

  // One press does two things: it closes the bubble, and it still works the switch, whose label
  // then reads 'Normal text'.
  await choose(page, 'Large text');
  await expect(bubble).toHaveCount(0);
  await expect(page.getByTestId('switches').getByText('Normal text')).toBeVisible();
});
