import { expect, test } from './lumoraTest';

test.use({ viewport: { width: 1280, height: 900 } });

test('the desk signs one person in after another and opens pages by name', async ({ page, service }) => {
  await page.goto(service.origin);
  const phone = page.frameLocator('#phone');
  await page.locator('#sign-in').click();
  await expect(phone.getByText('Living Room').first()).toBeVisible();
  await page.locator('#person').selectOption({ index: 1 });
  await page.locator('#sign-in').click();
  await expect(phone.getByText('Hannah Brooks invited you to Brooks Family')).toBeVisible();
  await page.getByLabel('Page to open').fill('NewPlaylist');
  await page.getByRole('button', { name: 'Open', exact: true }).click();
  await expect(phone.getByPlaceholder('Album name')).toBeVisible();
});
