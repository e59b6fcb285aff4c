import type { Page } from '@playwright/test';
import { expect, test } from './lumoraTest';
import { ERROR, said } from './viewerSteps';

const clip = (seconds: number) => `service/fixtures/clip-${seconds}s.mp4`;

async function openGallery(page: Page, files: string[]) {
  await page.goto(`${new URL(page.url()).origin}/app/?catalogue`);
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose files').click();
  await (await chooser).setFiles(files);
}

async function drag(page: Page, from: number, to: number) {
  await page.mouse.move(from, 300);
  await page.mouse.down();
  await page.mouse.move(to, 310, { steps: 6 });
  await page.mouse.up();
}

const pageAt = (page: Page, index: number) => page.getByTestId(`galleryPage${index}`);

test('plays one video at a time: until its end, a touch or the next page', async ({ page }) => {
  await openGallery(page, [clip(2), clip(10)]);
  const video = page.locator('video');
  const play = page.getByRole('button', { name: 'Play video' });
  await play.click();
  await expect(video).toHaveJSProperty('paused', false);
  await expect(play).toBeHidden();
  await expect(play).toBeVisible();
  await expect(video).toHaveJSProperty('currentTime', 0);

  await drag(page, 350, 50);
  await expect(pageAt(page, 1)).toBeInViewport({ ratio: 0.99 });
  await expect(video).toHaveCount(0);
  await play.click();
  await expect(video).toHaveJSProperty('paused', false);
  await page.getByRole('button', { name: 'Pause video' }).click();
  await expect(video).toHaveJSProperty('paused', true);
  await play.click();
  await page.getByTestId('thumb0').click();
  await expect(pageAt(page, 0)).toBeInViewport({ ratio: 0.99 });
  await expect(video).toHaveCount(0);
});

test('moves a zoomed picture to its edge, and from there turns the page', async ({ page }) => {
  await openGallery(page, [clip(2), clip(10)]);
  const width = async (index: number) => (await pageAt(page, index).boundingBox())?.width ?? 0;
  await expect(pageAt(page, 0)).toBeVisible();
  await page.getByTestId('galleryPager').dblclick({ position: { x: 200, y: 250 } });
  await expect.poll(() => width(0)).toBeGreaterThan(700);

  await drag(page, 350, 20);
  await expect.poll(async () => Math.round((await pageAt(page, 0).boundingBox())?.x ?? 0)).toBeLessThan(-380);
  await expect(pageAt(page, 1)).not.toBeInViewport();
  await drag(page, 350, 50);
  await expect(pageAt(page, 1)).toBeInViewport({ ratio: 0.99 });
  await expect.poll(() => width(0)).toBe(390);
});

test('a video that breaks says so and can be played again', async ({ page }) => {
  await openGallery(page, [clip(10)]);
  const play = page.getByRole('button', { name: 'Play video' });
  await play.click();
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.src = 'data:video/mp4,';
  });
  await said(page, ERROR);
  await play.click();
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
});

test('a pause that overtakes the start of a video is no error', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', error => errors.push(error));
  await openGallery(page, [clip(10)]);
  await page.getByRole('button', { name: 'Play video' }).click();
  await page.locator('video').evaluate(async (video: HTMLVideoElement) => {
    // As the player does on a double tap: it keeps no promise, and the video has no data yet.
    video.load();
    void video.play();
    video.pause();
    await new Promise(later => setTimeout(later, 200));
  });
  expect(errors).toEqual([]);
});
