/*
 * Opens photos in the full-screen viewer and tries likes, captions, details, removal, downloads
 * and links, with several tests repeated for both looks. Most tests first arrange albums, likes or
 * captions in the service's world, then sign in, open the first photo and compare the page with
 * the same records afterwards. The order matters, because the app shows what the service held when
 * it was asked. Held requests, queued faults and an offline browser context create the moments in
 * which the page and the service disagree.
 */
import { readFile } from 'node:fs/promises';
import { addPictures } from '../service/playlists/playlistItems';
import { slideResponse } from '../service/playlists/playlistResponses';
import { makePicture } from '../service/world/makePicture';
import { seedPlaylist } from '../service/world/seedRecords';
import { expect, holdRequests, test } from './lumoraTest';
import {
  chooseFromSheet,
  ERROR,
  enter,
  looks,
  OFFLINE,
  openFirstPhoto,
  openPage,
  personOf,
  playlistOf,
  respond,
  said,
  settle,
} from './viewerSteps';

/**
 * Long enough to be cut in the viewer, which gives the test something to unfold.
 */
const LONG_CAPTION =
  'The whole family at the lake on the last warm day of the year, with the dog that did not want to leave the water and the boat that did not want to start';

for (const [system, look] of looks) {
  test(`${system}: a like shows at once and a second person sees it; a long caption unfolds`, async ({
    page,
    service,
    browser,
  }) => {
    const { playlist, itemAt } = playlistOf(service, 'Brooks Family');
    const { item, picture } = itemAt(0);
    // Set before anyone signs in, so the page loads a photo that Ruth already likes and that
    // Hannah added.
    Object.assign(item, { likedBy: [personOf(service, 'ruth').id], addedBy: personOf(service, 'hannah').id });
    picture.caption = LONG_CAPTION;
    await enter(page, service, 'hannah', look);
    await openFirstPhoto(page, playlist.name);

    const caption = page.getByTestId('viewerCaption');
    await expect(caption).toHaveText(/^The whole family .*\.\.\.\s+show more$/);
    // The folded caption must stay low on the screen. A caption without a box gives undefined,
    // which fails the comparison as well.
    expect((await caption.boundingBox())?.height).toBeLessThan(45);
    await caption.click();
    await expect(caption).toHaveText(`${LONG_CAPTION}  show less`);

    // While the request is held, the service cannot have answered, so a like line that already
    // names "Me" proves that the page shows the like at once.
    const like = await holdRequests(page, '**/social-data/like/');
    // The second click must not take the like back. The exact name is needed because a loose match
    // for "Like" would also find "Unlike".
    await page.getByRole('button', { name: 'Like', exact: true }).dblclick();
    await expect(page.getByTestId('likeLine')).toContainText('by Me, Ruth');
    like.letGo();
    await expect.poll(() => item.likedBy).toHaveLength(2);

    await page.mouse.click(195, 400);
    await expect(page.getByTestId('contentOverlay')).toBeHidden();
    // Without this pause the two taps on the photo could be taken for one double tap.
    await settle(page);
    await page.mouse.click(195, 400);
    await expect(page.getByRole('button', { name: 'Unlike' })).toBeVisible();
    await expect(caption).toContainText('show less');
    await settle(page);
    // Two single taps would hide the controls and bring them back. A double tap has to leave them
    // hidden.
    await page.mouse.dblclick(195, 400);
    await expect(page.getByTestId('contentOverlay')).toBeHidden();

    // A page opened straight from the browser has its own context, so Oliver's session does not
    // touch Hannah's. The test must close it itself.
    const other = await browser.newPage();
    await enter(other, service, 'oliver', look);
    await openFirstPhoto(other, playlist.name);
    await expect(other.getByTestId('likeLine')).toHaveText(/by Ruth \w+, Hannah Brooks$/);
    await expect(other.getByTestId('contentOwner')).toContainText('Hannah Brooks');
    await other.getByTestId('contentOverlay').getByTestId('navBtnmore').click();
    // Oliver did not add this photo. He still sees the row for removal, but disabled, and gets no
    // row for the caption.
    await expect(other.getByTestId('RemoveFromPlaylist')).toBeDisabled();
    await expect(other.getByTestId('EditCaption')).toHaveCount(0);
    await other.close();
  });

  test(`${system}: details, a caption, and removal down to the last item`, async ({ page, service }) => {
    const { world } = service;
    const hannah = personOf(service, 'hannah');
    const pictures = [1, 2].map(scene => makePicture(world, hannah, { scene }));
    const playlist = seedPlaylist(world, hannah, 'Two Photos', pictures, { daysAgo: 0 });
    const { itemAt } = playlistOf(service, playlist.name);
    // Read in the album's display order and not in the order of creation, so that first is the
    // photo the viewer opens with.
    const [first, second] = [itemAt(0).picture, itemAt(1).picture];
    second.caption = 'The second';
    // Puts the second photo into two more albums, which the question before its deletion has to
    // mention.
    for (const name of ['This Week', 'Living Room'])
      addPictures(world, hannah, playlistOf(service, name).playlist, [second]);
    await enter(page, service, 'hannah', look);
    await openFirstPhoto(page, playlist.name);

    await chooseFromSheet(page, 'ShowDetails');
    await expect(page.getByRole('dialog')).toContainText(first.filename);
    await expect(page.getByRole('dialog')).toContainText(/Sent by:? ?Me/i);
    await respond(page, 'Close');
    await chooseFromSheet(page, 'EditCaption');
    await page.getByTestId('tiAddOrEditCaption').fill('At the lake');
    await page.getByTestId('tiAddOrEditCaption').press('Enter');
    await expect(page.getByTestId('viewerCaption')).toHaveText('At the lake');

    // Removal takes the photo out of this album alone; its picture stays in the world, as the last
    // check shows. The viewer moves on to the second photo.
    await chooseFromSheet(page, 'RemoveFromPlaylist');
    await respond(page, 'Remove');
    await said(page, 'Item removed.');
    await expect(page.getByTestId('viewerCaption')).toHaveText('The second');
    await chooseFromSheet(page, 'PermanentDeleteContent');
    // The photo stands in three albums now, the open one and two others, and the question must
    // show the number 2.
    await expect(page.getByRole('dialog').last()).toContainText(/\b2 /);
    await respond(page, 'Delete');

    // With the last item gone there is nothing to view, so the viewer closes onto the empty album.
    await expect(page.getByTestId('btnAddPhotosAndVideos')).toBeVisible();
    await expect(page.getByTestId('contentOverlay')).toHaveCount(0);
    expect(playlist.items).toEqual([]);
    // The first picture was only removed from the album and still exists; the second was deleted
    // for good.
    expect([first, second].map(({ id }) => world.pictures.has(id))).toEqual([true, false]);
  });

  test(`${system}: a saved file holds the picture, under a name that stays in its folder`, async ({
    page,
    service,
  }) => {
    const { playlist, itemAt } = playlistOf(service, 'Living Room');
    const { item } = itemAt(0);
    const originalUrl = slideResponse(service.world, service.origin, item)[0]?.originalUrl ?? '';
    // Passes on the service's real answer but writes a file name in front of each dbId. Decoded it
    // reads "../../My Photo.jpg", and the saved file may keep only the last part, "My Photo.jpg".
    await page.route(new RegExp(`/v4/playlists/${playlist.id}`), async route => {
      const response = await route.fetch();
      const body = (await response.text()).replaceAll(
        '"dbId":',
        '"filename":"..%2F..%2FMy%20Photo.jpg","dbId":',
      );
      await route.fulfill({ response, body });
    });
    await enter(page, service, 'hannah', look);
    await openFirstPhoto(page, 'Living Room');

    // Gathers the name of every download, so a second file caused by the double click would make
    // the final list too long.
    const files: string[] = [];
    page.on('download', file => files.push(file.suggestedFilename()));
    const download = page.waitForEvent('download');
    await page.getByRole('button', { name: 'Download' }).dblclick();
    await said(page, 'Item Saved.');
    const original = await (await page.request.get(originalUrl)).body();
    // Makes sure that a real picture is compared and not a short error answer that happens to
    // match.
    expect(original.length).toBeGreaterThan(1000);
    expect((await readFile(await (await download).path())).equals(original)).toBe(true);
    await expect(page.getByText('Downloading...')).toBeHidden();
    expect(files).toEqual(['My Photo.jpg']);
  });
}

test('a download that is cancelled ends without a word, one that is refused with one', async ({
  page,
  service,
}) => {
  const { item } = playlistOf(service, 'Living Room').itemAt(0);
  // Faults are matched by path, so the address of the original is cut down to that.
  const path = new URL(slideResponse(service.world, service.origin, item)[0]?.originalUrl ?? '').pathname;
  await enter(page, service, 'hannah');
  await openFirstPhoto(page, 'Living Room');
  let saved = 0;
  page.on('download', () => saved++);

  service.desk.addFault({ path, delay: 2500 });
  await page.getByRole('button', { name: 'Download' }).click();
  // The queue is empty once the service has received the request and taken the fault. Cancelling
  // after that meets a running download, and no delay is left over for the second attempt.
  await expect.poll(() => service.desk.pendingFaults()).toEqual([]);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Downloading...')).toBeHidden();
  // Read once without waiting: the download has just ended, and a cancelled one must not be
  // reported as an error.
  expect(await page.getByText('Error saving item.').count()).toBe(0);

  service.desk.addFault({ path, status: 404 });
  await page.getByRole('button', { name: 'Download' }).click();
  await said(page, 'Error saving item.');
  expect(saved).toBe(0);
});

test('refusals are said and undone, and offline every action says so', async ({ page, service, context }) => {
  const { playlist, itemAt } = playlistOf(service, 'This Week');
  const count = playlist.items.length;
  await enter(page, service, 'hannah');
  await openFirstPhoto(page, playlist.name);
  const like = page.getByRole('button', { name: 'Like', exact: true });
  const isQuiet = (text: string) => expect(page.getByText(text)).toHaveCount(0);

  service.desk.addFault({ path: 'social-data/like', status: 500 });
  await like.click();
  await said(page, ERROR);
  await expect(like).toBeVisible();
  await expect(page.getByTestId('likeLine')).toHaveCount(0);
  // Waits until the message has gone. Otherwise the check for the same text further down could be
  // met by this older one.
  await isQuiet(ERROR);

  // Lowers Hannah's limit in the service, so the next like is refused for being too many. The text
  // on the page speaks of 2000 whatever the limit is.
  personOf(service, 'hannah').maxSlides = 1;
  await like.click();
  await said(page, 'Favorites are limited to 2000 items.');
  await expect(like).toBeVisible();

  // The fault meets a GET with the picture's id, which the page sends before it asks about the
  // deletion. The error therefore appears without any answer to a question.
  service.desk.addFault({ path: String(itemAt(0).picture.id), method: 'GET', status: 500 });
  await chooseFromSheet(page, 'PermanentDeleteContent');
  await said(page, ERROR);

  await context.setOffline(true);
  // Kept as functions, so each action starts in its own turn of the loop and not while the list is
  // built.
  const actions = [
    () => like.click(),
    () => page.getByRole('button', { name: 'Download' }).click(),
    () => chooseFromSheet(page, 'ShowDetails'),
    () => chooseFromSheet(page, 'EditCaption'),
    () => chooseFromSheet(page, 'PermanentDeleteContent'),
  ];
  const toast = page.getByRole('status').filter({ hasText: OFFLINE });
  for (const action of actions) {
    // The toast of the previous action has to vanish first, or it would pass for the answer to the
    // next one.
    await expect(toast).toHaveCount(0);
    await action();
    await expect(toast).toBeVisible();
  }
  expect(playlist.items).toHaveLength(count);
});

test('a like that the unlike after it has overtaken does not have the last word', async ({
  page,
  service,
}) => {
  const { item } = playlistOf(service, 'This Week').itemAt(0);
  await enter(page, service, 'hannah');
  await openFirstPhoto(page, 'This Week');
  // Counts the POST requests that reached the service. The slash matters: "/unlike" does not
  // contain "/like", so the two counts stay apart.
  const answered = (path: string) =>
    service.desk.requests.filter(({ url, method }) => method === 'POST' && url.includes(path)).length;

  const like = await holdRequests(page, '**/social-data/like/');
  await page.getByTestId('likeButton').click();
  // The heart ignores a second tap for a moment, so the unlike has to wait.
  await settle(page);
  await page.getByTestId('likeButton').click();
  await expect.poll(() => answered('/unlike')).toBe(1);
  await settle(page);
  // The like now reaches the service after the unlike. If the last arrival decided, the photo
  // would end up liked, but both the record and the button must say that it is not.
  like.letGo();
  await expect.poll(() => answered('/like')).toBe(1);

  await expect.poll(() => item.likedBy).toEqual([]);
  await expect(page.getByTestId('likeButton')).toHaveAccessibleName('Like');
});

test('a link opens an item of an album that is not loaded, or says that there is none', async ({
  page,
  service,
}) => {
  const { playlist, itemAt } = playlistOf(service, 'Every Photo We Have');
  // Indexes count from zero, so this is the seventy-first item in display order.
  itemAt(70).picture.caption = 'Far down';
  await enter(page, service, 'hannah');
  // No album has this number. The viewer must say so and offer a way back before the valid link is
  // tried.
  await openPage(page, service, 'PlaylistContentViewer', { playlistId: 1, index: 0 });
  await expect(page.getByText('Photo does not exist')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await openPage(page, service, 'PlaylistContentViewer', { playlistId: playlist.id, index: 70 });
  await expect(page.getByTestId('viewerCaption')).toHaveText('Far down');
});
