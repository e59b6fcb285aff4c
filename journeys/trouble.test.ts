/*
 * Puts the app through failing answers, an expired session and a lost connection, and checks that
 * it stays usable. Faults come from the desk, which also keeps the requests and reports that the
 * tests read back. Where timing matters, a test holds requests or moves the page's clock so that
 * the trouble falls at a known moment.
 */
import type { Page } from '@playwright/test';
import type { Fault } from '../service/desk/desk';
import { badgeOf, changeBadge } from '../service/notifications/badges';
import type { Service } from '../service/startService';
import type { Person } from '../service/world/records';
import { comeBack, expect, holdRequests, openLogin, quit, signIn, start, test } from './lumoraTest';

const setOffline = (service: Service, offline: boolean) =>
  fetch(`${service.origin}/desk/offline`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ offline }),
  });

const sorry = "We're sorry. An error has occurred.";
/**
 * Each row holds the words for the test's title, the fault and the text the user should see.
 * Silence alone leads to the message about the connection, because no answer comes at all.
 */
const signingIn: [string, Partial<Fault>, string][] = [
  ['a failure', { status: 500 }, sorry],
  ['a web page', { notJson: true }, sorry],
  ['nothing', { body: '' }, sorry],
  ['silence', { delay: 40_000 }, 'No Internet Connection'],
];

for (const [name, fault, text] of signingIn) {
  test(`a sign-in that ${name} answers can be tried again`, async ({ page, service }) => {
    await openLogin(page);
    // The clock is replaced before signing in, so that a time limit started by the request runs on
    // it.
    if (fault.delay) await page.clock.install();
    service.desk.addFault({ path: '/auth/signin', ...fault });
    await signIn(page, 'hannah');
    if (fault.delay) {
      // Waits until the service has taken up the fault, which means the request is under way.
      // Moving the clock earlier could pass by a timer that had not started.
      await expect.poll(() => service.desk.pendingFaults()).toEqual([]);
      // Moves only the page's time by 30 seconds. The service's delay of 40 seconds runs on real
      // time, so the message must come from the app giving up by itself.
      await page.clock.fastForward(30_000);
    }
    await expect(page.getByText(text)).toBeVisible();
    // The password must still be in its field: the second attempt is just Enter, without typing.
    await page.getByTestId('tiPassword').press('Enter');
    await expect(page.getByTestId('tabPhotos')).toBeVisible();
  });
}

const openAlbum = (page: Page) => page.getByLabel('Living Room', { exact: true }).first().click();

// The body 'null' is valid JSON without an object in it, so it gets past parsing, unlike the empty
// body or the web page.
for (const fault of [{ status: 500 }, { notJson: true }, { body: '' }, { body: 'null' }]) {
  test(`albums stay in reach while every answer is ${JSON.stringify(fault)}`, async ({ page, service }) => {
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    await openLogin(page);
    await signIn(page, 'hannah');
    // The first visit runs without faults, so that the app has seen its albums before every answer
    // goes bad.
    await expect(page.getByText('Living Room').first()).toBeVisible();
    await quit(page);
    for (const path of ['/api/', '/specs/', '/system-messages/', '/graphql']) {
      service.desk.addFault({ path, times: 1000, ...fault });
    }
    await start(page);
    await openAlbum(page);
    await expect(page.getByTestId('contentList')).toBeVisible();
    expect(errors).toEqual([]);
    // An error the app catches and reports itself never reaches `pageerror`, so the reports are
    // checked as well.
    expect(service.desk.reports.filter(({ name }) => name === 'saga_error')).toEqual([]);
  });
}

test('the end of a session is told once, where the next person signs in', async ({ page, service }) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  const requests = await holdRequests(page, '**/api/**');
  await openAlbum(page);
  // More than one request must be waiting when the tokens are revoked, so that several are refused
  // together on release.
  await expect.poll(() => requests.count).toBeGreaterThan(1);
  service.world.tokens.revokeAll();
  requests.letGo();
  await expect(page.getByText('Your session has expired.')).toHaveCount(1);
  await expect(page.getByTestId('login')).toBeVisible();
  const refused = () => service.desk.requests.filter(({ status }) => status === 401).length;
  // Confirms that there really were several refusals; with only one, a single message would prove
  // nothing.
  await expect.poll(refused).toBeGreaterThan(1);
  await signIn(page, 'maya');
  await expect(page.getByTestId('tabPhotos')).toBeVisible();
});

test('a lost connection shows and is noticed when it is back; badges come again', async ({
  page,
  service,
}) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  await setOffline(service, true);
  await comeBack(page);
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await setOffline(service, false);
  // Nothing brings the app to the front this time, so it has to notice the returned connection by
  // itself.
  await expect(page.getByText('No Internet Connection')).toBeHidden();

  const hannah = service.world.people.find(({ username }) => username.startsWith('hannah')) as Person;
  const badge = page.getByTestId('tabPhotos').getByTestId('tabBadge');
  await page.getByTestId('tabFrames').click();
  // The change is made again on each try, since one that falls before the app is listening again
  // could go unseen. The short limit of a second leaves time for more tries.
  await expect(async () => {
    changeBadge(service.world, hannah, { unseenPlaylistInvite: [7] });
    await expect(badge).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.getByTestId('tabPhotos').click();
  // Opening the photos tab has to clear the invitation on the service too, from [7] to an empty
  // list, and not only hide the badge.
  await expect.poll(() => badgeOf(service.world, hannah.username).unseenPlaylistInvite).toEqual([]);
  await page.getByTestId('tabFrames').click();
  await expect(badge).toBeHidden();
});
