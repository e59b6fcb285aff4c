import type { Page } from '@playwright/test';
import { addFeedEntry, feedOf } from '../service/activity/feed';
import { changeBadge } from '../service/notifications/badges';
import { expect, holdRequests, test } from './lumoraTest';
import { arrive, button, goBack, looks, pressUntil, sees, shown } from './people';
import { personOf } from './viewerSteps';

const UNSEEN = 'rgb(238, 246, 247)';
const SEEN = 'rgb(255, 255, 255)';

const row = (page: Page, text: string | RegExp) =>
  page.getByTestId('feedRow').filter({ hasText: text }).first();

/** Rows ignore a press that follows another too soon, and a friend's row may fetch the conversation first. */
async function open(page: Page, text: string | RegExp, effect: () => Promise<void>) {
  await row(page, text).waitFor();
  await pressUntil(() => row(page, text).click({ timeout: 2000 }), effect);
}

const scrollToEnd = (page: Page) =>
  page.getByTestId('activityFeed').evaluate(list => {
    list.scrollTop = list.scrollHeight;
  });

for (const look of looks) {
  test(`${look}: a row of the feed is marked as seen and opens its photos; older pages follow`, async ({
    page,
    service,
  }) => {
    const hannah = personOf(service, 'hannah');
    const actorName = `<b>constructor</0> ${'x'.repeat(254)}`;
    const hostile = { type: 'constructor', template: `\${actorName} waved`, data: { actorName } };
    addFeedEntry(service.world, hannah, hostile);
    const oldest = { ...hostile, data: { actorName: 'Grandpa' }, timestamp: Date.parse('2019-06-05T12:00') };
    addFeedEntry(service.world, hannah, oldest);
    await arrive(page, service, 'hannah', look);
    await page.getByTestId('tabActivity').click();
    await expect(page.getByRole('heading', { name: 'Today' })).toBeVisible();
    await expect(row(page, 'waved')).toContainText(`${actorName} waved`);
    expect(await page.getByTestId('activityFeed').evaluate(list => list.scrollWidth)).toBe(390);

    const nextPage = await holdRequests(page, '**/notification-feed?lastKey=*');
    const pager = page.getByTestId('galleryPager');
    await expect(row(page, 'commented on a photo')).toHaveCSS('background-color', UNSEEN);
    await open(page, 'commented on a photo', () => pager.waitFor({ timeout: 2000 }));
    await goBack(page);
    await expect(pager).toBeHidden();
    await expect(row(page, 'commented on a photo')).toHaveCSS('background-color', SEEN);
    const seenMarks = () => service.desk.requests.filter(({ url }) => url.endsWith('feed/seen'));
    await expect.poll(seenMarks).toHaveLength(1);
    expect(feedOf(service.world, hannah).find(({ type }) => type === 'friend-comment')?.seen).toBe(true);

    await open(page, 'rosa.keller', () => pager.waitFor({ timeout: 3000 }));
    await sees(page, '1/3');
    await goBack(page);

    await scrollToEnd(page);
    await expect(page.getByTestId('feedPlaceholder')).toBeVisible();
    nextPage.letGo();
    // A late change of the badge puts the list back to its first page, so the end is checked in one go.
    await pressUntil(
      () => scrollToEnd(page),
      async () => {
        await expect(row(page, 'Grandpa')).toContainText('5 Jun', { timeout: 500 });
        await expect(page.getByRole('heading', { name: '2019' })).toBeAttached({ timeout: 500 });
        await expect(page.getByTestId('feedPlaceholder')).toHaveCount(0, { timeout: 500 });
      },
    );
  });
}

test('a feed that ends above the edge of a tablet goes on; a refused page waits for a press', async ({
  page,
  service,
}) => {
  await page.setViewportSize({ width: 600, height: 1366 });
  service.desk.addFault({ path: 'notification-feed?lastKey', status: 400, delay: 200, times: 50 });
  await arrive(page, service, 'hannah');
  await page.getByTestId('tabActivity').click();
  const retry = shown(page, 'Retry');
  await expect(retry).toBeVisible();
  await page.waitForTimeout(1500);
  expect(service.desk.requests.filter(({ url }) => url.includes('feed?lastKey'))).toHaveLength(1);
  service.desk.clearFaults();
  await retry.click();
  await expect(page.getByTestId('feedRow').nth(15)).toBeVisible();
});

test('an empty feed fills when a photo arrives; an album that has left its frame says so', async ({
  page,
  service,
}) => {
  await arrive(page, service, 'tess');
  await page.getByTestId('tabActivity').click();
  await sees(page, 'Nothing new yet');
  const tess = personOf(service, 'tess');
  addFeedEntry(service.world, tess, {
    type: 'shared-frame-playlist',
    template: `\${actorName} added \${playlistName}`,
    data: { actorName: 'Ruth', playlistName: 'Gone', playlistId: 999_999, framePk: 999_999 },
  });
  // A badge that changes before the subscription stands is lost.
  await expect(async () => {
    changeBadge(service.world, tess, { unseenNotificationFeed: true });
    await expect(row(page, 'Ruth added Gone')).toBeVisible({ timeout: 3000 });
  }).toPass();
  await button(page, /^Ruth added Gone/).click();
  await expect(shown(page, 'Nothing new yet')).toHaveCount(0);
  await sees(page, /no longer available/i);
});

test('the feed leads to an album on a shared frame and to an inherited one', async ({ page, service }) => {
  const feed = feedOf(service.world, personOf(service, 'elena'));
  for (const type of ['shared-frame-playlist', 'digital-succession-transfer-complete']) {
    const entry = feed.find(each => each.type === type);
    if (!entry) throw new Error(`Elena has no ${type}`);
    const { notificationId: _id, timestamp: _time, ...rest } = entry;
    addFeedEntry(service.world, personOf(service, 'elena'), { ...rest, template: `Open ${type}` });
  }
  await arrive(page, service, 'elena');
  await page.getByTestId('tabActivity').click();
  const photo = page.getByTestId('contentList').locator('img').filter({ visible: true }).first();
  for (const text of ['Open shared-frame', 'Open digital']) {
    await open(page, text, () => expect(row(page, text)).toBeHidden({ timeout: 4000 }));
    await expect(photo).toBeVisible();
    await goBack(page);
  }
});

test('a friend’s photo is deleted from the viewer that the feed has opened', async ({ page, service }) => {
  await arrive(page, service, 'hannah');
  await page.getByTestId('tabActivity').click();
  await open(page, /Ruth.* sent/, () => page.getByTestId('btnTrash').waitFor({ timeout: 2000 }));
  const before = service.world.pictures.size;
  await page.getByTestId('btnTrash').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Delete/ })
    .click();
  await expect.poll(() => service.world.pictures.size).toBe(before - 1);
});
