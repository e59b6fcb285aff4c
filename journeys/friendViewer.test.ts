import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { exchangedCopies } from '../service/friends/conversations';
import { friendshipWith } from '../service/friends/friendships';
import { sendToFriend } from '../service/friends/sendToFriend';
import { pictureUrl } from '../service/media/mediaUrls';
import type { Service } from '../service/startService';
import { fullName } from '../service/world/findRecords';
import { makePicture } from '../service/world/makePicture';
import type { Person } from '../service/world/records';
import { expect, test } from './lumoraTest';
import { ERROR, enter, looks, OFFLINE, openPage, personOf, said, settle } from './viewerSteps';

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
        previewUrl: pictureUrl(origin, picture, 'preview'),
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
    const original = await page.request.get(pictureUrl(service.origin, received, 'original'));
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
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('tiComment')).toBeHidden();
    await page.getByTestId('btnTrash').click();
    await page.getByTestId('dlgDelete').click();
    await expect(page.getByTestId('galleryPager')).toHaveCount(0);
    expect(service.world.pictures.has(received.id)).toBe(false);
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
  test(`${system}: a link asks in front of the comment that is being written`, async ({ page, service }) => {
    const { hannah, open } = exchangePhoto(service);
    await enter(page, service, 'hannah', look);
    await open(page, hannah, true);
    const field = page.getByTestId('tiComment');
    await field.waitFor();
    service.desk.send('link', { url: 'lumora://createplaylist' });
    await page.getByTestId('tiPlaylistName').waitFor();
    await expect(field).toHaveCount(0);
    await settle(page);
    await page.getByRole('button', { name: 'Go back' }).last().click();
    await page.getByRole('button', { name: 'Comment, 0' }).click();

    const follow = () => service.desk.send('link', { url: 'lumora://photos' });
    await field.fill('Lovely!');
    follow();
    await page.getByTestId('Discard').waitFor();
    await expect(field).toHaveCount(0);
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: 'Comment, 0' }).click();
    await expect(field).toHaveValue('Lovely!');

    follow();
    await page.getByTestId('Discard').click();
    await expect(page.getByTestId('galleryPager')).toHaveCount(0);
    await expect(page.getByTestId('tabPhotos')).toBeVisible();
  });
}

test('the second tap of a double tap does not answer the question that the first has opened', async ({
  page,
  service,
}) => {
  const { hannah, open } = exchangePhoto(service);
  await enter(page, service, 'hannah');
  await open(page, hannah);
  await expect(page.getByTestId('btnTrash')).toBeVisible();
  // In the frame in which the card appears, however slow the machine is.
  const isInReach = page.evaluate(
    () =>
      new Promise<boolean>(resolve => {
        new MutationObserver(() => {
          const button = document.querySelector('[data-testid=dlgDelete]');
          if (!button) return;
          const { x, y, width, height } = button.getBoundingClientRect();
          resolve(button.contains(document.elementFromPoint(x + width / 2, y + height / 2)));
        }).observe(document.body, { childList: true, subtree: true });
      }),
  );
  await page.getByTestId('btnTrash').click();
  expect(await isInReach).toBe(false);
  await page.getByTestId('dlgCancel').click();
});
