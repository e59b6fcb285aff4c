import { join } from 'node:path';
import sharp from 'sharp';
import { expect, openLogin, signIn, test } from './lumoraTest';

const clip = join(__dirname, '../service/fixtures/clip-2s.mp4');

test('what the owner sends comes by itself to a member who has the album open', async ({
  page,
  service,
  browser,
}) => {
  const context = await browser.newContext();
  const members = await context.newPage();
  await members.goto(`${service.origin}/app/`);
  for (const [phone, name] of [
    [page, 'hannah'],
    [members, 'ruth'],
  ] as const) {
    await openLogin(phone);
    await signIn(phone, name);
    await phone.getByRole('button', { name: 'Brooks Family', exact: true }).click();
    await expect(phone.getByText('22', { exact: true }).last()).toBeVisible();
  }

  const photo = sharp({ create: { width: 800, height: 600, channels: 3, background: 'firebrick' } });
  await page.getByTestId('btnAddPhotosAndVideos').click();
  const files = page.waitForEvent('filechooser');
  await page.getByTestId('btnPhotos').click();
  const buffer = await photo.jpeg().toBuffer();
  await (await files).setFiles({ name: 'red.jpg', mimeType: 'image/jpeg', buffer });
  const more = page.waitForEvent('filechooser');
  await page.getByTestId('PhotoAdd').click();
  await (await more).setFiles(clip);
  await page.getByTestId('thumb1').waitFor();
  await page.getByTestId('PhotoSend').click();

  for (const phone of [page, members]) {
    await expect(phone.getByText('24', { exact: true }).last()).toBeVisible();
    const newest = phone.getByTestId('contentList').getByRole('button').first();
    await expect(newest).toContainText('00:02');
  }
  await context.close();
});
