import type { Route } from '@playwright/test';
import { expect, openLogin, quit, restart, signIn, start, test } from './lumoraTest';

test.describe('on a German phone', () => {
  test.use({ locale: 'de-DE' });

  test('the first start speaks German, and another language can be chosen', async ({ page }) => {
    await expect(page.getByText('Überspringen')).toBeVisible();
    await page.getByTestId('back').click();
    await page.getByText('日本語').click();
    await expect(page.getByText('スキップ')).toBeVisible();
    await page.getByTestId('Login').click();
    await expect(page.getByTestId('login')).toHaveText('ログイン');
    await restart(page);
    await expect(page.getByTestId('login')).toHaveText('ログイン');
  });
});

test('the address can play a phone with another language than the browser', async ({ page, service }) => {
  await page.goto(`${service.origin}/app/?language=de-DE`);
  await expect(page.getByText('Überspringen')).toBeVisible();
});

for (const [name, respond] of [
  ['cannot be fetched', (route: Route) => route.abort()],
  ['do not come', () => undefined],
] as const) {
  test(`a start gets on although its fonts ${name}`, async ({ page }) => {
    await openLogin(page);
    await page.route('**/*.ttf', respond);
    await restart(page);
    await expect(page.getByTestId('login')).toBeVisible();
  });
}

test('the last link that came while signed out opens after signing in', async ({ page, service }) => {
  await openLogin(page);
  service.desk.send('link', { url: 'lumora://frames' });
  service.desk.send('link', { url: 'lumora://playlistinvite/77777' });
  await signIn(page, 'hannah');
  await expect(page.getByText('The invitation to this album no longer exists.')).toBeVisible();
  await page.getByText('Got it').click();
  await expect(page.getByTestId('tabPhotos')).toHaveAttribute('aria-selected', 'true');
});

test('of two links the later one keeps its page when the earlier one is answered last', async ({
  page,
  service,
}) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  const album = service.world.playlists.find(({ name }) => name === 'Living Room');
  const letCome = service.desk.holdBack('/v6/playlists');
  service.desk.send('link', { url: `lumora://playlist/${album?.id}` });
  await expect(page.getByTestId('loader')).toBeVisible();
  service.desk.send('link', { url: 'lumora://playlistinvite/77777' });
  await expect(page.getByText('The invitation to this album no longer exists.')).toBeVisible();
  letCome();
  await expect(page.getByTestId('loader')).toHaveCount(0);
  await page.getByText('Got it').click();
  await expect(page.getByTestId('contentList')).toHaveCount(0);
});

test('a web page that is opened offline comes with the connection', async ({ page, service }) => {
  const setOffline = (offline: boolean) =>
    page.request.post(`${service.origin}/desk/offline`, { data: { offline } });
  await page.getByTestId('SignUp').click();
  const policy = page.frameLocator('iframe').getByRole('heading', { name: 'Privacy Policy' });
  await page.getByText('Privacy Policy').click();
  await expect(policy).toBeVisible();
  await page.getByTestId('headerBackWebView').click();
  await setOffline(true);
  await page.getByText('Privacy Policy').click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await setOffline(false);
  await expect(policy).toBeVisible();
});

test('new terms stay in front of a link until they are accepted', async ({ page, service }) => {
  const hannah = service.world.people.find(({ username }) => username.startsWith('hannah'));
  if (hannah) hannah.acceptedTerms = false;
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByTestId('agreeToTerms').click();
  service.desk.send('link', { url: 'lumora://frames' });
  // The button stands where a tab appears.
  await page.getByTestId('btnConfirm').dblclick();
  await expect(page.getByTestId('tabFrames')).toHaveAttribute('aria-selected', 'true');
  await expect.poll(() => hannah?.acceptedTerms).toBe(true);
});

test('a version that the service no longer takes offers nothing but the update', async ({
  page,
  service,
}) => {
  const minimum = { minimum_os_version_android: '8.0', minimum_mobile_app_version_android: '99.0.0' };
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByTestId('tabFrames')).toBeVisible();
  await quit(page);
  service.desk.addFault({ path: '/api/flags', body: minimum });
  await start(page);
  await expect(page.getByText('Update now')).toBeVisible();
  await expect(page.getByTestId('tabFrames')).toBeHidden();
});
