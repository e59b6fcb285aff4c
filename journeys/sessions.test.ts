/*
 * Checks what sessions may share: nothing of one person's data with the next, and no two tabs at
 * once. Held requests keep the application waiting at the moments when old data could still show.
 */
import { expect, holdRequests, openLogin, signIn, test } from './lumoraTest';

test('after a resync the next person sees nothing of the last, however slow the service is', async ({
  page,
}) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  await holdRequests(page, '**/auth/signout');
  await page.getByTestId('tabMe').click();
  await page.getByText('Resync app').click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Resync Successful')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // Set before maya signs in, so that her album list stays unanswered.
  const albums = await holdRequests(page, '**/v6/playlists/');
  await signIn(page, 'maya');
  await page.getByTestId('tabPhotos').click();
  // Once a request is counted, the application is waiting for her albums and can only show what it
  // already has.
  await expect.poll(() => albums.count).toBeGreaterThan(0);
  // Looks once without retrying; an assertion that waits would also pass if the old album showed
  // briefly.
  expect(await page.getByText('Living Room').count()).toBe(0);
});

test('a second tab waits until the first is closed', async ({ page, context }) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  // A page of the same context shares the storage, which makes it a second tab of the same
  // browser.
  const second = await context.newPage();
  await second.goto(page.url());
  await expect(second.getByText('Lumora is open in another tab.')).toBeVisible();
  await page.close();
  // The second tab goes on by itself, without a reload.
  await expect(second.getByTestId('tabPhotos')).toBeVisible();
});
