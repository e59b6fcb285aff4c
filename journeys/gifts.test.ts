import { join } from 'node:path';
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import sharp from 'sharp';
import { gifts, inviteHelper } from '../service/gifts/gifts';
import type { Service } from '../service/startService';
import { findPerson, framesOf } from '../service/world/findRecords';
import { expect, holdRequests, openLogin, restart, signIn, test } from './lumoraTest';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first();
const giftFor = ({ world }: Service, name: string) =>
  world.store(gifts).filter(({ recipientName }) => recipientName === name);

/** Without a share sheet the browser copies the text. */
const sharedText = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

/** Buttons ignore a second press that follows the first too closely. */
const outwaitThrottle = (page: Page) => page.waitForTimeout(1300);

async function arrive(page: Page, { origin }: Service, username: string, look = '') {
  await page.goto(`${origin}/app/${look}`);
  await openLogin(page);
  await signIn(page, username);
  await expect(page.getByTestId('tabPhotos')).toBeVisible();
}

async function openMargaretsGift(page: Page, service: Service, look = '') {
  const [gift] = giftFor(service, 'Margaret Doyle');
  if (!gift) throw new Error('No gift is seeded');
  gift.helpers = [];
  await arrive(page, service, 'hannah', look);
  await showOnFramesTab(page, /Margaret/);
  await button(page, 'Edit').click();
  await expect(text(page, 'Your greeting message is ready.')).toBeVisible();
  return gift;
}

async function showOnFramesTab(page: Page, name: RegExp) {
  await page.getByTestId('tabFrames').click();
  await page.getByTestId('frameTitle').click();
  await page.getByTestId('frameRow').filter({ hasText: name }).click();
}

async function next(page: Page, heading: string) {
  await button(page, 'Next').click();
  await expect(page.getByRole('heading', { name: heading })).toBeVisible();
}

/** Fills the wizard up to its last Next. */
async function describeGift(page: Page) {
  await page.getByTestId('tabMe').click();
  await text(page, 'Preload photos for a gift frame').click();
  await page.getByTestId('tiName').fill('Aunt Kat');
  await button(page, 'Next').click();
  await expect(text(page, /^The name can only have letters/)).toBeVisible();
  await page.getByTestId('tiName').fill(' Kat ');
  await next(page, "What is Kat's email address?");
  await page.getByTestId('tiEmail').fill('kat@frames.lumora.example');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('tiEmail')).toHaveAttribute('aria-invalid', 'true');
  await page.getByTestId('tiEmail').fill('kat@mail.example');
  await next(page, "What is Kat's time zone?");
  await button(page, /Midway/).click();
  await text(page, /Europe - Berlin/).click();
  await next(page, 'What is your relationship to Kat?');
  await button(page, 'Next').click();
  await expect(text(page, 'This field is required')).toBeVisible();
  await page.getByTestId('tiRelationshipOther').fill('Aunt');
  await page.getByRole('radio', { name: 'Mother' }).click();
  await expect(page.getByTestId('tiRelationshipOther')).toHaveValue('');
  await next(page, 'What is the occasion?');
  await page.getByRole('radio', { name: 'Birthday' }).click();
}

async function pick(page: Page, opener: string | RegExp, video?: string) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, opener).click();
  const create = { width: 1200, height: 900, channels: 3, background: 'steelblue' } as const;
  const buffer = await sharp({ create }).jpeg().toBuffer();
  await (await chooser).setFiles(video ?? { name: 'us.jpg', mimeType: 'image/jpeg', buffer });
  await page.getByTestId('PhotoSend').click();
}

async function writeGreeting(page: Page, message: string) {
  await button(page, /Add a greeting message/).click();
  await page.getByTestId('tiGreetMessage').fill(message);
}

async function preview(page: Page) {
  await button(page, 'Save & Preview').click();
  await expect(button(page, 'Next')).toBeVisible();
}

for (const look of ['', '?platform=ios']) {
  test(`one prepares a gift, a second contributes, a third redeems it ${look}`, async ({
    page,
    browser,
    service,
  }) => {
    await arrive(page, service, 'hannah', look);
    await describeGift(page);
    await button(page, 'Next').dblclick();
    await expect(text(page, '1 of 4 steps completed')).toBeVisible();
    expect(giftFor(service, 'Kat')).toMatchObject([
      { occasionTimezone: 'Europe/Berlin', relationship: 'Mother', occasion: 'Birthday' },
    ]);

    await writeGreeting(page, 'Happy birthday!!!');
    await expect(text(page, '17/120')).toBeVisible();
    await pick(page, 'Add a photo or video');
    await expect(page.getByTestId('greetingMedia')).toBeVisible();
    await preview(page);
    await button(page, 'Next').dblclick();
    await expect(text(page, '2 of 4 steps completed')).toBeVisible();
    await pick(page, /Add photos and videos/);
    await expect(text(page, 'You added 1 photo. Total 1 items')).toBeVisible();

    await button(page, /Invite others to contribute/).click();
    await page.getByRole('textbox').fill('oliver');
    await button(page, 'Invite').click();
    await expect(text(page, 'Sharing with 2/10 contributors')).toBeVisible();
    await button(page, 'Next').click();
    await expect(text(page, 'All steps have been completed')).toBeVisible();
    await button(page, 'Finish').click();
    await expect(text(page, 'Gift is ready!')).toBeVisible();
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await button(page, 'Share Now').click();
    await expect.poll(() => sharedText(page)).toContain("Hi Kat, I've sent you a special Birthday gift.");

    const helper = await browser.newPage();
    await arrive(helper, service, 'oliver', look);
    await showOnFramesTab(helper, /Kat/);
    await button(helper, 'Accept').click();
    await button(helper, 'Set up the gift').click();
    await expect(text(helper, '2 steps to complete')).toBeVisible();
    await writeGreeting(helper, 'Many happy returns');
    await pick(helper, 'Add a photo or video', join(__dirname, '../service/fixtures/clip-2s.mp4'));
    await preview(helper);
    await button(helper, 'Next').click();
    await expect(text(helper, '1 of 2 steps completed')).toBeVisible();
    await helper.close();

    const recipient = await browser.newPage();
    await arrive(recipient, service, 'katrin', look);
    const katrin = findPerson(service.world, 'katrin');
    const frameId = katrin && framesOf(service.world, katrin)[0]?.frameId;
    service.desk.send('page', { name: 'GiftSetupCode', params: { frameId } });
    await expect(recipient.getByTestId('tiGiftCode0')).toBeFocused();
    await recipient.keyboard.type(`-${giftFor(service, 'Kat')[0]?.code.toLowerCase()}`, { delay: 50 });
    await next(recipient, 'Email');
    await recipient.getByTestId('tiEmail').fill('other@mail.example');
    await button(recipient, 'Redeem now').click();
    await expect(text(recipient, 'The gift code is not valid')).toBeVisible();
    await recipient.getByTestId('tiEmail').fill('kat@mail.example');
    await recipient.keyboard.press('Enter');
    await expect(text(recipient, 'Hannah and Oliver have some very special messages for you:')).toBeVisible();
    await expect(text(recipient, 'Happy birthday!!!')).toBeVisible();
    await expect(text(recipient, 'Many happy returns')).toBeVisible();
    await recipient.getByTestId('greetingMedia').dispatchEvent('click');
    await button(recipient, /^Play/).click();
    await expect(recipient.locator('video')).toBeAttached();
    await button(recipient, 'Close').last().click();
    await expect(recipient.locator('video')).toBeHidden();
    await button(recipient, 'Close').click();
    await expect(recipient.getByTestId('frameTitle')).toBeVisible();
    await recipient.close();
  });

  test(`contributors are invited up to the limit and removed; skipping them finishes the gift ${look}`, async ({
    page,
    service,
  }) => {
    const gift = await openMargaretsGift(page, service, look);
    for (let guest = 0; guest < 7; guest++) inviteHelper(service.world, gift, `guest${guest}@mail.example`);
    await button(page, 'Skip').click();
    await expect(text(page, 'Skipped')).toBeVisible();
    await expect(text(page, '3 of 4 steps completed')).toBeVisible();
    await expect(button(page, 'Finish')).toBeEnabled();

    await button(page, /Invite others to contribute/).click();
    await page.getByRole('textbox').fill('stranger');
    await button(page, 'Invite').click();
    await expect(text(page, 'This username is not in your friends list.')).toBeVisible();
    await page.getByRole('textbox').fill('Uncle@mail.example');
    await outwaitThrottle(page);
    await button(page, 'Invite').click();
    await expect(text(page, 'Sharing with 9/10 contributors')).toBeVisible();

    await button(page, /^Select friends$/i).click();
    await page.getByRole('checkbox', { name: /Ruth/ }).click();
    await page.getByRole('checkbox', { name: /Oliver/ }).click();
    await expect(text(page, 'You reached the maximum number of 10 members.')).toBeVisible();
    await button(page, 'Add(1)').click();
    await expect(text(page, 'Sharing with 10/10 contributors')).toBeVisible();

    await button(page, 'More: guest0@mail.example').click();
    await page.getByTestId('LeaveFrameOrRemove').click();
    await expect(text(page, 'You removed "guest0@mail.example".')).toBeVisible();
    await page.getByTestId('headerBack').filter({ visible: true }).click();
    await expect(text(page, 'You invited 8 persons to contribute')).toBeVisible();
  });

  test(`a greeting is kept, discarded and cleared; a reminder is set; the gift is erased ${look}`, async ({
    page,
    service,
  }) => {
    const gift = await openMargaretsGift(page, service, look);
    const back = page.getByTestId('headerBack').filter({ visible: true });
    const field = page.getByTestId('tiGreetMessage');
    await button(page, /^Greeting message/).click();
    await field.fill('One\ntwo\nthree');
    await field.press('Enter');
    await expect(text(page, /line breaks/)).toBeVisible();
    service.desk.send('link', { url: 'lumora://photos' });
    await text(page, /your edits will be discarded/).waitFor();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('Discard')).toHaveCount(0);
    await preview(page);
    await back.click();
    await back.click();
    await page.getByTestId('StayHere').click();
    await expect(field).toHaveValue('One\ntwo\nthree');
    await outwaitThrottle(page);
    await back.click();
    await page.getByTestId('DiscardAndExit').click();
    await button(page, /^Greeting message/).click();
    await expect(field).toHaveValue(/^Happy birthday, Grandma/);
    await button(page, 'More').click();
    await page.getByTestId('ClearMessage').click();
    await expect(text(page, 'Add a greeting message')).toBeVisible();
    expect(gift.greetings).toEqual([]);

    await back.click();
    await button(page, 'Share Now').click();
    await expect(text(page, /^Please finish the gift setup/)).toBeVisible();
    const reminder = page.getByRole('checkbox');
    const day = dayjs().add(1, 'month').date(15);
    async function remind() {
      await button(page, 'Send me a reminder to share later').click();
      await button(page, day.format('MMMM YYYY')).click();
      await page.getByTestId(`day${day.format('YYYY-MM-DD')}`).click();
      await button(page, 'Select date').click();
    }
    service.desk.addFault({
      path: `gifts/${gift.id}`,
      method: 'POST',
      status: 400,
      body: { message: 'Not that day' },
    });
    await remind();
    await expect(text(page, 'Not that day')).toBeVisible();
    await expect(reminder).not.toBeChecked();
    await remind();
    await expect(reminder).toBeChecked();
    expect(gift.occasionDate).toBe(day.format('YYYY-MM-DD 00:00:00'));
    await reminder.click();
    await expect(reminder).not.toBeChecked();

    await button(page, 'Edit').click();
    await button(page, 'More').click();
    await page.getByTestId('EraseGiftSteps').click();
    await expect(page.getByTestId('frameTitle')).toBeVisible();
    await expect(page.getByTestId('frameTitle')).not.toContainText('Margaret');
    expect(giftFor(service, 'Margaret Doyle')).toEqual([]);
  });

  test(`a changed address offers the code again; a refused occasion is sent anew ${look}`, async ({
    page,
    service,
  }) => {
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    const gift = await openMargaretsGift(page, service, look);
    await button(page, /details/).click();
    await page.getByTestId('tiName').fill('Margaret');
    await next(page, "What is Margaret's email address?");
    await page.getByTestId('tiEmail').fill('new@mail.example');
    await button(page, 'Next').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Share Now' }).click();
    await expect.poll(() => sharedText(page)).toContain(`Gift Code ${gift.code}\nEmail new@mail.example`);
    expect(gift.recipientEmail).toBe('margaret.doyle@mail.example');
    await next(page, "What is Margaret's time zone?");
    await next(page, 'What is your relationship to Margaret?');
    await expect(page.getByRole('radio', { name: 'Grandma' })).toBeChecked();
    await next(page, 'What is the occasion?');
    await page.getByTestId('tiOccasionOther').fill('Moving in');
    service.desk.addFault({ path: `gifts/${gift.id}`, method: 'POST', status: 500 });
    await button(page, 'Next').click();
    await expect(text(page, /error has occurred/)).toBeVisible();
    await outwaitThrottle(page);
    await next(page, "Margaret's gift");
    await expect(button(page, 'More')).toBeVisible();
    expect(gift).toMatchObject({
      recipientEmail: 'new@mail.example',
      occasion: 'Moving in',
      occasionTimezone: 'America/Chicago',
    });
  });
}

test('lost responses and refusals make nothing twice and nothing done; a restart goes on', async ({
  page,
  service,
}) => {
  /** The service does what it is asked, but the phone never hears of it. */
  async function loseNextResponse(url: RegExp) {
    let isLost = false;
    await page.route(url, async route => {
      if (isLost || route.request().method() !== 'POST') return route.continue();
      isLost = true;
      await route.fetch();
      await route.abort();
    });
  }
  async function failOnce() {
    await button(page, 'Next').click();
    await outwaitThrottle(page);
    await expect(page.getByTestId('loader')).toBeHidden();
  }
  await arrive(page, service, 'hannah');
  await describeGift(page);
  await loseNextResponse(/\/gifts$/);
  await failOnce();
  await next(page, "Kat's gift");
  expect(giftFor(service, 'Kat')).toHaveLength(1);
  await outwaitThrottle(page);
  await page.getByTestId('headerBack').filter({ visible: true }).click();
  await expect(text(page, 'Preload photos for a gift frame')).toBeVisible();
  await page.getByTestId('tabFrames').click();
  await button(page, 'Edit').click();

  await writeGreeting(page, 'Hello Kat');
  await pick(page, 'Add a photo or video');
  await preview(page);
  await loseNextResponse(/\/greetings$/);
  await failOnce();
  service.desk.addFault({ path: 'storage/uploads', status: 403 });
  await failOnce();
  await next(page, "Kat's gift");
  expect(giftFor(service, 'Kat')[0]?.greetings).toMatchObject([{ message: 'Hello Kat' }]);
  await expect(text(page, '2 of 4 steps completed')).toBeVisible();

  service.desk.addFault({ path: 'v3/photos/upload', status: 400, times: 20 });
  await pick(page, /Add photos and videos/);
  await expect.poll(() => service.desk.requests.some(({ url }) => url.includes('photos/upload'))).toBe(true);
  await expect(text(page, '2 of 4 steps completed')).toBeVisible();
  service.desk.clearFaults();
  service.desk.addFault({ path: '/flags', method: 'POST', status: 500 });
  await button(page, 'Skip').click();
  await expect.poll(() => service.desk.pendingFaults()).toEqual([]);
  await expect(button(page, 'Skip')).toBeVisible();

  await restart(page);
  await showOnFramesTab(page, /Kat/);
  await button(page, 'Edit').click();
  await expect(text(page, '2 of 4 steps completed')).toBeVisible();
  await button(page, /^Greeting message/).click();
  await button(page, 'Remove').click();
  await preview(page);
  service.desk.addFault({
    path: '/media',
    method: 'DELETE',
    status: 400,
    body: { message: 'The photo stays' },
  });
  await next(page, "Kat's gift");
  await expect(text(page, 'The photo stays')).toBeVisible();
});

async function leaveBusyPage(page: Page) {
  const loader = page.getByTestId('loader');
  await expect(loader).toBeVisible();
  await page.goBack();
  await expect(loader).toBeHidden();
  await page.getByTestId('headerBack').filter({ visible: true }).click();
}

test('whoever goes back while a gift is made, and on again, gets one with the latest details', async ({
  page,
  service,
}) => {
  await arrive(page, service, 'hannah');
  await describeGift(page);
  const requests = await holdRequests(page, '**/v3/gifts');
  await button(page, 'Next').click();
  await leaveBusyPage(page);
  await page.getByRole('radio', { name: 'Daughter' }).click();
  await next(page, 'What is the occasion?');
  await page.getByRole('radio', { name: 'Christmas' }).click();
  await outwaitThrottle(page);
  await button(page, 'Next').click();
  await outwaitThrottle(page);
  service.desk.addFault({ method: 'POST', path: '/v3/gifts/', status: 400, body: { message: 'Not now' } });
  requests.letGo();
  await expect(text(page, 'Not now')).toBeVisible();
  await outwaitThrottle(page);
  await button(page, 'Next').click();
  await expect(text(page, '1 of 4 steps completed')).toBeVisible();
  expect(giftFor(service, 'Kat')).toMatchObject([{ relationship: 'Daughter', occasion: 'Christmas' }]);
  await outwaitThrottle(page);
  await page.getByTestId('headerBack').filter({ visible: true }).click();
  await expect(text(page, 'Preload photos for a gift frame')).toBeVisible();
});

test('a redeemed code is told to whoever has left its page', async ({ page, service }) => {
  await arrive(page, service, 'hannah');
  const hannah = findPerson(service.world, 'hannah');
  const frameId = hannah && framesOf(service.world, hannah)[0]?.frameId;
  service.desk.send('page', { name: 'GiftRedeemEmail', params: { frameId, giftCode: 'XMAS4DAD' } });
  await page.getByTestId('tiEmail').fill('george.marsh@mail.example');
  const request = await holdRequests(page, '**/gifts/redeem');
  await button(page, 'Redeem now').click();
  await leaveBusyPage(page);
  await expect(page.getByTestId('tiEmail')).toBeHidden();
  request.letGo();
  await expect(text(page, 'Gift is ready!')).toBeVisible();
});

test('an invitation to contribute is declined after a question', async ({ page, service }) => {
  await arrive(page, service, 'daniel');
  await showOnFramesTab(page, /Margaret/);
  await button(page, 'Decline').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Decline' }).click();
  await expect.poll(() => giftFor(service, 'Margaret Doyle')[0]?.helpers[0]?.declinedAt).toBeDefined();
});

test('whoever was removed from a gift learns so in place of a thanks for photos that nobody got', async ({
  page,
  service,
}) => {
  const [gift] = giftFor(service, 'Margaret Doyle');
  const oliver = findPerson(service.world, 'oliver');
  if (!gift || !oliver) throw new Error('No gift is seeded');
  const helper = inviteHelper(service.world, gift, oliver.email);
  helper.acceptedAt = Date.now();
  await arrive(page, service, 'oliver');
  service.desk.send('page', { name: 'GiftSetupSteps', params: { giftId: gift.id } });
  await expect(text(page, '2 steps to complete')).toBeVisible();
  page.once('filechooser', () => {
    gift.helpers = [];
  });
  // The checklist may learn of it by itself before the photo is sent.
  void pick(page, /Add photos and videos/).catch(() => undefined);
  await expect(text(page, /This album (is no longer available|no longer exists)/)).toBeVisible();
  await expect(text(page, /You added/)).toBeHidden();
});
