import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { changeBadge } from '../service/notifications/badges';
import { addPictures, orderedItems } from '../service/playlists/playlistItems';
import { findPerson } from '../service/world/findRecords';
import { makePicture } from '../service/world/makePicture';
import { expect, openLogin, signIn, test } from './lumoraTest';
import { arrive, looks } from './people';
import { photoCells } from './photoCells';

async function openAlbum(page: Page, name: string) {
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByLabel(name, { exact: true }).first().click();
  await expect(page.getByTestId('contentList').locator('img').first()).toBeVisible();
}

const file = async (name: string, background: string) => ({
  name,
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 800, height: 600, channels: 3, background } })
    .jpeg()
    .toBuffer(),
});

async function sendIntoOpenAlbum(page: Page) {
  await page.getByTestId('btnAddPhotosAndVideos').click();
  const dialogue = page.waitForEvent('filechooser');
  await page.getByTestId('btnPhotos').click();
  await (await dialogue).setFiles([await file('red.jpg', 'firebrick'), await file('green.jpg', 'seagreen')]);
  await page.getByTestId('PhotoSend').click();
}

test('photos that are added to an open album stand in it by themselves', async ({ page }) => {
  await openAlbum(page, 'Living Room');
  const photos = page.getByTestId('contentList').getByRole('button');
  const first = await photos.first().getByRole('img').getAttribute('src');
  await sendIntoOpenAlbum(page);
  await expect(photos.nth(2).getByRole('img')).toHaveAttribute('src', first ?? '');
  await expect(page.getByText('52', { exact: true }).last()).toBeVisible();
});

test('a photo that is looked at stays in its place when somebody adds others', async ({ page, service }) => {
  await openAlbum(page, 'Every Photo We Have');
  const list = page.getByTestId('contentList');
  const scrollDown = () => list.evaluate(element => element.scrollBy(0, 2000));
  await expect
    .poll(() => scrollDown().then(() => list.evaluate(({ scrollTop }) => scrollTop)))
    .toBeGreaterThan(9000);
  await page.waitForTimeout(500);
  const inView = () =>
    page.evaluate(() => {
      const cell = document.elementFromPoint(195, 420)?.closest('[role=button]');
      const name = cell?.querySelector('img')?.src.split('?')[0];
      return [name, Math.round(cell?.getBoundingClientRect().top ?? 0)];
    });
  const before = await inView();

  const hannah = findPerson(service.world, 'hannah');
  const album = service.world.playlists.find(({ name }) => name === 'Every Photo We Have');
  if (!hannah || !album) throw new Error('Nobody has this album');
  album.items.splice(0, 100);
  addPictures(
    service.world,
    hannah,
    album,
    Array.from({ length: 3 }, () => makePicture(service.world, hannah, {})),
  );
  const refresh = page.waitForResponse(response => response.url().includes('offset=0&size=50'));
  changeBadge(service.world, hannah, { unseenPlaylistUpdate: [String(album.id)] });
  await refresh;
  await page.waitForTimeout(1500);
  expect(await inView()).toEqual(before);
});

test('photos are removed from an album, and the others put into an order', async ({ page, service }) => {
  await openAlbum(page, 'Living Room');
  const ids = () => {
    const album = service.world.playlists.find(({ name }) => name === 'Living Room');
    return album ? orderedItems(album).map(({ id }) => id) : [];
  };
  const photos = photoCells(page.getByTestId('contentList'));
  const [first, second, third, fourth, fifth, ...others] = ids();
  await page.getByTestId('btnMore').last().click();
  await page.getByTestId('RemovePhotos').click();
  await photos.nth(0).click();
  await photos.nth(2).click();
  await page.getByText('Remove (2)').click();
  await page.getByText('Remove from album').click();
  await page.getByText('Remove', { exact: true }).click();
  await expect.poll(ids).toEqual([second, fourth, fifth, ...others]);

  await page.getByTestId('btnMore').last().click();
  await page.getByTestId('ArrangePhotos').click();
  await page.getByTestId('SortCustom').click();
  await expect(page.getByTestId('btnSaveOrder')).toBeVisible();
  await page.waitForTimeout(500);
  await photos.nth(0).hover();
  const overList = page.locator('img:not([data-testid="contentList"] img)');
  const before = await overList.count();
  await page.mouse.down();
  // The photo has been picked up.
  await expect(overList).toHaveCount(before + 1);
  await page.mouse.move(200, 120, { steps: 5 });
  await photos.nth(2).hover();
  await page.mouse.up();
  // The back key must not lose the new order without a word.
  await page.goBack();
  await page.getByText('Stay Here').click();
  await page.getByTestId('btnSaveOrder').click();
  await expect.poll(ids).toEqual([fourth, fifth, second, ...others]);
  expect(ids()).not.toContain(first);
  expect(ids()).not.toContain(third);
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('two taps on "Permanent delete" leave the question that follows open', async ({ page, service }) => {
    // The taps come at their time however slow the machine is.
    await page.clock.install();
    await openAlbum(page, 'Living Room');
    await page.getByTestId('btnMore').last().click();
    await page.getByTestId('RemovePhotos').click();
    await photoCells(page.getByTestId('contentList')).first().click();
    const album = service.world.playlists.find(({ name }) => name === 'Living Room');
    const before = album?.items.length;
    const browser = await page.context().newCDPSession(page);
    for (const pause of [150, 250, 350]) {
      await page.getByTestId('btnRemove').click();
      const row = page.getByText('Permanent delete', { exact: true });
      await row.click({ trial: true });
      const { x = 0, y = 0, width = 0, height = 0 } = (await row.boundingBox()) ?? {};
      // "Delete" appears here.
      const finger = { x: x + width * 0.8, y: y + height / 2 };
      await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
      await page.touchscreen.tap(finger.x, finger.y);
      await page.clock.runFor(pause);
      await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [finger] });
      await page.clock.runFor(250);
      await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
      await page.clock.resume();
      await expect(page.getByText('Delete', { exact: true })).toBeVisible();
      await page.getByText('Cancel', { exact: true }).click();
    }
    expect(album?.items).toHaveLength(before ?? 0);
  });
});

test('an album is read again when it is pulled down', async ({ page }) => {
  await openAlbum(page, 'Brooks Family');
  await page.waitForTimeout(1000);
  const refresh = page.waitForRequest(request => request.url().includes('offset=0&size=48'));
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 480, { steps: 10 });
  await page.mouse.up();
  await refresh;
  await expect(page.getByTestId('contentList')).toBeInViewport();
});

test('a photo opens over the whole page with its caption, and leads back to the album', {
  tag: '@slowLine',
}, async ({ page }) => {
  await openAlbum(page, 'This Week');
  const photos = page.getByTestId('contentList').getByRole('button');
  await photos.filter({ hasText: '00:10' }).click();
  await expect(page.getByTestId('viewerCaption')).toHaveText('The tide coming in');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByTestId('viewerCaption')).toHaveCount(0);
  await expect(page.getByTestId('galleryPager')).toBeInViewport();
  await page.getByTestId('navBtnxclose').click();
  await expect(page.getByTestId('galleryPager')).toHaveCount(0);
  await expect(photos.first()).toBeInViewport();
});

test('all that was chosen is removed although the list is read again meanwhile', async ({
  page,
  service,
}) => {
  const { world } = service;
  const hannah = findPerson(world, 'hannah');
  const album = world.playlists.find(({ name }) => name === 'Living Room');
  if (!hannah || !album) throw new Error('The album is missing');
  addPictures(
    world,
    hannah,
    album,
    Array.from({ length: 80 }, () => makePicture(world, hannah, {})),
  );
  await openAlbum(page, 'Living Room');
  await page.getByTestId('btnMore').last().click();
  await page.getByTestId('RemovePhotos').click();
  await page.getByTestId('btnSelectAll').click();
  await page.getByTestId('btnRemove').click();
  await page.getByText('Remove from album').waitFor();
  const firstPage = page.waitForResponse(/v4\/playlists\/\d+\?offset=0/);
  changeBadge(world, hannah, { unseenPlaylistUpdate: [album.id] });
  await firstPage;
  await page.getByText('Remove from album').click();
  await page.getByText('Remove', { exact: true }).click();
  await expect(page.getByText('Items removed.')).toBeVisible();
  expect(album.items).toEqual([]);
});

test('during an upload Remove waits, and the strip says why', async ({ page, service }) => {
  await openAlbum(page, 'Living Room');
  service.desk.addFault({ path: 'v3/photos/upload', delay: 60_000, times: 2 });
  await sendIntoOpenAlbum(page);
  await page.getByTestId('btnMore').last().click();
  await page.getByTestId('RemovePhotos').click();
  await photoCells(page.getByTestId('contentList')).first().click();
  await expect(page.getByText('view progress').last()).toBeInViewport();
  await page.getByTestId('btnRemove').click({ force: true });
  await expect(page.getByTestId('btnRemove')).toBeDisabled();
  await expect(page.getByTestId('btnRemove')).toHaveText('Remove (1)');
});

test('a caption is said to be added only when the service has it', async ({ page, service }) => {
  await openAlbum(page, 'Living Room');
  const album = service.world.playlists.find(({ name }) => name === 'Living Room');
  const picture = service.world.pictures.get(album?.items[0]?.pictureId ?? 0);
  const params = { content: { dbId: picture?.id }, category: 'zyr', contentGroupId: album?.id };
  service.desk.send('page', { name: 'AddOrUpdateCaption', params });
  service.desk.addFault({ path: '/caption/', status: 500 });
  const field = page.getByTestId('tiAddOrEditCaption');
  await field.fill('At the lake');
  await field.press('Enter');
  await expect(page.getByText('An error has occurred')).toBeVisible();
  expect(await page.getByText('Caption added').count()).toBe(0);
  await expect(page.getByText('An error has occurred')).toHaveCount(0);
  await field.press('Enter');
  await expect(page.getByText('Caption added')).toBeVisible();
  expect(picture?.caption).toBe('At the lake');
});

for (const look of looks) {
  test(`a photo that is opened while the next page loads leaves that page to come (${look})`, async ({
    page,
    service,
  }) => {
    await arrive(page, service, 'hannah', look);
    const letCome = service.desk.holdBack('offset=48');
    await page.getByLabel('Living Room', { exact: true }).first().click();
    const grid = page.getByTestId('contentList');
    const last = photoCells(grid, { name: /^48 of 48/ });
    await expect(async () => {
      await grid.evaluate(element => element.scrollBy(0, 2000));
      await expect(last).toBeVisible({ timeout: 1000 });
    }).toPass();
    await last.click();
    await expect(page.getByTestId('galleryPager')).toBeVisible();
    // Whoever wants the page has asked by now, and would have asked again.
    await page.waitForTimeout(1000);
    letCome();
    await page.keyboard.press('ArrowRight');
    await expect(page.getByTestId('galleryPage48')).toBeInViewport();
  });
}
