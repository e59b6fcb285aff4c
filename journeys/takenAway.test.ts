/*
 * Takes albums and frames out of the service's world while their pages are open and checks that
 * pulling down closes those pages. Each round opens a page by name, waits until its contents show,
 * changes the world directly and then drags. Since one page serves for several rounds, each has to
 * clean up its message before the next begins.
 */
import type { Page } from '@playwright/test';
import { erasePlaylist } from '../service/playlists/createPlaylist';
import { expect, test } from './lumoraTest';
import { seededIn } from './routes/seeded';
import { enter, looks, openPage, settle } from './viewerSteps';

async function pullDown(page: Page) {
  await page.mouse.move(200, 400);
  await page.mouse.down();
  // Ten steps produce moves in between, so the page sees a drag of 200 pixels and not a single
  // jump.
  await page.mouse.move(200, 600, { steps: 10 });
  await page.mouse.up();
}

/** Pulls the open page down once its album is gone, and expects it to close with a word about that. */
async function seesItClose(page: Page, takeAway: () => void) {
  // A picture on screen proves that the contents had loaded before the album goes. Otherwise the
  // refusal could belong to the first load and not to the pull.
  await expect(page.getByTestId('contentList').last().locator('img').first()).toBeVisible();
  const pages = page.getByTestId('contentList');
  // Pages underneath keep their lists in the document, so closing is measured as one list fewer,
  // for example from two to one.
  const before = await pages.count();
  takeAway();
  await pullDown(page);
  await expect(page.getByText('This album no longer exists')).toBeVisible();
  await expect(pages).toHaveCount(before - 1);
  await settle(page);
  // The next round waits for the same words, which a message left open would already fulfil.
  await page.getByRole('button', { name: 'Got it' }).click();
}

// Nobody tells the phone: it finds out when the contents are refused.
for (const [name, look] of looks) {
  test(`an album that was deleted elsewhere closes when it is pulled down: ${name}`, async ({
    page,
    service,
  }) => {
    const { world } = service;
    const seeded = seededIn(world, service.origin);
    await enter(page, service, 'hannah', look);

    const onFrame = seeded.playlist('Living Room');
    const frameId = seeded.frame('Living Room').id;
    // An album shown on a frame has a page of its own, which needs the frame's id besides the
    // playlist's.
    await openPage(page, service, 'FramePlaylistContent', { frameId, playlistId: onFrame.id });
    await seesItClose(page, () => erasePlaylist(world, onFrame));

    const playlist = seeded.playlist('Brooks Family');
    await openPage(page, service, 'PlaylistContent', { playlistId: playlist.id });
    await seesItClose(page, () => erasePlaylist(world, playlist));

    const album = seeded.album('Family Archive');
    await openPage(page, service, 'AlbumContent', { albumId: album.id });
    // indexOf compares by identity, so `album` must be the very object held in world.albums. With
    // -1 splice would remove the last album instead.
    await seesItClose(page, () => world.albums.splice(world.albums.indexOf(album), 1));
  });
}

test('the members of a frame or album that was taken away close when they are pulled down', async ({
  page,
  service,
}) => {
  const { world } = service;
  const seeded = seededIn(world, service.origin);
  await enter(page, service, 'hannah');
  // A locator is looked up anew at each use, so this one serves for both member pages.
  const ruth = page.getByText('Ruth Brooks').last();

  const frame = seeded.frame("Ruth's Bedroom");
  await openPage(page, service, 'PlaylistMembers', { frameId: frame.id, isSharedFrame: true });
  await expect(ruth).toBeVisible();
  world.frames.splice(world.frames.indexOf(frame), 1);
  await pullDown(page);
  // For the frame only the closing is checked; the album further down must also give its message.
  await expect(ruth).toBeHidden();

  const playlist = seeded.playlist('Brooks Family');
  await openPage(page, service, 'PlaylistMembers', { playlistId: playlist.id });
  await expect(ruth).toBeVisible();
  erasePlaylist(world, playlist);
  await pullDown(page);
  await expect(page.getByText('This album no longer exists')).toBeVisible();
  await expect(ruth).toBeHidden();
});
