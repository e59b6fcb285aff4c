/*
 * Content cards from the banner to the page, tip or offer behind them, and cards whose data is
 * damaged. The first journey presses the seeded cards and checks what each leaves behind: a copied
 * code, a report, a banner that stays closed after `restart`. The second replaces the cards at the
 * service's desk and sends them to the open page.
 */
import type { Page } from '@playwright/test';
import { expect, restart, test } from './lumoraTest';
import { arrive, goBack, looks, sees } from './people';

/**
 * A card may be in the document more than once or hidden, so the first visible one is taken.
 */
const card = (page: Page, id: string) => page.getByTestId(`card-${id}`).filter({ visible: true }).first();

for (const look of looks) {
  test(`cards lead to tips, their page and an offer; a closed one stays closed (${look})`, async ({
    page,
    context,
    service,
  }) => {
    // Needed for reading back the code that the offer copies.
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await arrive(page, service, 'clara', look);
    await card(page, 'banner-picture').getByRole('button', { name: 'Close' }).click();

    await page.getByTestId('tipsBanner').click();
    const tips = page.getByTestId('DailyTips');
    await tips.getByText('Find the soft light').click();
    const cardPage = page.getByTestId('BrazeContent');
    await expect(cardPage.getByRole('heading', { name: 'Find the soft light' })).toBeVisible();
    await expect(page.frameLocator('iframe').getByText('Hold still')).toBeAttached();
    // The frame gets its height from its content after loading, so the height is polled until it
    // passes 1200 pixels.
    await expect
      .poll(async () => (await page.getByTestId('cardPage').boundingBox())?.height)
      .toBeGreaterThan(1200);
    await cardPage.getByRole('button', { name: 'Close' }).click();
    await expect(cardPage).toHaveCount(0);
    await tips.getByRole('button', { name: 'Close' }).click();

    await page.getByTestId('Offers').click();
    const offers = page.getByTestId('OfferTagList');
    await expect(offers.getByText(/ENDS IN 2\d HOURS!/)).toBeVisible();
    // The shop opens in a page of its own, and the wait must begin before the press.
    const shop = context.waitForEvent('page');
    await offers.getByRole('button', { name: 'Shop now' }).click();
    await (await shop).close();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('PRINT20');
    expect(service.desk.reports).toContainEqual(
      expect.objectContaining({
        name: 'card_button-click',
        data: { canvas: 'seasons', variant: 'a', card: 'promotion-code', value: '1' },
      }),
    );
    await goBack(page);

    await restart(page);
    // This card is awaited first; on a page still without cards, the absence of the closed one
    // would prove nothing.
    await expect(card(page, 'banner-backdrop')).toBeVisible();
    await expect(page.getByTestId('card-banner-picture')).toHaveCount(0);
  });
}

test('broken cards are shown as far as they go, and a script address opens nothing', async ({
  page,
  context,
  service,
}) => {
  await arrive(page, service, 'hannah');
  await page.getByTestId('Offers').click();
  await sees(page, 'money-saving promotions');

  // `constructor` and `__proto__` exist on ordinary objects, so a careless lookup by name would
  // find something for them.
  const promotion = { type: 'high-focus', template: 5, 'album-nav': 'offer,constructor,__proto__' };
  const expiresAt = Date.now() / 1000 + 3600;
  // Among them are an entry that is no card at all, fields of the wrong type, an end that is no
  // date and one long past.
  const cards = [
    null,
    { id: 'odd', title: { a: 1 }, image: 7, extras: { type: 'constructor', 'album-nav': 3 } },
    {
      id: 'late',
      title: 'No end',
      extras: { ...promotion, template: 4, 'countdown-end': 'soon', theme: 'rainbow', category: 'SALE' },
    },
    {
      id: 'over',
      title: 'Yesterday',
      extras: { ...promotion, template: 4, 'countdown-end': '2020-01-01T10:00', category: 'SALE' },
    },
    { id: 'script', title: 'Trap', extras: { ...promotion, 'link-url': 'javascript:alert(1)' } },
    { id: 'own', title: 'To the frames', extras: { ...promotion, 'link-url': 'lumora://frames' } },
  ];
  // `entry &&` lets the `null` through as it is, while the others get an expiry one hour ahead, in
  // seconds.
  service.desk.cards = cards.map(entry => entry && { ...entry, expiresAt });
  service.desk.send('cards', { cards: service.desk.cards });
  // Category and title stand alone: neither the unreadable end nor the past one may add a
  // countdown.
  await expect(card(page, 'late')).toHaveText('SALENo end');
  await expect(card(page, 'over')).toHaveText('SALEYesterday');
  // The press must change nothing, since the next card has to be there still. Its own link opens
  // the frames inside the app, so the context ends with one page.
  await card(page, 'script').click();
  await card(page, 'own').click();
  await expect(page.getByTestId('framesTab')).toBeVisible();
  expect(context.pages()).toHaveLength(1);
});
