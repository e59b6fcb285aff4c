/*
 * Checks for each look that the notices after signing in come in the right order and are not
 * repeated when the user comes back or restarts.
 */
import { comeBack, expect, openLogin, restart, signIn, test } from './lumoraTest';
import { button, looks, sees, shown } from './people';

for (const look of looks) {
  test(`full storage is said once (${look})`, async ({ page, service }) => {
    await page.goto(`${service.origin}/app/?platform=${look}`);
    await openLogin(page);
    await signIn(page, 'fiona');
    await sees(page, 'Storage Full');
    await comeBack(page);
    // Seeing an album first shows that the app is up again, so the single notice counted next is
    // not just an early glimpse.
    await sees(page, 'Home Movies');
    await expect(page.getByText('Storage Full')).toHaveCount(1);
  });

  test(`new terms come first, then the word about refused notifications, once (${look})`, async ({
    page,
    service,
  }) => {
    service.desk.state.permissions = { notifications: 'denied' };
    await page.goto(`${service.origin}/app/?platform=${look}`);
    await openLogin(page);
    await signIn(page, 'victor');
    await page.getByTestId('agreeToTerms').click();
    await page.getByTestId('btnConfirm').click();
    await button(page, /later/i).click();
    await restart(page);
    // A count of zero also holds on a page that is still loading, so the albums must be there
    // before the absence means anything.
    await sees(page, 'Fishing Trips');
    // Longer than the explanation waits.
    await page.waitForTimeout(2000);
    await expect(shown(page, /later/i)).toHaveCount(0);
  });
}
