import type { Page } from '@playwright/test';
import type { Service } from '../service/startService';
import { findPerson } from '../service/world/findRecords';
import { seedAlbum, seedPlaylist } from '../service/world/seedRecords';
import { expect, openLogin, signIn, test } from './lumoraTest';

/** Elena's frame plays an album of her own, one of Sam's and, from now on, a long and an empty one. */
function fillFrame({ world }: Service) {
  const elena = findPerson(world, 'elena');
  const frame = world.frames.find(({ name }) => name === 'Sunroom');
  if (!elena || !frame) throw new Error('There is no such frame');
  const pictures = seedAlbum(world, elena, { title: 'Long', daysAgo: 1, count: 130, kinds: ['beach'] });
  frame.playlistIds.push(
    seedPlaylist(world, elena, 'Long', pictures).id,
    seedPlaylist(world, elena, 'Bare', []).id,
  );
  const items = world.playlists
    .filter(({ id }) => frame.playlistIds.includes(id))
    .flatMap(each => each.items);
  return items.length;
}

async function openAllAlbums(page: Page, look = '') {
  if (look) await page.goto(`${page.url()}${look}`);
  await openLogin(page);
  await signIn(page, 'elena');
  await page.getByTestId('tabFrames').click();
  await page.getByText("George Marsh's gift").click();
  await page.getByText('Sunroom').click();
  await page.getByTestId('frameTitle').click();
  await page.getByTestId('frameRow').filter({ hasText: 'Sunroom' }).click();
  await page.getByTestId('framePicture').click();
  return page.getByTestId('frameSections');
}

for (const look of ['', '?platform=ios']) {
  test(`all albums of a frame come in batches, fold away and open one by one ${look}`, async ({
    page,
    service,
  }) => {
    const total = fillFrame(service);
    const list = await openAllAlbums(page, look);
    const retry = list.getByText('Retry');
    await expect(page.getByTestId('allPlaylistTitle')).toContainText(String(total));
    await list.getByRole('button', { name: /Island Summers/, expanded: true }).click();
    await expect(list.getByText('Sam Marsh')).toBeInViewport();

    await list.getByRole('button', { name: 'Climbing Club: Go to album' }).click();
    await expect(page.getByText(/^Owned by Sam/)).toBeVisible();
    await expect(page.getByTestId('contentList').locator('img')).toHaveCount(12);
    await page.getByText('View Only').click();
    await expect(page.getByText(/ask its owner to invite you/)).toBeVisible();
    await page.getByText('Close', { exact: true }).click();
    await page.getByRole('button', { name: 'Go back' }).last().click();

    // A batch that fails is asked for again when the user goes on, or presses for it where the list ends.
    service.desk.addFault({ path: 'slides?offset', status: 500, delay: look ? 3000 : 0 });
    await expect(async () => {
      await list.evaluate(element => element.scrollBy(0, 500));
      if (await retry.isVisible()) await retry.click({ timeout: 1000 });
      await expect(list.getByText('Maximum 2000 items per album.')).toBeInViewport({ timeout: 200 });
    }).toPass({ timeout: 60_000, intervals: [50] });
    expect(service.desk.pendingFaults()).toEqual([]);
    await expect(list.getByTestId('placeholderCell')).toHaveCount(0);
    const sizes = service.desk.requests.flatMap(
      ({ url }) => /shared-frames.*size=(\d+)/.exec(url)?.[1] ?? [],
    );
    expect(Math.max(...sizes.map(Number))).toBe(50);
  });
}

test('photos for a frame begin with the picker when it plays an album of the user', async ({ page }) => {
  await openAllAlbums(page);
  const files = page.waitForEvent('filechooser');
  await page.getByTestId('btnAddPhotosAndVideos').click();
  expect((await files).isMultiple()).toBe(true);
});
