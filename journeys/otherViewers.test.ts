import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { feedOf } from '../service/activity/feed';
import { exchangedCopies } from '../service/friends/conversations';
import { friendshipWith } from '../service/friends/friendships';
import { sendToFriend } from '../service/friends/sendToFriend';
import { pictureAddress } from '../service/media/mediaAddresses';
import { erasePicture } from '../service/playlists/playlistItems';
import type { Service } from '../service/startService';
import { fullName } from '../service/world/findRecords';
import { makePicture } from '../service/world/makePicture';
import type { Person } from '../service/world/records';
import { seedAlbum } from '../service/world/seedRecords';
import { expect, test } from './lumoraTest';
import {
  answer,
  chooseFromSheet,
  ERROR,
  enter,
  looks,
  OFFLINE,
  openFirstPhoto,
  openPage,
  personOf,
  playlistOf,
  said,
  settle,
} from './viewerSteps';

/** Ruth sends Hannah a photo; `open` shows it to one of them as their conversation does. */
function exchangePhoto(service: Service) {
  const { world, origin } = service;
  const [hannah, ruth] = [personOf(service, 'hannah'), personOf(service, 'ruth')];
  const friendship = friendshipWith(world, ruth, hannah.username);
  const sent = friendship && sendToFriend(world, friendship, ruth, [makePicture(world, ruth, { scene: 3 })]);
  const [received] = sent ? exchangedCopies(sent.entry, hannah) : [];
  if (!sent || !received) throw new Error('The two are no friends');
  const { entry } = sent;
  async function open(page: Page, person: Person, openComments = false) {
    const friend = person === hannah ? ruth : hannah;
    await openPage(page, service, 'ActivityMediaViewer', {
      content: exchangedCopies(entry, person).map(picture => ({
        id: picture.key,
        mediaKey: `photo:${picture.key}`,
        previewUrl: pictureAddress(origin, picture, 'preview'),
        caption: 'From the garden',
      })),
      albumId: entry.exchange?.albumId,
      timestamp: entry.timestamp,
      friend: friend.username,
      fullName: fullName(friend),
      isReceived: person === hannah,
      openComments,
    });
  }
  return { hannah, ruth, received, open };
}

function mailEntry(service: Service, sender: string) {
  const entry = feedOf(service.world, personOf(service, 'hannah')).find(
    ({ data }) => data.actorName === sender,
  );
  if (!entry) throw new Error(`${sender} has sent nothing`);
  return entry;
}

for (const [system, look] of looks) {
  test(`${system}: a received photo is saved, talked about and deleted`, async ({
    page,
    service,
    browser,
  }) => {
    const { hannah, ruth, received, open } = exchangePhoto(service);
    await enter(page, service, 'hannah', look);
    await open(page, hannah);

    const download = page.waitForEvent('download');
    await page.getByRole('button', { name: 'Download' }).click();
    const original = await page.request.get(pictureAddress(service.origin, received, 'original'));
    expect((await readFile(await (await download).path())).equals(await original.body())).toBe(true);
    await expect(page.getByText('Downloading...')).toBeHidden();

    await page.getByRole('button', { name: 'Comment, 0' }).click();
    for (const comment of ['Lovely!', 'Where is it?']) {
      await page.getByTestId('tiComment').fill(comment);
      await page.getByRole('button', { name: 'Send' }).dblclick();
      await expect(page.getByTestId('comments').getByText(comment)).toBeVisible();
    }

    const other = await browser.newPage();
    await enter(other, service, 'ruth', look);
    await open(other, ruth, true);
    await expect(other.getByText(/^Hannah · /)).toHaveCount(2);
    const topOf = async (text: string) => (await other.getByText(text).boundingBox())?.y ?? 0;
    await expect
      .poll(async () => (await topOf('Where is it?')) - (await topOf('Lovely!')))
      .toBeGreaterThan(0);
    await expect(other.getByTestId('btnTrash')).toHaveCount(0);
    await other.close();

    // The desk has turned her page, too.
    await open(page, hannah);
    await page.mouse.click(195, 100);
    await expect(page.getByTestId('tiComment')).toBeHidden();
    await page.getByTestId('btnTrash').click();
    await page.getByTestId('dlgDelete').click();
    await expect(page.getByTestId('galleryPager')).toHaveCount(0);
    expect(service.world.pictures.has(received.id)).toBe(false);
  });

  test(`${system}: an entry of the feed opens its photos, or says that they are gone`, async ({
    page,
    service,
  }) => {
    const { world } = service;
    const gone = mailEntry(service, 'winner@prizes.example');
    const picture = world.pictures.get(gone.pictureId ?? 0);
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
    const before = mailed?.items.length ?? 0;
    await chooseFromSheet(page, 'RemoveFromPlaylist');
    await answer(page, 'Remove');
    await expect(page.getByTestId('galleryPager')).toHaveCount(0);
    expect(mailed?.items).toHaveLength(before - 1);
  });
}

test('a comment that does not get through stays in the field', async ({ page, service, context }) => {
  const { hannah, open } = exchangePhoto(service);
  await enter(page, service, 'hannah');
  await open(page, hannah, true);
  const field = page.getByTestId('tiComment');
  const send = page.getByRole('button', { name: 'Send' });

  service.desk.addFault({ path: '/comments', method: 'POST', status: 500 });
  await field.fill('Lovely!');
  await send.click();
  await said(page, ERROR);
  await expect(field).toHaveValue('Lovely!');

  // The second one is sent before the first is refused.
  service.desk.addFault({ path: '/comments', method: 'POST', status: 500, delay: 2000 });
  await send.click();
  await field.fill('Where is it?');
  await send.click();
  await expect(page.getByTestId('comments').getByText('Where is it?')).toBeVisible();
  await expect(field).toHaveValue('Lovely!');

  await context.setOffline(true);
  await settle(page);
  await send.click();
  await expect(page.getByRole('status').filter({ hasText: OFFLINE }).last()).toBeVisible();
  await expect(field).toHaveValue('Lovely!');
});

for (const [system, look] of looks) {
  test(`${system}: the only item of a cloud album is liked and deleted, which leads back to the album`, async ({
    page,
    service,
  }) => {
    const { world } = service;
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
    await expect.poll(() => favourites.items).toHaveLength(before + 1);
    await expect(page.getByTestId('likeLine')).toContainText('by Me');

    await chooseFromSheet(page, 'PermanentDelete');
    await answer(page, 'Delete');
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
  await expect.poll(() => playlist.items.filter(({ likedBy }) => likedBy.length > 0)).toHaveLength(1);
  await expect(page.getByTestId('likeLine')).toContainText('by Me');
  await expect(page.getByTestId('navBtndownload')).toBeVisible();
  await expect(page.getByTestId('contentOverlay').getByTestId('navBtnmore')).toHaveCount(0);
});
