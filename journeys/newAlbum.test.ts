import { expect, openLogin, signIn, test } from './lumoraTest';

test('a new album with a name, a photo and a frame stands in the list', async ({ page, service }) => {
  await openLogin(page);
  const photo = { name: 'lake.jpg', mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg' }) };
  await signIn(page, 'hannah');
  await expect(page.getByText('Brooks Family')).toBeVisible();
  service.desk.send('link', { url: 'lumora://createplaylist' });

  await page.getByTestId('tiPlaylistName').fill('brooks family');
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('gallerySource').click();
  await (await chooser).setFiles(photo);
  await page.getByTestId('PhotoSend').click();
  await page.getByTestId('Confirm').click();
  await expect(page.getByText('That album name already exists')).toBeVisible();

  await page.getByTestId('tiPlaylistName').last().fill('Summer at the lake');
  await page.getByRole('switch', { name: 'Kitchen' }).click();
  await page.getByRole('switch', { name: "Ruth's Bedroom" }).click();
  await page.getByTestId('Confirm').dblclick();

  await expect(page.getByTestId('Confirm')).toBeHidden();
  // It stands on the page of all albums and on that of the standard ones.
  await expect(page.getByText('Summer at the lake').first()).toBeVisible();
  const albums = service.world.playlists.filter(({ name }) => name === 'Summer at the lake');
  expect(albums).toHaveLength(1);
  await expect.poll(() => albums[0]?.items.length).toBe(1);
  const onFrames = service.world.frames.filter(frame => frame.playlistIds.includes(albums[0]?.id ?? 0));
  expect(onFrames.map(({ name }) => name)).toEqual(['Living Room']);
});
