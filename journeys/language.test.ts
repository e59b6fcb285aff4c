/*
 * Follows a language chosen in the settings through a restart, a sign-out and another account's
 * sign-in, reading it from the words on screen and from the locale in the service's records.
 */
import { expect, restart, signIn, test } from './lumoraTest';
import { openMeTab } from './meTab';

test('a chosen language outlasts a restart, a sign-out and the next sign-in', async ({ page, service }) => {
  const hannah = await openMeTab(page, service, 'android');
  // A locator is looked up anew at each use, so this one still works on the page that the restart
  // loads.
  const framesTab = page.getByTestId('tabFrames');
  await page.getByTestId('more-common.settings').click();
  await page.getByTestId('setting-language').click();
  await page.getByRole('radio', { name: '日本語' }).click();
  await expect(page.getByRole('heading', { name: '設定', exact: true })).toBeVisible();
  // The heading can change before the service has the new locale, hence the poll.
  await expect.poll(() => hannah.locale).toBe('ja_JP');

  await restart(page);
  await expect(framesTab).toContainText('フレーム');
  await page.getByTestId('tabMe').click();
  await page.getByTestId('signOut').click();
  await page.getByTestId('logout').click();
  await expect(page.getByTestId('login')).toHaveText('ログイン');

  // An account that has another language takes that of the phone at the sign-in.
  const daniel = service.world.people.find(({ username }) => username.startsWith('daniel@'));
  await signIn(page, 'daniel');
  await expect.poll(() => daniel?.locale).toBe('ja_JP');
  await expect(framesTab).toContainText('フレーム');
});
