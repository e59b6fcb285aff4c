/*
 * Makes albums in two ways, from a link that opens the form and from the plus button, and compares
 * the service's playlists with what the screen says. Both journeys try a taken name first and end
 * on a double click that must leave one album, the second after a response that got lost on the
 * way.
 */
import type { Page } from '@playwright/test';
import { expect, openLogin, signIn, test } from './lumoraTest';

/** Who reads a message is slower than the pause in which a button ignores a second press. */
async function read(page: Page, text: string) {
  const message = page.getByText(text).first();
  await expect(message).toBeVisible();
  await expect(message).toBeHidden();
}

test('a new album with a name, a photo and a frame stands in the list', async ({ page, service }) => {
  await openLogin(page);
  const photo = { name: 'lake.jpg', mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg' }) };
  await signIn(page, 'hannah');
  // The list must be there before the link is sent, so that the link meets a signed-in
  // application.
  await expect(page.getByText('Brooks Family')).toBeVisible();
  service.desk.send('link', { url: 'lumora://createplaylist' });

  // The case differs from that of the existing Brooks Family, and the name must count as taken all
  // the same.
  await page.getByTestId('tiPlaylistName').fill('brooks family');
  // The wait starts before the click, or the dialogue could open unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('gallerySource').click();
  await (await chooser).setFiles(photo);
  await page.getByTestId('PhotoSend').click();
  await page.getByTestId('Confirm').click();
  await read(page, 'That album name already exists');

  await page.getByTestId('tiPlaylistName').last().fill('Summer at the lake');
  // These two presses turn frames off, which leaves Living Room as the one that shows the album at
  // the end.
  await page.getByRole('switch', { name: 'Kitchen' }).click();
  await page.getByRole('switch', { name: "Ruth's Bedroom" }).click();
  await page.getByTestId('Confirm').dblclick();

  await expect(page.getByTestId('Confirm')).toBeHidden();
  // It stands on the page of all albums and on that of the standard ones.
  await expect(page.getByText('Summer at the lake').first()).toBeVisible();
  const albums = service.world.playlists.filter(({ name }) => name === 'Summer at the lake');
  expect(albums).toHaveLength(1);
  // The photo may arrive after the album itself, hence the poll.
  await expect.poll(() => albums[0]?.items.length).toBe(1);
  const onFrames = service.world.frames.filter(frame => frame.playlistIds.includes(albums[0]?.id ?? 0));
  expect(onFrames.map(({ name }) => name)).toEqual(['Living Room']);
});

test('an album whose first response was lost is made once, and gets its photo', async ({ page, service }) => {
  await openLogin(page);
  const photo = { name: 'lake.jpg', mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg' }) };
  await signIn(page, 'hannah');
  await page.getByTestId('plusButton').click();
  await page.getByTestId('LumoraAlbums').click();
  await page.getByTestId('tiAlbumName').fill('BROOKS family');
  await page.getByTestId('Change').click();
  await expect(page.getByText('That album name already exists')).toBeVisible();
  await page.getByTestId('tiAlbumName').fill('Winter');
  await page.getByTestId('tiAlbumName').press('Enter');
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('gallerySource').click();
  await (await chooser).setFiles(photo);
  await page.getByTestId('PhotoSend').click();

  // Not a fault of the service: the browser itself would ask a second time.
  await page.route('**/v3/playlists', async route => {
    // `fetch` lets the service make the album; `abort` then keeps the response from the page,
    // which sees a failed connection.
    await route.fetch();
    await page.waitForTimeout(1000);
    await route.abort();
  });
  await page.getByTestId('done').click();
  await page.getByText('Loading...').last().waitFor();
  await page.keyboard.press('Escape');
  await read(page, 'No Internet Connection');
  // From here the requests reach the service again, and the second try meets a Winter that already
  // exists there.
  await page.unroute('**/v3/playlists');
  await page.getByTestId('done').dblclick();
  await expect(page.getByText('You have created a standard album')).toBeVisible();
  await expect(page.getByTestId('done')).toBeHidden();
  const albums = service.world.playlists.filter(({ name }) => name === 'Winter');
  expect(albums).toHaveLength(1);
  await expect.poll(() => albums[0]?.items.length).toBe(1);
});
