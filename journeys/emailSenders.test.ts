/*
 * Tests how a person deals with strangers who send photos by email: requests are accepted, blocked
 * or deleted in the email album and in the feed, and known senders are managed in a list. The
 * tests sign in as the same person, act on the page and then compare it with the sender's status
 * in the service's world. Refusals are ordered from the service before the press that is to meet
 * them, and the same press is then often repeated to show that the person can try again. The last
 * test covers answers that never come or that nothing follows.
 */
import type { Page } from '@playwright/test';
import { findSender } from '../service/emailSenders/senders';
import type { Service } from '../service/startService';
import { expect, holdRequests, restart, test } from './lumoraTest';
import { arrive, button, goBack, type Look, looks, pressUntil, refuse, sees, shown } from './people';
import { ERROR, openPage, personOf } from './viewerSteps';

const JUNE = 'aunt.june@mail.example';
const TOM = 'tom.archer@mail.example';
const ROSA = 'rosa.keller@mail.example';

const senderOf = (service: Service, email: string) =>
  findSender(service.world, personOf(service, 'elena'), email);
/**
 * The sender is looked up afresh at each try, because the page may show its result before or after
 * the service has changed the status.
 */
const expectStatus = (service: Service, email: string, status: string) =>
  expect.poll(() => senderOf(service, email)?.status).toBe(status);
const refuseNext = (service: Service, path: string) => refuse(service, 'POST', `email-shield/${path}`, 'No');
const respond = (page: Page, text: string) => page.getByTestId(`dlg${text}`).click();
/**
 * Only a visible list counts; the pictures of a hidden one would spoil the numbers.
 */
const photos = (page: Page) => page.getByTestId('contentList').filter({ visible: true }).locator('img');

/** Until the refusal has been said and its toast has gone, so that the next one can be told from it. */
async function seesRefusal(page: Page) {
  await sees(page, ERROR);
  await expect(shown(page, ERROR)).toHaveCount(0);
}

async function openEmailAlbum(page: Page, service: Service) {
  const { id } = personOf(service, 'elena');
  // The album is found by owner and type, as its id is known only to the service. The wait for the
  // copy button makes sure that the album is open before a test acts on it.
  const album = service.world.playlists.find(({ ownerId, type }) => ownerId === id && type === 'email');
  await openPage(page, service, 'PlaylistContent', { playlistId: album?.id });
  await page.getByTestId('btnCopyEmail').waitFor();
}

async function arriveInEmailAlbum(page: Page, service: Service, look: Look) {
  await arrive(page, service, 'elena', look);
  await openEmailAlbum(page, service);
}

async function review(page: Page, email: string) {
  // Fits both '1 email request' and '2 email requests', so it works before and after one was
  // answered.
  await button(page, /^You have \d email request/).click();
  await button(page, email).click();
}

async function reviewFromFeed(page: Page, email: string) {
  await page.getByTestId('tabActivity').click();
  // Both steps have short limits of their own, so a press that led nowhere ends soon and can be
  // tried again.
  await pressUntil(
    () => button(page, new RegExp(`^${email} wants`)).click({ timeout: 2000 }),
    () => button(page, 'Accept').waitFor({ timeout: 4000 }),
  );
}

async function swipeLeft(page: Page, email: string, distance: number) {
  // Hovering scrolls the row into view first; measured before that, its place could be out of
  // date.
  await button(page, email).hover();
  const { y = 0 } = (await button(page, email).boundingBox()) ?? {};
  await page.mouse.move(300, y + 20);
  await page.mouse.down();
  // The mouse starts at x = 300, so a distance of 40 ends at 260 and one of 70 at 230.
  await page.mouse.move(300 - distance, y + 20, { steps: 10 });
  await page.mouse.up();
}

async function chooseForSender(page: Page, action: string) {
  await button(page, 'More').click();
  await button(page, action).click();
}

for (const look of looks) {
  test(`${look}: after the introduction one sender is accepted and another blocked in the album`, async ({
    page,
    service,
    context,
  }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    const address = personOf(service, 'elena').username;
    // The getting-started lists take the place of the introduction.
    const data = { fo_mobile_onboarding: 0, nfo_mobile_onboarding: 0, nfo_invited_mobile_onboarding: 0 };
    // The switches are set before the person arrives, so the app starts with them.
    await context.request.post(`${service.origin}/desk/switches`, { data });
    await arrive(page, service, 'elena', look);
    await page.getByTestId('ExploreEmail').first().click();
    await sees(page, address);
    await button(page, 'Dismiss').dblclick();
    await openEmailAlbum(page, service);
    await page.getByTestId('btnCopyEmail').click();
    await sees(page, 'Email copied');
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(address);
    await expect(photos(page)).toHaveCount(4);

    await review(page, JUNE);
    await sees(page, '1/3');
    await page.keyboard.press('ArrowRight');
    await sees(page, '2/3');
    await button(page, 'Accept').click();
    await sees(page, 'Request accepted');
    await sees(page, 'You have 1 email request');
    // Four pictures were there, and accepting the sender adds three that had been held back.
    await expect(photos(page)).toHaveCount(7);

    await review(page, TOM);
    await button(page, 'Block').click();
    await respond(page, 'Block');
    await expect(page.getByTestId('emailRequests')).toHaveCount(0);
    await expectStatus(service, JUNE, 'allowed');
    await expectStatus(service, TOM, 'blocked');

    const notice = shown(page, 'New email senders must be approved');
    // On the visit during which the requests were answered the notice stays away; it appears when
    // the album is opened again, until it is dismissed.
    await expect(notice).toHaveCount(0);
    await goBack(page);
    await openEmailAlbum(page, service);
    await expect(notice).toBeVisible();
    await button(page, 'Dismiss').click();
    await expect(notice).toHaveCount(0);
  });

  test(`${look}: a refused answer keeps the request; only a long swipe deletes it`, async ({
    page,
    service,
  }) => {
    await arriveInEmailAlbum(page, service, look);
    refuseNext(service, 'requests/accept');
    await review(page, JUNE);
    await button(page, 'Accept').click();
    await seesRefusal(page);

    await button(page, 'You have 2 email requests').click();
    // 40 px is too short to delete anything, while 70 px uncovers the button. The first sender's
    // row must therefore survive, and the status must still be 'waiting' after the refused
    // acceptance.
    await swipeLeft(page, JUNE, 40);
    await swipeLeft(page, TOM, 70);
    await button(page, 'Delete').click();
    await expect(button(page, TOM)).toHaveCount(0);
    await expect(button(page, JUNE)).toBeVisible();
    await expectStatus(service, JUNE, 'waiting');
  });

  test(`${look}: from the feed a sender is accepted and another blocked, each after a refusal`, async ({
    page,
    service,
  }) => {
    await arrive(page, service, 'elena', look);
    await reviewFromFeed(page, TOM);
    refuseNext(service, 'requests/block');
    await button(page, 'Block').click();
    await respond(page, 'Block');
    await seesRefusal(page);
    await expectStatus(service, TOM, 'waiting');
    // The refusal holds for one request only, so the same press now succeeds.
    await button(page, 'Block').click();
    await respond(page, 'Block');
    await sees(page, /^Email blocked$/);
    await expect(shown(page, TOM)).toHaveCount(0);

    await reviewFromFeed(page, JUNE);
    refuseNext(service, 'requests/accept');
    await button(page, 'Accept').click();
    await seesRefusal(page);
    // After a refusal the page must not go on waiting, or the person could not answer again.
    await expect(shown(page, 'Validating')).toHaveCount(0);
    // The request is held back so that the state in between lasts long enough to be seen; letGo
    // then lets it finish.
    const accepting = await holdRequests(page, '**/requests/accept');
    await button(page, 'Accept').click();
    await sees(page, 'Validating');
    await expect(button(page, 'Block')).toBeDisabled();
    accepting.letGo();
    await sees(page, 'Request accepted');
    await expect(button(page, 'Download')).toBeVisible();
    await goBack(page);
    await sees(page, `${JUNE} sent you a photo and 2 more`);
  });

  test(`${look}: senders are unblocked, blocked and erased; a refused block erases nothing`, async ({
    page,
    service,
  }) => {
    await arriveInEmailAlbum(page, service, look);
    await button(page, 'More').click();
    await button(page, 'Manage senders').click();
    const unblockLinks = page.getByRole('button', { name: /^Unblock: / });
    // Five blocked senders are listed at first and seven after 'Show all'; one unblocked leaves
    // six.
    await expect(unblockLinks).toHaveCount(5);
    await button(page, 'Show all').click();
    await expect(unblockLinks).toHaveCount(7);
    refuseNext(service, 'senders/unblock');
    await button(page, 'Unblock: deals@bulk.example').click();
    await respond(page, 'Unblock');
    await seesRefusal(page);
    await button(page, 'Unblock: deals@bulk.example').click();
    await respond(page, 'Unblock');
    await expect(unblockLinks).toHaveCount(6);
    await goBack(page);

    await button(page, ROSA).click();
    await expect(photos(page)).toHaveCount(3);
    await photos(page).nth(1).click();
    await page.getByTestId('navBtnxclose').click();
    refuseNext(service, 'senders/block');
    await chooseForSender(page, 'Block');
    await respond(page, 'Block');
    await seesRefusal(page);
    // Erasing is offered only after a block that worked. Offered after a refused one, it could
    // delete the photos of a sender who is still allowed.
    await expect(page.getByTestId('dlgErase')).toHaveCount(0);
    await chooseForSender(page, 'Block');
    await respond(page, 'Block');
    await respond(page, 'Erase');
    await sees(page, 'Photos and videos erased');
    // Both must hold at the service: the sender is blocked, and nothing delivered is left.
    await expect.poll(() => senderOf(service, ROSA)).toMatchObject({ status: 'blocked', delivered: [] });

    await button(page, 'deals@bulk.example').click();
    await chooseForSender(page, 'Add as Friend');
    await page.getByTestId('btnSendFriendRequest').click();
    await expect(page.getByTestId('AddNewFriend')).toBeVisible();
    await expect.poll(() => service.world.friendships.at(-1)?.email).toBe('deals@bulk.example');
  });
}

test('nothing stays "Validating": neither after a restart nor without the notification', async ({
  page,
  service,
}) => {
  await arrive(page, service, 'elena');
  await reviewFromFeed(page, TOM);
  // The handler neither answers nor passes the request on, so it hangs and the service never hears
  // of it. That is why the same request can be reviewed again after the restart.
  await page.route('**/requests/accept', () => {}, { times: 1 });
  await button(page, 'Accept').click();
  await sees(page, 'Validating');
  await restart(page);

  await reviewFromFeed(page, TOM);
  // A success that no notification follows.
  service.desk.addFault({ path: 'requests/accept', status: 200, body: { success: true } });
  await button(page, 'Accept').click();
  await sees(page, 'Validating');
  // Nothing reports the end here, so the page has to stop waiting by itself and return to the
  // feed.
  await sees(page, 'Request accepted');
  await expect(page.getByTestId('activityFeed')).toBeVisible();
});
