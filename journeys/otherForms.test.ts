/*
 * Takes Hannah through an album, an event and a gift while the service runs in its other-forms
 * scenario, and expects the pages to look and behave as usual. The event and the gift are reached
 * from the tabs, so each of the first two parts ends by settling and going back before the next
 * begins.
 */
import { expect, test } from './lumoraTest';
import { button, goBack, sees } from './people';
import { photoCells } from './photoCells';
import { enter, settle } from './viewerSteps';

test('an album, an event and a gift open as ever when the service writes its responses in other forms', async ({
  page,
  service,
}) => {
  await enter(page, service, 'hannah', '?scenario=other-forms');
  const album = page.getByLabel('Living Room', { exact: true }).first();
  const card = album.locator('..');
  await expect(card).toContainText('50');
  await expect(card.locator('img').first()).toBeVisible();

  await album.click();
  const grid = page.getByTestId('contentList');
  const oldest = photoCells(grid, { name: /^First morning at the cabin/ });
  // One scroll may not reach the end of the list, so each try moves 2000 pixels further and looks
  // for a second.
  await expect(async () => {
    await grid.evaluate(element => element.scrollBy(0, 2000));
    await expect(oldest).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(page.getByTestId('btnContributors')).toHaveCount(0);
  // Fifty less the unlisted one leaves 49, and pages count from 0, so the last is page 48.
  await oldest.click();
  // One of the fifty is counted and never listed.
  await expect(page.getByTestId('galleryPage48').locator('img').first()).toBeInViewport();
  await page.getByTestId('contentOverlay').getByTestId('navBtnxclose').click();
  await settle(page);
  await goBack(page);

  await page.getByLabel("Walter's 80th", { exact: true }).first().click();
  await expect(page.getByTestId('btnContributors')).toBeVisible();
  await settle(page);
  await goBack(page);

  await page.getByTestId('tabFrames').click();
  await page.getByTestId('frameTitle').click();
  await page.getByTestId('frameRow').filter({ hasText: 'Margaret' }).click();
  await button(page, 'Edit').click();
  await sees(page, 'Your greeting message is ready.');
});
