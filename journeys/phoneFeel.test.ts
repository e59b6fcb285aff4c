/*
 * Checks how pages behave under a hand and on changing screens: room for the system bars, drags,
 * taps, titles that fit, and layouts after the screen is resized. Positions are measured as boxes
 * in pixels, so many expectations depend on the exact size of the viewport. The last group lets
 * motion run and looks at pages while they slide.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, openLogin, signIn, test } from './lumoraTest';
import { arrive, button, goBack, openRoute } from './people';

/**
 * Playwright gives null for an element that is not visible. Throwing here names the locator and
 * spares the callers a check.
 */
async function boxOf(locator: Locator) {
  const box = await locator.boundingBox();
  if (!box) throw new Error(`${locator} is not on the screen`);
  return box;
}

/**
 * The eight steps send moves between the two ends, so the page sees a drag and not one jump.
 */
async function drag(page: Page, from: [number, number], to: [number, number]) {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps: 8 });
  await page.mouse.up();
}

async function openAlbum(page: Page) {
  await page.getByLabel('Living Room', { exact: true }).first().click();
  await expect(page.getByTestId('contentList').getByRole('img').first()).toBeVisible();
}

for (const [look, top, bottom] of [
  ['android', 36, 24],
  ['ios', 47, 34],
] as const) {
  test(`${look}: controls keep clear of the system bars, which follow the page's ground`, async ({
    page,
    service,
  }) => {
    await page.goto(`${service.origin}/app/?bars&platform=${look}`);
    const clock = page.locator('#statusBar time');
    await expect(clock).toHaveCSS('color', 'rgb(255, 255, 255)');
    expect((await boxOf(page.getByTestId('skip'))).y).toBeGreaterThan(top);
    const { y, height } = await boxOf(page.getByTestId('SignUp'));
    // On a screen 844 high the button must end above 820 on Android and above 810 on iOS.
    expect(y + height).toBeLessThan(844 - bottom);
    await openLogin(page);
    await expect(clock).toHaveCSS('color', 'rgb(20, 25, 28)');
  });
}

test('a mouse turns pages and scrolls lists without pressing what it holds', async ({ page }) => {
  await page.getByTestId('welcomePager').hover();
  // The mouse goes 250 pixels left and strays 10 down, which must still count as turning the page.
  // Tabs count from 0, so the second one is selected.
  await drag(page, [340, 400], [90, 410]);
  await expect(page.getByRole('tab').nth(1)).toHaveAttribute('aria-selected', 'true');
  await openLogin(page);
  await signIn(page, 'hannah');
  const album = page.getByLabel('Living Room', { exact: true }).first();
  await album.hover();
  const { x, y } = await boxOf(album);
  // The mouse travels from 150 to 30 below the album's top, so the album has to rise by 120. The
  // release must not count as a press, hence no album page afterwards.
  await drag(page, [x + 100, y + 150], [x + 100, y + 30]);
  await expect.poll(async () => Math.round(y - (await boxOf(album)).y)).toBe(120);
  await expect(page.locator('[data-route="PlaylistContent"]')).toHaveCount(0);
});

test("a tap beside a header's button presses it, and photos are named by their place", async ({
  page,
  service,
}) => {
  await arrive(page, service, 'hannah');
  await openAlbum(page);
  await expect(page.getByRole('img', { name: /^\d+ of \d+$/ }).first()).toBeVisible();
  const back = button(page, 'Go back');
  await back.hover();
  const { x, y, height } = await boxOf(back);
  // The click lands 21 pixels below the button's middle, which is outside any box less than 42
  // high.
  await page.mouse.click(x + 5, y + height / 2 + 21);
  await expect(page.getByTestId('contentList')).toHaveCount(0);
});

test('the titles of the tabs are whole in Japanese on a small phone', async ({ page, service }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await arrive(page, service, 'hannah');
  await openRoute(page, service, 'LanguageSelection');
  const choice = page.getByText('日本語');
  await choice.click();
  await expect(choice).toHaveCount(0);
  await openRoute(page, service, 'Photos');
  const title = page.getByTestId('tabActivity').getByText('アクティビティ').locator('..');
  await expect(title).toBeVisible();
  await expect
    .poll(() => title.evaluate(text => [text.scrollWidth - text.clientWidth, text.clientHeight >= 16]))
    .toEqual([0, true]);
});

test('photos stay on the screen when a phone is unfolded', async ({ page, service }) => {
  await arrive(page, service, 'hannah');
  await openAlbum(page);
  const grid = page.getByTestId('contentList');
  await grid.evaluate(list => {
    list.scrollTop = 1500;
  });
  await expect(grid.getByRole('img', { name: '40 of 50' })).toBeInViewport();
  await page.setViewportSize({ width: 1000, height: 844 });
  await expect(grid.getByRole('img', { name: '17 of 50' })).toBeInViewport();
});

test('what was wide on an unfolded phone fits when it is folded', async ({ page, service }) => {
  await page.setViewportSize({ width: 600, height: 840 });
  await arrive(page, service, 'daniel');
  // The application starts at 600 pixels and is narrowed before the pages open, so a width
  // remembered from the unfolded phone would push their controls over the edge.
  await page.setViewportSize({ width: 360, height: 740 });
  for (const [route, name] of [
    ['GiftSetupOccasion', 'Christmas'],
    ['Invitation', 'Accept'],
    ['BlockedNotificationDialog', 'Turn on now'],
  ] as const) {
    await openRoute(page, service, route);
    const control = page.getByRole(route === 'GiftSetupOccasion' ? 'radio' : 'button', { name });
    // A ratio of 1 asks for the whole control, so one that is partly cut off fails.
    await expect(control.last()).toBeInViewport({ ratio: 1 });
  }
});

test.describe('without reduced motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('a page slides in over the one before it, and out again', async ({ page, service }) => {
    await arrive(page, service, 'hannah');
    // Holds each transition in its middle.
    await page.evaluate(() => {
      // The original method still runs, on the same element, and its result is stopped at 40
      // milliseconds. Animations begun earlier are not held, so this has to be in place before the
      // album opens.
      const { animate } = Element.prototype;
      Element.prototype.animate = function (...how) {
        const animation = animate.apply(this, how);
        animation.pause();
        animation.currentTime = 40;
        return animation;
      };
    });
    const finish = () =>
      page.evaluate(() => {
        for (const animation of document.getAnimations())
          if (animation.playState === 'paused') animation.finish();
      });
    const [grid, tabs] = [page.getByTestId('contentList'), page.getByTestId('tabPhotos')];
    const expectBothPages = async () => {
      // A left edge beyond 50 shows that the grid is still on its way, while the tabs remain
      // visible beneath it.
      await expect.poll(async () => (await boxOf(grid)).x).toBeGreaterThan(50);
      await expect(tabs).toBeVisible();
    };

    await openAlbum(page);
    await expectBothPages();
    await finish();
    await expect(tabs).toBeHidden();
    expect((await boxOf(grid)).x).toBe(0);

    await grid.evaluate(list => {
      list.scrollTop = 300;
    });
    await goBack(page);
    await expectBothPages();
    // The page that slides out must keep its scroll position until it is gone.
    expect(await grid.evaluate(list => list.scrollTop)).toBe(300);
    await finish();
    await expect(grid).toHaveCount(0);
  });

  test('what came in late on a page is there at once when the page shows again', async ({
    page,
    service,
  }) => {
    await arrive(page, service, 'maya');
    await openRoute(page, service, 'Welcome');
    const choice = page.getByTestId('shareOption');
    const opacity = () =>
      choice.evaluate(element => {
        // Collects the element and its ancestors up to the root. Opacity is not inherited, so a
        // faded parent shows up in its own style alone: values of 1, 0.4 and 1 give 0.4.
        const above = (each: Element): Element[] => [
          each,
          ...(each.parentElement ? above(each.parentElement) : []),
        ];
        return Math.min(...above(element).map(each => Number(getComputedStyle(each).opacity)));
      });
    await expect.poll(opacity).toBe(1);
    // Unlike openRoute, this leaves the other pages open, so that going back finds the same
    // Welcome page.
    await page.request.post(`${service.origin}/desk/page`, { data: { name: 'AccountSettings' } });
    await expect(choice).toBeHidden();
    await goBack(page);
    await expect(choice).toBeVisible();
    // Read once, without polling, because an entrance played again would give less than 1 at
    // first.
    expect(await opacity()).toBe(1);
  });
});
