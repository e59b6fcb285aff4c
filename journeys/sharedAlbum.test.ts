/*
 * Follows shared albums from the side of the owner, of someone newly invited and of a member who
 * is removed. Steps on the page are mixed with direct changes to the service's world or a request
 * to its API, and the test then waits for the open page to catch up. Album counts on screen and in
 * the records are what the first two tests measure by.
 */
import { join } from 'node:path';
import sharp from 'sharp';
import { invite } from '../service/members/memberships';
import { addPictures } from '../service/playlists/playlistItems';
import { makePicture } from '../service/world/makePicture';
import { expect, openLogin, signIn, test } from './lumoraTest';
import { arrive, button, sees } from './people';
import { chooseFromSheet, enter, openFirstPhoto, personOf, playlistOf, respond, said } from './viewerSteps';

const clip = join(__dirname, '../service/fixtures/clip-2s.mp4');

test('what the owner sends comes by itself to a member who has the album open', async ({
  page,
  service,
  browser,
}) => {
  // A second browser context has cookies and storage of its own, so ruth can be signed in beside
  // hannah.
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
    // Both phones must have the album open at 22 before anything is sent. The photo and the clip
    // then make 24, and ruth's page has to reach that without a tap or a reload.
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
  // Thumbs count from zero, so thumb1 is the clip. Sending before it shows could leave the clip
  // out.
  await page.getByTestId('thumb1').waitFor();
  await page.getByTestId('PhotoSend').click();

  for (const phone of [page, members]) {
    await expect(phone.getByText('24', { exact: true }).last()).toBeVisible();
    // The clip was chosen last and is expected first in the list, recognised by its length of two
    // seconds.
    const newest = phone.getByTestId('contentList').getByRole('button').first();
    await expect(newest).toContainText('00:02');
  }
  await context.close();
});

test('whoever is invited joins the album and adds a photo', { tag: '@slowLine' }, async ({
  page,
  service,
}) => {
  const { playlist } = playlistOf(service, 'This Week');
  invite(service.world, playlist, 'oliver');
  // Read before the upload, because `playlist` is the live record: the poll further down sees its
  // items grow by one.
  const itemsBefore = playlist.items.length;
  await arrive(page, service, 'oliver');
  await button(page, 'Accept').click();
  await sees(page, 'Join an album');
  await button(page, 'Close').click();
  await button(page, 'This Week').click();
  await page.getByTestId('btnAddPhotosAndVideos').click();
  const files = page.waitForEvent('filechooser');
  await page.getByTestId('btnPhotos').click();
  await (await files).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await page.getByTestId('PhotoSend').click();
  await expect.poll(() => playlist.items.length).toBe(itemsBefore + 1);
  await sees(page, 'Photos uploaded');
  await button(page, 'Close').click();
  await sees(page, String(itemsBefore + 1));
});

for (const look of ['', '?platform=ios']) {
  test(`a guest deletes an own photo for good, and loses the album while it is open ${look}`, async ({
    page,
    service,
  }) => {
    const { world, origin } = service;
    const [hannah, ruth] = [personOf(service, 'hannah'), personOf(service, 'ruth')];
    const { playlist } = playlistOf(service, 'Brooks Family');
    // The photo is put into the album before ruth enters, and the test relies on it being the
    // first one that openFirstPhoto finds. Any other picture there would leave `own` in the world
    // and fail the check below.
    const own = makePicture(world, ruth, { scene: 1 });
    addPictures(world, ruth, playlist, [own]);
    await enter(page, service, 'ruth', look);
    await openFirstPhoto(page, playlist.name);
    await chooseFromSheet(page, 'PermanentDeleteContent');
    await respond(page, 'Delete');
    await said(page, 'Item removed.');
    // Deleted for good means gone from the world's pictures, not merely taken out of this
    // playlist.
    expect(world.pictures.has(own.id)).toBe(false);

    await page.getByTestId('navBtnxclose').last().click();
    const membership = playlist.members.find(({ personId }) => personId === ruth.id);
    // The removal goes through the API with a token issued to hannah while ruth's page stays on
    // the album. It names the membership by its memberId, which is why that record is looked up by
    // personId first.
    await fetch(`${origin}/api/v3/shared/playlists/${playlist.id}/members`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization: `Bearer ${world.tokens.issue(hannah)}` },
      body: JSON.stringify({ remove: [{ memberId: membership?.memberId }] }),
    });
    await sees(page, 'This album no longer exists');
  });
}
