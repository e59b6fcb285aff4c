/*
 * Journeys through an older cloud album: loading page by page, choosing and deleting pictures,
 * renaming, ordering a download, deleting the album and adding a photo. `openAlbum` seeds an album
 * for each test and signs its owner in; `chooseFromSheet` then opens the actions. Faults are laid
 * at the service's desk before the press they should meet. Each is spent by one request unless
 * `times` says otherwise, which is why a second try can succeed.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import type { Service } from '../service/startService';
import { seedAlbum } from '../service/world/seedRecords';
import { expect, openLogin, signIn, test } from './lumoraTest';
import { photoCells } from './photoCells';
import { ERROR, personOf } from './viewerSteps';

/** Longer than the pause in which a button ignores a second press. */
const AFTER_DOUBLE_TAP_MS = 900;

/** Opens a new album of Hannah's whose pictures are called "No. 0", "No. 1" and so on. */
async function openAlbum(page: Page, service: Service, count: number, look = '') {
  const hannah = personOf(service, 'hannah');
  const captions = Array.from({ length: count }, (_, index) => `No. ${index}`);
  seedAlbum(service.world, hannah, {
    title: 'Attic',
    daysAgo: 1,
    count,
    kinds: ['meadow', 'beach'],
    captions,
  });
  // The look is appended to the present address as its query, so the page is loaded again before
  // the sign-in begins.
  if (look) await page.goto(`${page.url()}${look}`);
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByTestId('playlistTag-legacy').click();
  await page.getByRole('button', { name: 'Attic', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Attic' })).toBeVisible();
}

/**
 * The seeded captions tell these pictures from any other image in the list.
 */
const cells = (page: Page) => photoCells(page.getByTestId('contentList'), { name: /^No\. / });

async function chooseFromSheet(page: Page, row: string) {
  // The button may have been pressed a moment ago, and a press within the pause would be ignored.
  await page.waitForTimeout(AFTER_DOUBLE_TAP_MS);
  await page.getByTestId('navBtnmore').click();
  await page.getByTestId(row).click();
}

test('a page that fails is asked for again, and the album ends with all its pictures', async ({
  page,
  service,
}) => {
  // With 100 failures in store, attempts that the app makes by itself fail too, and "Retry" has to
  // appear.
  service.desk.addFault({ path: 'page=2', status: 500, times: 100 });
  await openAlbum(page, service, 120);
  const list = page.getByTestId('contentList');
  const height = () => list.evaluate(element => element.scrollHeight);
  await expect(page.getByText('Retry')).toBeAttached();
  service.desk.clearFaults();
  await page.getByText('Retry').click();
  // Each try scrolls on by 600 pixels to bring the next page. The 120 pictures in threes make 40
  // rows, and at 130 pixels a row the list must grow beyond 5200.
  await expect(async () => {
    await list.evaluate(element => element.scrollBy(0, 600));
    expect(await height()).toBeGreaterThan((120 / 3) * 130);
  }).toPass({ timeout: 30_000 });
  await expect(page.getByText('Retry')).toHaveCount(0);

  // A sheet takes the focus away and gives it back.
  const whole = await height();
  await chooseFromSheet(page, 'DownloadAlbum');
  await page.getByTestId('dlgCancel').click();
  await page.waitForTimeout(AFTER_DOUBLE_TAP_MS);
  // The same height as before shows that the list has kept all the pages it had loaded.
  expect(await height()).toBe(whole);
});

for (const look of ['', '?platform=ios']) {
  test(`chosen pictures are deleted; a refusal is said and keeps the choice ${look}`, async ({
    page,
    service,
  }) => {
    await openAlbum(page, service, 5, look);
    service.desk.addFault({ path: 'picture/*/delete', status: 500 });
    // The button goes down and stays down: holding it chooses the first picture, and the delete
    // button appears before the release.
    await cells(page).first().hover();
    await page.mouse.down();
    const remove = page.getByText('Permanent delete (1)');
    await expect(remove).toBeVisible();
    // The position is read while the press still lasts, so that the click can follow the release
    // without a search in between. It goes by coordinates, as a locator's click would first wait
    // for the element to settle.
    const { x = 0, y = 0 } = (await remove.boundingBox()) ?? {};
    // Nothing of the long press is left to take the next press away, however soon that comes.
    await page.mouse.up();
    await page.mouse.click(x + 5, y + 5);
    await page.getByText('Delete', { exact: true }).click();
    await expect(page.getByText(ERROR)).toBeVisible();

    await page.waitForTimeout(AFTER_DOUBLE_TAP_MS);
    // The first picture is still chosen after the refusal, so this one makes two, and 3 of the 5
    // remain.
    await cells(page).nth(2).click();
    await page.getByText('Permanent delete (2)').click();
    await page.getByText('Delete', { exact: true }).click();
    await expect(page.getByText('Items deleted.')).toBeVisible();
    await expect(cells(page)).toHaveCount(3);
    await expect(page.getByTestId('btnAddPhotos')).toBeVisible();
  });
}

test('a link does not ask about the name that was given up with "Cancel"', async ({ page, service }) => {
  await openAlbum(page, service, 2);
  await chooseFromSheet(page, 'RenameAlbum');
  await page.getByTestId('tiName').fill('Cellar');
  await page.getByText('Cancel').click();
  await page.waitForTimeout(AFTER_DOUBLE_TAP_MS);
  // The link leaves the album while "Cellar" has been typed but cancelled. A question about
  // unsaved changes would hold the page back, and the heading would stay.
  service.desk.send('link', { url: 'lumora://frames' });
  await expect(page.getByRole('heading', { name: 'Attic' })).toHaveCount(0);
});

test('rename, download and delete say a refusal and succeed the second time', async ({ page, service }) => {
  await openAlbum(page, service, 2);
  await chooseFromSheet(page, 'RenameAlbum');
  // A name of nothing but spaces cannot be sent.
  await page.getByTestId('tiName').fill(' ');
  await expect(page.getByTestId('dlgSubmit')).toBeDisabled();
  await page.getByTestId('tiName').fill('Cellar');
  service.desk.addFault({ path: 'album/rename', status: 500 });
  await page.getByTestId('dlgSubmit').click();
  await expect(page.getByText(ERROR).last()).toBeVisible();
  // The refusal keeps the dialog and the typed name, so Enter alone sends it again.
  await expect(page.getByTestId('tiName')).toHaveValue('Cellar');
  await page.getByTestId('tiName').press('Enter');
  await expect(page.getByRole('heading', { name: 'Cellar' })).toBeVisible();

  await chooseFromSheet(page, 'DownloadAlbum');
  service.desk.addFault({ path: '/download', status: 500, body: { message: 'Too many orders' } });
  await page.getByTestId('dlgConfirm').click();
  // An empty list means that the failing request has reached the service, so the next press cannot
  // meet that fault.
  await expect.poll(() => service.desk.pendingFaults()).toEqual([]);
  await page.waitForTimeout(AFTER_DOUBLE_TAP_MS);
  await expect(page.getByText('Prepare Download')).toHaveCount(0);
  await page.getByTestId('dlgConfirm').click();
  await expect(page.getByText(/download link will be sent to hannah/)).toBeVisible();
  await page.getByTestId('dlgOK').click();

  service.desk.addFault({ path: 'album/*/delete', status: 500 });
  await chooseFromSheet(page, 'DeleteAlbum');
  await page.getByText('Delete', { exact: true }).click();
  // The refused deletion leaves the album open, and the second attempt starts from the actions
  // again.
  await chooseFromSheet(page, 'DeleteAlbum');
  await page.getByText('Delete', { exact: true }).click();
  await expect(page.getByText('Album deleted.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Family Archive', exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Cellar', exact: true })).toHaveCount(0);
});

test('a photo from the gallery appears in the empty album by itself', async ({ page, service }) => {
  await openAlbum(page, service, 0);
  await expect(page.getByText('Empty Album')).toBeVisible();
  await page.getByTestId('btnAddPhotos').click();
  const files = page.waitForEvent('filechooser');
  await page.getByTestId('Photos').click();
  // A real JPEG is drawn in memory, so the upload has a picture that can be decoded.
  const buffer = await sharp({ create: { width: 800, height: 600, channels: 3, background: 'teal' } })
    .jpeg()
    .toBuffer();
  await (await files).setFiles({ name: 'teal.jpg', mimeType: 'image/jpeg', buffer });
  await page.getByTestId('PhotoSend').click();
  // Nothing reloads or reopens the album here; the new picture has to arrive in the open list.
  await expect(page.getByTestId('contentList').locator('img')).toHaveCount(1);
});
