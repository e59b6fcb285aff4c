/*
 * Brings pictures into albums from the app's own store, Google, Facebook and Instagram, and checks
 * both the page and the service's records afterwards. Most journeys open a page by a message from
 * the desk, choose a source, pick cells, pass through a preview and send; `arrived` then reads
 * what the album holds. Faults are registered on the desk just ahead of the step they should hit,
 * so their order relative to the taps matters. Further tests cover cancelled sign-ins, limits on
 * picks, a lost account and an upload that ends while another page is in use.
 */
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import type { Service } from '../service/startService';
import { seedAlbum } from '../service/world/seedRecords';
import { expect, test } from './lumoraTest';
import { arrive, button, goBack, type Look, looks, sees, shown } from './people';
import { photoCells } from './photoCells';
import { seededIn } from './routes/seeded';

const ERROR = "We're sorry. An error has occurred.";
const ALBUM = 'Empty for Now';

const seeded = ({ world, origin }: Service) => seededIn(world, origin);
/**
 * Looks the album up afresh on each call, so it can be polled while pictures are still arriving.
 * An item whose picture has no record yields undefined, hence the `picture?.` where captions are
 * read.
 */
const arrived = (service: Service, album = ALBUM) =>
  seeded(service)
    .playlist(album)
    .items.map(({ pictureId }) => service.world.pictures.get(pictureId));
/**
 * Several open pages can carry the same test id. Hidden ones are filtered out and the last visible
 * one is taken as the page in front.
 */
const front = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true }).last();
/**
 * Matches cells by a label that starts with a position, such as "3 of 64", which leaves out other
 * buttons in the list.
 */
const cells = (page: Page) => photoCells(front(page, 'contentList'), { name: /^\d+ of / });

/**
 * Signs hannah in and then jumps to the album by a desk message, so these tests do not depend on
 * the way there through the tabs.
 */
async function openAlbum(page: Page, service: Service, look?: Look) {
  await arrive(page, service, 'hannah', look);
  service.desk.send('page', {
    name: 'PlaylistContent',
    params: { playlistId: seeded(service).playlist(ALBUM).id },
  });
}

async function addFrom(page: Page, source: string) {
  await front(page, 'btnAddPhotosAndVideos').click();
  await page.getByTestId(`btn${source}`).click();
}

/**
 * Taps the places in the order given, counted from zero. The preview is ready when its last thumb
 * shows: for [1, 0] that is thumb1, for [5] it is thumb0.
 */
async function pickAndPreview(page: Page, places: number[]) {
  for (const place of places) await cells(page).nth(place).click();
  await front(page, 'btnAddPhotos').click();
  await expect(page.getByTestId(`thumb${places.length - 1}`)).toBeVisible();
}

/**
 * Gives each picture a caption of its own, "No. 0" up to one less than `count`, so that tests can
 * find a picture by name in the list and again after it has arrived.
 */
function seedAttic(service: Service, count: number) {
  const captions = Array.from({ length: count }, (_, index) => `No. ${index}`);
  const album = { title: 'Attic', daysAgo: 1, count, captions };
  seedAlbum(service.world, seeded(service).person('hannah'), { ...album, kinds: ['meadow', 'beach'] });
}

for (const look of looks) {
  test(`${look}: stored pictures are picked, thinned out, added to and arrive`, async ({ page, service }) => {
    seedAttic(service, 6);
    // Names match by substring, so the seeded count has to stay small: with six pictures "No. 1"
    // is unique, while a "No. 10" would match it too.
    const tick = (number: number) =>
      page
        .getByRole('checkbox', { name: `No. ${number}` })
        .last()
        .click();
    await openAlbum(page, service, look);
    await addFrom(page, 'PhotosLumora');
    await sees(page, 'Legacy albums');
    await button(page, /^Attic/).click();
    for (const number of [0, 1, 2]) await tick(number);
    await button(page, '3 Photos Selected').click();
    // selected1 is the second pick, No. 1. Once it is removed the preview is expected to move on
    // to No. 2.
    await page.getByTestId('selected1').click();
    await sees(page, 'No. 1');
    await button(page, 'Remove').click();
    await sees(page, 'No. 2');

    await page.getByTestId('PhotoAdd').click();
    await button(page, /^Attic/).click();
    await tick(4);
    // No. 0 and No. 2 are still chosen after the removal, and No. 4 makes three. A count of one
    // here would mean that going back for more had dropped the earlier picks.
    await button(page, '3 Photos Selected').click();
    await expect(page.getByTestId('selected2')).toBeVisible();
    await button(page, 'Send').click();

    await sees(page, '3 items added.');
    expect(
      arrived(service)
        .map(picture => picture?.caption)
        .sort(),
    ).toEqual(['No. 0', 'No. 2', 'No. 4']);
    await expect(front(page, 'contentList').getByRole('button', { name: /No\. / })).toHaveCount(3);
    // Pictures that the service already stores are added by reference to them; nothing may be
    // uploaded again.
    expect(service.desk.requests.filter(({ url }) => url.includes('/photos/upload'))).toEqual([]);
  });

  test(`${look}: a stored photo becomes the avatar with one tap`, async ({ page, service }) => {
    seedAttic(service, 2);
    await arrive(page, service, 'hannah', look);
    // With a limit of one and avatarPreview set, a tap should lead straight to the cropper. That
    // is why the test expects no counter of selected photos and no button to confirm.
    const params = { selectLimit: 1, target: 'avatar', avatarPreview: true, goBackTo: 'ProfileScreen' };
    service.desk.send('page', { name: 'SelectCloudAlbum', params });
    await button(page, /^Attic/).click();
    await expect(page.getByTestId('TotalSelected')).toHaveCount(0);
    await expect(button(page, 'No. 1').locator('img')).toBeVisible();
    await button(page, 'No. 1').click();
    await expect(page.getByTestId('avatarCropper')).toBeVisible();
    await expect(page.getByText('Legacy albums')).toHaveCount(0);
  });

  test(`${look}: photos of Google arrive, although a page fails and the first import is refused`, async ({
    page,
    service,
  }) => {
    await openAlbum(page, service, look);
    await addFrom(page, 'GooglePhotos');
    await sees(page, 'Most Recent Photos');
    await expect(page.getByText('Travel')).toHaveCount(0);
    await button(page, 'Show More Categories').click();
    await sees(page, 'Travel');

    const secondPage = '**/mediaItems:search';
    // Only requests that carry a pageToken fail, which are those for a later page. The first page
    // still loads, so there are cells to pick from while the error shows.
    await page.route(secondPage, route =>
      route.request().postDataJSON().pageToken ? route.fulfill({ status: 500 }) : route.continue(),
    );
    await button(page, /^A Week in the Dolomites/).click();
    await sees(page, ERROR);
    // This pick is made while the list is incomplete, and it has to survive the retry.
    await cells(page).nth(2).click();
    await expect(shown(page, 'Loading...')).toHaveCount(0);
    // The route must be lifted before the retry, or the same page would fail again.
    await page.unroute(secondPage);
    await button(page, /Retry/).click();
    // Anchored at both ends, so only a text that is exactly the full count matches and not a cell
    // label such as "3 of 64".
    await sees(page, /^64$/);
    await front(page, 'contentList').evaluate(list => list.scrollTo(0, 0));
    // Exactly one mark is left, from the pick made before the retry. The next tap adds a second
    // photo, so the preview goes up to thumb1.
    await expect(page.getByTestId(/Selected/)).toHaveCount(1);
    await cells(page).nth(0).click();
    await front(page, 'btnAddPhotos').click();
    await expect(page.getByTestId('thumb1')).toBeVisible();
    await expect(page.getByTestId('Edit')).toHaveCount(0);

    // Refuses the import once the preview is open. The preview must keep both photos, so that
    // sending again needs no new picking.
    service.desk.addFault({ path: '/photos/receivers', status: 500 });
    await page.getByTestId('PhotoSend').click();
    await sees(page, 'Upload Failed.');
    await expect(page.getByTestId('thumb1')).toBeVisible();
    await page.waitForTimeout(1000);
    await page.getByTestId('PhotoSend').click();
    // Two, not four: the refused attempt may leave nothing behind in the album.
    await expect.poll(() => arrived(service).length).toBe(2);
    await expect(cells(page)).toHaveCount(2);
  });

  test(`${look}: photos of Facebook and Instagram arrive`, async ({ page, service }) => {
    await openAlbum(page, service, look);
    // Repeated up to 100 times, so that further requests by the app cannot get past the fault
    // before clearFaults lifts it.
    service.desk.addFault({ path: '/me/albums', status: 500, times: 100 });
    await addFrom(page, 'FacebookPhotos');
    await sees(page, ERROR);
    service.desk.clearFaults();
    await button(page, /Retry/).click();
    await sees(page, 'Tagged');
    // The Facebook list must leave this collection out, whereas the Google list in a later test
    // offers it and shows it as empty.
    await expect(page.getByText('Nothing Yet')).toHaveCount(0);
    await button(page, /^Harbor Lights/).click();
    await pickAndPreview(page, [1, 0]);
    await page.getByTestId('PhotoSend').click();
    await expect.poll(() => arrived(service).length).toBe(2);

    await addFrom(page, 'InstagramPhotos');
    // The consent page is shown inside an iframe, which locators on the page itself do not reach
    // into.
    await page.frameLocator('iframe').getByText('Allow').click();
    await sees(page, 'Instagram Photos');
    await pickAndPreview(page, [5]);
    await page.getByTestId('PhotoSend').click();
    // The count runs on from the Facebook part: two from there and one from Instagram.
    await expect.poll(() => arrived(service).length).toBe(3);
  });

  test(`${look}: a connected album is made, and its source is then in use`, async ({ page, service }) => {
    // The album is open before its photos are there.
    service.world.processingTime = 2000;
    await arrive(page, service, 'hannah', look);
    const start = async () => {
      service.desk.send('page', { name: 'NewConnectedAlbum' });
      await page.getByTestId('googleSource').click();
    };
    await start();
    await button(page, /^Balloon Festival/).click();
    // The name is taken over from the chosen collection without any typing.
    await expect(page.getByTestId('tiAlbumName')).toHaveValue('Balloon Festival');
    await page.getByTestId('Change').click();
    await page.getByTestId('done').click();
    await expect(page.getByRole('heading', { name: 'Balloon Festival' })).toBeVisible();
    await expect(cells(page).first()).toBeVisible();

    await start();
    // One label has to hold both the collection's name and the note, so a note on some other
    // collection does not count.
    await expect(button(page, /^Balloon Festival.*\(Already in Use\)/)).toBeVisible();
  });
}

test('a sign-in that is cancelled or refused says so and leads back', async ({ page, service }) => {
  const { desk } = service;
  // Waits for the message to come and also to go. The same words are expected several times in a
  // row, and one left over from the previous attempt would satisfy the next check too early.
  const isBack = async (message: string) => {
    await sees(page, message);
    await expect(front(page, 'btnAddPhotosAndVideos')).toBeVisible();
    await expect(shown(page, 'Fetching your latest photos')).toHaveCount(0);
    await expect(shown(page, message)).toHaveCount(0);
  };
  const [cancelled, refused] = ['Sign-in cancelled.', 'The sign-in did not work. Please try again.'];
  // Triples the time limit, since six attempts at signing in each wait for their message to
  // disappear.
  test.slow();
  // Null makes these two sign-ins come back as cancelled. It is set before the page opens, so the
  // app starts with it.
  Object.assign(desk.state, { google: null, facebook: null });
  await openAlbum(page, service);
  for (const source of ['GooglePhotos', 'FacebookPhotos']) {
    await addFrom(page, source);
    await isBack(cancelled);
  }
  await addFrom(page, 'InstagramPhotos');
  await page.frameLocator('iframe').getByText('Not now').click();
  await isBack(cancelled);

  desk.addFault({ path: 'google', status: 500 });
  await addFrom(page, 'GooglePhotos');
  await isBack(refused);
  desk.state.facebook = undefined;
  // The page is already open by now, so the changed state has to be sent to it.
  desk.send('state', desk.state);
  // The question mark keeps the fault to the request for `me` itself; an address with /me/albums
  // does not contain it.
  desk.addFault({ path: '/facebook-graph/me?', status: 500 });
  await addFrom(page, 'FacebookPhotos');
  await isBack(refused);
  // Here the user does agree, and the failure comes afterwards, when the consent is exchanged for
  // a token.
  desk.addFault({ path: '/oauth/access_token', status: 400 });
  await addFrom(page, 'InstagramPhotos');
  await page.frameLocator('iframe').getByText('Allow').click();
  await isBack(refused);
});

test('an empty collection says so; picks without an album go where the user then says', async ({
  page,
  service,
}) => {
  await openAlbum(page, service);
  await addFrom(page, 'GooglePhotos');
  await button(page, /^Nothing Yet/).click();
  await sees(page, 'Empty Album');
  await expect(shown(page, 'Loading...')).toHaveCount(0);
  await goBack(page);

  // No album exists yet on this path, so the name is asked for only after the preview has been
  // sent.
  service.desk.send('page', { name: 'NewPlaylist' });
  await page.getByTestId('facebookSource').click();
  await button(page, /^Tagged/).click();
  await pickAndPreview(page, [0, 1]);
  await page.getByTestId('PhotoSend').click();
  await front(page, 'tiPlaylistName').fill('Borrowed');
  // The import fails after the name was confirmed. The second send is not followed by another
  // name, yet both photos have to end up in Borrowed.
  service.desk.addFault({ path: '/photos/receivers', status: 500 });
  await front(page, 'Confirm').click();
  await sees(page, 'Upload Failed.');
  await page.waitForTimeout(1000);
  await page.getByTestId('PhotoSend').click();
  await expect.poll(() => arrived(service, 'Borrowed').length).toBe(2);
});

test('picks stop at the limit and are dropped with the preview', async ({ page, service }) => {
  seedAttic(service, 3);
  await arrive(page, service, 'hannah');
  const params = { selectLimit: 2, target: 'friend', goBackTo: 'FriendActivities' };
  service.desk.send('page', { name: 'SelectCloudAlbum', params });
  await button(page, /^Attic/).click();
  // The limit is two, so the third tap must be turned down with a message, and the first two picks
  // must stay, as the button's count then shows.
  for (const place of [0, 1, 2]) await page.getByTestId(`thumb${place}`).click();
  await sees(page, 'You can only select 2 items.');
  await button(page, '2 Photos Selected').click();
  await button(page, 'Close').click();
  await page.getByTestId('Discard').click();
  await expect(page.getByText('Legacy albums')).toHaveCount(0);
  await expect(page.getByTestId('tabPhotos')).toBeVisible();
});

test('a connected album that has lost its Google account is reconnected', async ({ page, service }) => {
  // The account is taken away before hannah arrives, so the app meets the album already
  // disconnected.
  seeded(service).person('hannah').googleAccount = undefined;
  await arrive(page, service, 'hannah');
  await page.getByTestId('playlistTag-dynamic').click();
  await sees(page, 'Account Disconnected.');
  await button(page, 'Landscapes: More').click();
  await page.getByTestId('ReconnectGoogle').click();
  await sees(page, /^Updated: /);
});

test('a stored photo that is being framed outlasts the end of an upload', async ({ page, service }) => {
  seedAttic(service, 2);
  await openAlbum(page, service);
  // Holds uploads back until the returned function is called. It has to be in place before the
  // clip is sent, or the upload could end before the cropper is open.
  const letCome = service.desk.holdBack('v3/photos/upload');
  await front(page, 'btnAddPhotosAndVideos').click();
  const files = page.waitForEvent('filechooser');
  await page.getByTestId('btnPhotos').click();
  await (await files).setFiles(join(__dirname, '../service/fixtures/clip-2s.mp4'));
  await page.getByTestId('PhotoSend').click();
  await expect(page.getByTestId('PhotoSend')).toHaveCount(0);

  const params = { selectLimit: 1, target: 'avatar', avatarPreview: true, goBackTo: 'ProfileScreen' };
  service.desk.send('page', { name: 'SelectCloudAlbum', params });
  await button(page, /^Attic/).click();
  await button(page, 'No. 1').click();
  await expect(page.getByTestId('avatarCropper')).toBeVisible();
  // Only now may the upload finish, with the cropper in front. Its closing message must not take
  // the cropper away, which pressing Done and the saved picture prove.
  letCome();
  await sees(page, '1 item uploaded.');
  await button(page, 'Done').click();
  await sees(page, 'Your profile picture has been updated');
});
