/*
 * Walks through the Me tab and its settings, comparing the screen with the service's own records.
 * The first four tests run once for every look; large text and the upload reminder each have a
 * test with one fixed look. Faults, delays and a lost connection are injected just before the step
 * they should hit, so the order of the steps matters. The checks after them show whether the
 * screen falls back to what the service holds.
 */
import { expect, restart, test } from './lumoraTest';
import { button, expectText, goBack, looks, openMeTab, SORRY } from './meTab';
import { pressUntil } from './people';

for (const look of looks) {
  test(`${look}: settings are saved in place, and go back when refused`, async ({
    page,
    service,
    context,
  }) => {
    // This is the service's own record, so changing it acts like another device, and reading it
    // later shows what was saved.
    const hannah = await openMeTab(page, service, look);
    // Turned off on another device.
    hannah.emailShieldOn = false;
    await button(page, 'Settings').click();

    const shield = page.getByRole('switch', { name: 'Zodov Odorar' });
    await expectText(page, 'without approval');
    // The switch must show the value changed behind the application's back, not the one known from
    // signing in.
    await expect(shield).not.toBeChecked();
    await shield.click();
    await expectText(page, 'You must approve all new senders');
    expect(hannah.emailShieldOn).toBe(true);

    const autoAccept = page.getByRole('switch', { name: 'Auto-accept friend requests' });
    const album = page.getByTestId('setting-defaultPlaylistId');
    await context.setOffline(true);
    await autoAccept.click();
    // The switch moves at once, before any answer, and goes back only when the request has failed.
    await expect(autoAccept).toBeChecked();
    await expectText(page, SORRY);
    await expect(autoAccept).not.toBeChecked();
    // The default album belongs to auto-accept, so it stays hidden as long as that is off.
    await expect(album).toBeHidden();

    await context.setOffline(false);
    // Waits until the application has noticed the connection; an earlier click could be refused
    // like the last one.
    await expect(page.getByText('No Internet Connection')).toHaveCount(0);
    await autoAccept.click();
    await album.click();
    const choice = page.getByRole('radio').first();
    // The name is read before the click, since the list may be gone afterwards.
    const name = await choice.getAttribute('aria-label');
    await choice.click();
    await expect
      .poll(() => service.world.playlists.find(({ id }) => id === hannah.defaultPlaylistId)?.name)
      .toBe(name);

    service.desk.addFault({ path: '/v1/auth/settings', method: 'PUT', status: 500 });
    await page.getByTestId('setting-language').click();
    await page.getByRole('radio', { name: 'Deutsch' }).click();
    // The German heading proves that the language was applied before the refusal; the next two
    // lines prove that it was taken back on the screen and never saved.
    await expect(page.getByRole('heading', { name: 'Einstellungen', exact: true })).toBeVisible();
    await expect(page.getByTestId('setting-language')).toContainText('English');
    expect(hannah.locale).toBe('en_US');
  });

  test(`${look}: photo accounts are connected and disconnected`, async ({ page, service }) => {
    await openMeTab(page, service, look, 'daniel');
    await button(page, 'Settings').click();
    await button(page, 'Connect to Google Photos').click();
    await expectText(page, 'holiday.photos@lumora.example');
    await button(page, 'Disconnect from Google Photos').click();
    // The anchors require the whole name to be "Sign out", so that longer names containing these
    // words do not match.
    await button(page, /^Sign out$/).click();
    await expect(button(page, 'Connect to Google Photos')).toBeVisible();

    await button(page, 'Sign in with Instagram').click();
    // The consent page is shown in a frame inside the application, not in a new window.
    await page.frameLocator('iframe').getByText('Allow').click();
    await expect(page.getByText('holiday.photos', { exact: true })).toBeVisible();
    await button(page, 'Log out').click();
    await expectText(page, 'Are you sure to sign out of holiday.photos?');
    await button(page, /^Sign out$/).click();
    await expect(button(page, 'Sign in with Instagram')).toBeVisible();
  });

  test(`${look}: beneficiaries are added, one at the second try, and withdrawn`, async ({
    page,
    service,
  }) => {
    await openMeTab(page, service, look);
    await button(page, 'Digital Succession').click();
    await page.getByTestId('BeneficiaryAdd').click();
    // The same field ids occur in each section, so a field is found through its section: 0 is the
    // first beneficiary and 1 the second.
    const field = (section: number, id: string) => page.getByTestId(`beneficiary${section}`).getByTestId(id);
    for (const [section, name] of ['Ada', 'Ben'].entries()) {
      await field(section, 'tiFirstName').fill(name);
      await field(section, 'tiLastName').fill('Lee');
      await field(section, 'tiEmail').fill(`${name}@mail.example`);
    }
    await field(1, 'tiRelationship').fill('Son');
    // Sending the form makes one request for each beneficiary, and the fault hits Ada's. Ben's
    // goes through, so section 1 is emptied while section 0 keeps Ada for the second try.
    service.desk.addFault({ path: '/digitalsuccession/contact', method: 'POST', status: 500 });
    await page.getByTestId('AddBeneficiaryRequest').click();
    await expectText(page, SORRY);
    await expect(field(1, 'tiEmail')).toHaveValue('');
    await expect(field(0, 'tiEmail')).toHaveValue('Ada@mail.example');
    await expect(page.getByText("You're all set!")).toBeHidden();

    // Pressing Enter in a field sends the form just as the button does.
    await field(0, 'tiEmail').press('Enter');
    await expectText(page, "You're all set!");
    await button(page, 'OK').click();
    await expectText(page, 'Ben Lee (Son)');
    // The anchors make sure that Ada has no relationship in brackets yet.
    await expectText(page, /^Ada Lee$/);

    await button(page, 'More').click();
    await page.getByTestId('EditBeneficiary').click();
    // Ben was saved first and Ada second, so section 1 is now Ada's; the result further down
    // confirms it.
    await field(1, 'tiRelationship').fill('Daughter');
    await page.getByTestId('AddBeneficiaryRequest').click();
    await expectText(page, 'Ada Lee (Daughter)');

    await goBack(page);
    // Starts the succession on the service while its screen is closed; opening it again loads the
    // new state.
    await page.request.post(`${service.origin}/desk/succession`, { data: { username: 'hannah' } });
    await button(page, 'Digital Succession').click();
    await expectText(page, /deactivate your account on \w+ \d\d, \d{4}\./);
    // A plan under way can only be withdrawn, not edited; withdrawing makes adding possible again.
    await expect(button(page, 'More')).toBeHidden();
    await button(page, 'Withdraw Plan').click();
    await button(page, 'Confirm').click();
    await expect(page.getByTestId('BeneficiaryAdd')).toBeEnabled();
  });

  test(`${look}: the pages of help, the shop and feedback`, async ({ page, service, context }) => {
    const hannah = await openMeTab(page, service, look);
    await button(page, /^Version/).click();
    await expectText(page, / - local$/);

    // The wait for the new page starts before the click, or a quick page could be missed.
    const opened = context.waitForEvent('page');
    await button(page, 'Shop frames').click();
    const shop = await opened;
    await expect(shop.getByText(`You are signed in as ${hannah.email}.`)).toBeVisible();
    // Kept for the check further down that the token does not appear in what the service records.
    const token = new URL(shop.url()).searchParams.get('token') ?? '';
    await shop.close();

    await button(page, 'Terms of service').click();
    await expect(page.frameLocator('iframe').locator('h1')).toHaveCSS('font-weight', '300');
    await page.frameLocator('iframe').getByText('Deutsch').click();
    // The German terms open as a second page on top of the first, so going back takes two steps:
    // one frame is left, then none.
    await expect(page.locator('iframe')).toHaveCount(2);
    for (const left of [1, 0]) {
      // The covered page keeps its own back button in the document, so only the visible one may be
      // pressed.
      await page.getByTestId('headerBackWebView').filter({ visible: true }).click();
      await expect(page.locator('iframe')).toHaveCount(left);
    }

    await button(page, 'Privacy policy').click();
    await page.frameLocator('iframe').getByText('Deutsch').click();
    // Here the link changes the page within its one frame. The first step back returns to the
    // English page, whose link reads "Deutsch", and the second leaves the screen.
    await expect(page.frameLocator('iframe').getByRole('link', { name: 'English' })).toBeVisible();
    await page.getByTestId('headerBackWebView').click();
    await expect(page.frameLocator('iframe').getByRole('link', { name: 'Deutsch' })).toBeVisible();
    await page.getByTestId('headerBackWebView').click();

    await button(page, 'Give us feedback').click();
    // Three stars end with thanks; five stars lead to the question about the store further down.
    await page.getByRole('radio', { name: '3 of 5 stars' }).click();
    await page.getByTestId('tiFeedbackMessage').fill('Fine');
    await page.getByTestId('Send').click();
    await expectText(page, 'Thank you for your feedback!');
    await expect(page.getByTestId('Send')).toHaveCount(0);

    await button(page, 'Give us feedback').click();
    await page.getByTestId('tiFeedbackMessage').fill('Lovely');
    await page.getByTestId('Send').click();
    // A message alone is not sent; the form stays open and asks for a rating first.
    await expectText(page, 'Let us know how you rate our app!');
    await page.getByRole('link', { name: /contact.us/ }).click();
    await expect(page.getByTestId('SupportEmail')).toHaveText('support@lumora.example');
    await page.keyboard.press('Escape');
    await page.getByRole('radio', { name: '5 of 5 stars' }).click();
    // The wording depends on the platform that the look stands for.
    const question = page.getByText(look === 'ios' ? 'App Store?' : 'Play Store?');
    await pressUntil(
      () => page.getByTestId('Send').click({ timeout: 1000 }),
      () => question.waitFor({ timeout: 2000 }),
    );
    await button(page, 'No, thanks!').click();
    await expect(page.getByTestId('Send')).toBeHidden();
    // Searching for the first 40 characters also finds a token that was cut short in a record.
    expect(JSON.stringify([service.desk.requests, service.desk.reports])).not.toContain(token.slice(0, 40));

    await button(page, 'Resync app').click();
    await button(page, /^OK$/).click();
    await expectText(page, 'Resync Successful');
    // A resync signs the person out, so the tabs are gone.
    await expect(page.getByTestId('tabMe')).toHaveCount(0);
  });
}

test('large text is turned off on this device alone, even when the user leaves at once', async ({
  page,
  service,
}) => {
  await openMeTab(page, service, 'android');
  const logOut = page.getByText('Log out');
  // Large text is on at first and scales by 1.1: 16px becomes 17.6px, and turning it off gives
  // 16px again.
  await expect(logOut).toHaveCSS('font-size', '17.6px');
  await button(page, 'Settings').click();
  await page.getByRole('switch', { name: 'Large Text' }).click();
  // Leaving directly after the click tests that the choice is kept even so; the restart then shows
  // that it was saved.
  await goBack(page);
  await expect(logOut).toHaveCSS('font-size', '16px');
  await restart(page);
  await page.getByTestId('tabMe').click();
  await expect(logOut).toHaveCSS('font-size', '16px');
});

test('an iPhone sets its upload reminder; a quick second change keeps the first', async ({
  page,
  service,
}) => {
  await openMeTab(page, service, 'ios');
  const schedules: string[] = [];
  // Listens before the settings open, so that the very first schedule is recorded too.
  page.on('request', request => {
    if (request.url().endsWith('/upload-reminders')) schedules.push(request.postDataJSON().schedule);
  });
  await button(page, 'Settings').click();
  await button(page, 'Upload Reminder').click();
  await page.getByRole('switch', { name: 'Upload Reminder' }).click();
  const frequency = page.getByTestId('UploadRemindersFrequency');
  const days = page.getByTestId('UploadReminderDays');
  await frequency.click();
  await page.getByRole('radio', { name: 'Weekly' }).click();
  await expect(days).toContainText('Monday');

  // Delays the reading of the schedule by two seconds, so the day is changed before the new hour
  // has come back from the service.
  service.desk.addFault({ path: '/upload-reminders', method: 'GET', delay: 2000 });
  await page.getByTestId('UploadFrequencyHour').click();
  await page.getByRole('radio', { name: '07' }).click();
  await days.click();
  await page.getByRole('checkbox', { name: 'Friday' }).click();
  await button(page, 'OK').click();
  // One schedule for each change: switched on, weekly, hour 07, Friday added. Days count from
  // Monday as 0, so Friday is 4. The last one still has hour 7, which shows that the second change
  // did not undo the first.
  await expect.poll(() => schedules).toEqual(['0 0 * * *', '0 0 * * 0', '0 07 * * 0', '0 7 * * 0,4']);
  const saved = () =>
    service.desk.requests.filter(({ method, url }) => method === 'POST' && url.endsWith('/upload-reminders'));
  // All four must have reached the service before the next fault is set, or the fault could hit
  // one of them.
  await expect.poll(saved).toHaveLength(4);

  service.desk.addFault({ path: '/upload-reminders', method: 'POST', status: 500 });
  await frequency.click();
  await page.getByRole('radio', { name: 'Daily' }).click();
  await expectText(page, SORRY);
  // After the refusal both the frequency and the chosen days return to the last saved schedule.
  await expect(frequency).toContainText('Weekly');
  await expect(days).toContainText('Monday, Friday');

  await days.click();
  // Unticking the last day leaves a weekly reminder without a day, which turns it into a daily one
  // and hides the row of days.
  for (const name of ['Monday', 'Friday']) await page.getByRole('checkbox', { name }).click();
  await expect(days).toBeHidden();
  await expect(frequency).toContainText('Daily');
});
