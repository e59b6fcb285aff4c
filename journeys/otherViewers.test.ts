/*
 * Opens photos from a feed entry, a cloud album and a sender's address, and checks what can be
 * done with them there. The tests hold the service's own records, so they prepare the world before
 * signing in and, after a press in the browser, read the same arrays to see what the service made
 * of it. The first two journeys run once for each look.
 */
import { feedOf } from '../service/activity/feed';
import { erasePicture } from '../service/playlists/playlistItems';
import type { Service } from '../service/startService';
import { seedAlbum } from '../service/world/seedRecords';
import { expect, test } from './lumoraTest';
import {
  chooseFromSheet,
  enter,
  looks,
  openFirstPhoto,
  openPage,
  personOf,
  playlistOf,
  respond,
  said,
} from './viewerSteps';

/**
 * Takes the first entry of Hannah's feed whose actor is this sender. It throws when there is none,
 * so a changed seed fails here with the sender's name and not later on an undefined id.
 */
function mailEntry(service: Service, sender: string) {
  const entry = feedOf(service.world, personOf(service, 'hannah')).find(
    ({ data }) => data.actorName === sender,
  );
  if (!entry) throw new Error(`${sender} has sent nothing`);
  return entry;
}

for (const [system, look] of looks) {
  test(`${system}: an entry of the feed opens its photos, or says that they are gone`, async ({
    page,
    service,
  }) => {
    const { world } = service;
    const gone = mailEntry(service, 'winner@prizes.example');
    const picture = world.pictures.get(gone.pictureId ?? 0);
    // The picture goes before the sign-in while its entry stays in hand, so the viewer is opened
    // with an id whose photo no longer exists.
    if (picture) erasePicture(world, picture);
    await enter(page, service, 'hannah', look);
    await openPage(page, service, 'ActivityFeedContentViewer', { notificationId: gone.notificationId });
    await expect(page.getByText('Photo does not exist')).toBeVisible();
    await page.getByRole('button', { name: 'Go back' }).click();

    const { notificationId } = mailEntry(service, 'rosa.keller@mail.example');
    await openPage(page, service, 'ActivityFeedContentViewer', { notificationId });
    await expect(page.getByTestId('indexCounter')).toHaveText('1/3');
    await page.keyboard.press('ArrowRight');
    await expect(page.getByTestId('indexCounter')).toHaveText('2/3');
    await page.getByTestId('likeButton').click();
    await expect(page.getByTestId('likeLine')).toContainText('by Me');

    const mailed = world.playlists.find(({ id }) => id === gone.data.playlistId);
    // The length is noted before the removal because the same array is read again afterwards. A
    // playlist that was not found fails below, as undefined has no length.
    const before = mailed?.items.length ?? 0;
    await chooseFromSheet(page, 'RemoveFromPlaylist');
    await respond(page, 'Remove');
    // The count of items is read once, without polling, so the pager has to be gone first.
    await expect(page.getByTestId('galleryPager')).toHaveCount(0);
    expect(mailed?.items).toHaveLength(before - 1);
  });
}

for (const [system, look] of looks) {
  test(`${system}: the only item of a cloud album is liked and deleted, which leads back to the album`, async ({
    page,
    service,
  }) => {
    const { world } = service;
    // With a single item, deleting it leaves no neighbour to show, and the viewer has to close.
    seedAlbum(world, personOf(service, 'hannah'), {
      title: 'Attic',
      daysAgo: 1,
      count: 1,
      kinds: ['meadow'],
      captions: ['Hay'],
    });
    const favourites = playlistOf(service, 'My Favorites').playlist;
    const before = favourites.items.length;
    await enter(page, service, 'hannah', look);
    await page.getByTestId('playlistTag-legacy').click();
    await openFirstPhoto(page, 'Attic');
    await page.getByTestId('likeButton').click();
    // The like reaches the service some time after the press, hence the poll.
    await expect.poll(() => favourites.items).toHaveLength(before + 1);
    await expect(page.getByTestId('likeLine')).toContainText('by Me');

    await chooseFromSheet(page, 'PermanentDelete');
    await respond(page, 'Delete');
    await said(page, 'Item deleted.');
    await expect(page.getByTestId('contentOverlay')).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'Attic' })).toBeVisible();
  });
}

test("a sender's items can be liked and saved, and nothing more", async ({ page, service }) => {
  await enter(page, service, 'hannah');
  await openPage(page, service, 'EmailSenderContentViewer', { email: 'rosa.keller@mail.example' });
  await page.getByTestId('likeButton').click();
  const { playlist } = playlistOf(service, personOf(service, 'hannah').username);
  // Exactly one liked item is expected, so the seed must not bring any liked item into this
  // playlist.
  await expect.poll(() => playlist.items.filter(({ likedBy }) => likedBy.length > 0)).toHaveLength(1);
  await expect(page.getByTestId('likeLine')).toContainText('by Me');
  await expect(page.getByTestId('navBtndownload')).toBeVisible();
  // Without this button there is no sheet to remove or delete from. The download button is awaited
  // first, so that a bar not yet drawn cannot pass for one that lacks it.
  await expect(page.getByTestId('contentOverlay').getByTestId('navBtnmore')).toHaveCount(0);
});
