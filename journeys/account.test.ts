import { errorBody, ServiceError } from '../service/http/serviceError';
import { comeBack, expect, holdRequests, openLogin, restart, signIn, test } from './lumoraTest';
import { loseResponse, pressUntil } from './people';

test('signs in after a wrong password, and again after too many of them', async ({ page, service }) => {
  await openLogin(page);
  await signIn(page, 'hannah', 'wrong');
  await expect(page.getByText('Username or password does not match').first()).toBeVisible();
  await expect(page.getByTestId('tiUsername')).toHaveValue('hannah');

  const locked = new ServiceError(429, 'Too many attempts', { name: 'AccountIsLockedError' });
  service.desk.addFault({ path: '/auth/signin', status: 429, body: errorBody(locked) });
  await page.getByTestId('tiPassword').press('Enter');
  await expect(page.getByRole('alert').getByText('Too many login attempts')).toBeVisible();

  await page.getByTestId('tiUsername').fill(' hannah ');
  await page.getByTestId('tiPassword').fill('lumora123');
  await page.getByTestId('tiPassword').press('Enter');
  await expect(page.getByText('Frames', { exact: true })).toBeVisible();
  await restart(page);
  await expect(page.getByText('Frames', { exact: true })).toBeVisible();
});

test('signs up once, however often the button is pressed', async ({ page, service }) => {
  await openLogin(page);
  await page.getByTestId('createMyAccount').click();
  await page.getByTestId('continue').click();
  await expect(page.getByText('First name is required.')).toBeVisible();

  await page.getByTestId('tiFirstName').fill(' Nora  Lee ');
  await page.getByTestId('tiLastName').fill('Winter');
  await page.getByTestId('tiEmail').fill('hannah.brooks@mail.example');
  await page.getByTestId('tiLastName').focus();
  await expect(page.getByText('Email address is already in use')).toBeVisible();
  await page.getByTestId('tiEmail').fill('nora@mail.example');
  await page.getByTestId('continue').click();

  const button = page.getByTestId('createMyAccount').last();
  await expect(page.getByTestId('country')).toBeVisible();
  await page.getByTestId('tiUsername').last().fill('nora.winter');
  await page.getByTestId('tiPassword').last().fill('secret12');
  await page.getByTestId('country').click();
  await expect(page.getByTestId('country')).toContainText('United States');
  for (const leave of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await page.getByTestId('country').click();
    const dialog = page.getByRole('dialog').getByText('Popular Location');
    await expect(dialog).toBeVisible();
    await expect(async () => {
      // It takes a key only after it has slid in, and is no dialog any more once it closes.
      if (await dialog.isVisible()) await leave();
      await expect(page.getByText('Popular Location')).toBeHidden({ timeout: 1000 });
    }).toPass();
  }
  const request = await holdRequests(page, '**/auth/register-user');
  await button.click();
  // Longer than the pause in which a button ignores a second press.
  await page.waitForTimeout(900);
  await button.click();
  // The account is there by then, but twice no response signs its owner in.
  await page.route('**/auth/signin', loseResponse, { times: 2 });
  request.letGo();
  const welcome = page.getByText('Welcome Nora Lee');
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  // Whoever passes through the field has the name checked again.
  await page.getByTestId('tiUsername').last().focus();
  await page.getByTestId('tiPassword').last().fill('secret34');
  await pressUntil(
    () => button.click({ timeout: 1000 }),
    () => expect(welcome).toBeVisible({ timeout: 2000 }),
  );
  const nora = service.world.people.filter(({ email }) => email === 'nora@mail.example');
  expect(nora).toMatchObject([{ firstName: 'Nora Lee', country: 'United States', password: 'secret34' }]);
  const registrations = service.desk.requests.filter(({ url }) => url.includes('register-user'));
  expect(registrations).toHaveLength(1);
});

test('gets an archived account back and is welcomed once', async ({ page }) => {
  await openLogin(page);
  await signIn(page, 'walter');
  await page.getByTestId('unarchive').click();
  await expect(page.getByText('walter.doyle@mail.example')).toBeVisible();
  const welcome = page.getByTestId('letsGo');
  await expect(async () => {
    await comeBack(page);
    await expect(welcome).toBeVisible({ timeout: 2500 });
  }).toPass();
  const isKept = page.waitForResponse(
    respond => respond.request().method() === 'POST' && respond.url().endsWith('/users/details'),
  );
  await pressUntil(
    () => welcome.click({ timeout: 1000 }),
    () => expect(welcome).toBeHidden({ timeout: 1000 }),
  );
  await isKept;
  await restart(page);
  await expect(page.getByText('Frames', { exact: true })).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(welcome).toBeHidden();
});

test('leaving an archived account signs out without disturbing the next person', async ({
  page,
  service,
}) => {
  await openLogin(page);
  await signIn(page, 'walter');
  service.desk.addFault({ path: '/auth/signout', delay: 1500 });
  const signedOut = page.waitForResponse('**/auth/signout');
  await page.getByTestId('unarchive').waitFor();
  await page.getByTestId('headerBack').click();
  await signIn(page, 'hannah');
  await expect(page.getByText('Frames', { exact: true })).toBeVisible();
  await signedOut;
  await restart(page);
  await expect(page.getByText('Frames', { exact: true })).toBeVisible();
});

test('chooses another language and signs out without a connection', async ({ page, context, service }) => {
  // One after the other, the code of the pages comes ahead of its use; the questions of these go before.
  const hasCode = Promise.all(
    ['/DeleteAccount-', '/BottomSheet-'].map(name =>
      page.waitForEvent('requestfinished', request => request.url().includes(name)),
    ),
  );
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByTestId('tabMe').click();
  await page.getByTestId('more-common.settings').click();
  await page.getByTestId('setting-language').click();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await expect.poll(() => service.world.people[0]?.locale).toBe('de_DE');
  await page.getByTestId('headerBack').click();
  await expect(page.getByTestId('tabFrames')).toContainText('Rahmen');
  await page.getByTestId('more-common.yourProfile').click();
  await expect(page.getByTestId('profileDelete')).toBeVisible();
  await hasCode;
  await context.setOffline(true);
  await page.getByTestId('profileDelete').click();
  await expect(page.getByTestId('deleteAccount')).toBeVisible();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(page.getByTestId('deleteAccount')).toBeHidden();
  await page.getByTestId('headerBack').click();
  await page.getByTestId('signOut').click();
  await page.getByTestId('logout').click();
  await expect(page.getByTestId('login')).toHaveText('Anmelden');
});
