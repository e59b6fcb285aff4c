import { test as base, expect, type Page } from '@playwright/test';
import { type Service, startService } from '../service/startService';

interface Fixtures {
  service: Service;
}

/** Each journey has a service, people and pictures of its own; the page starts at the first screen. */
export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the names from the pattern
  service: async ({}, use) => {
    const service = await startService({ processingTime: 50 });
    await use(service);
    await service.close();
  },
  page: async ({ page, service }, use) => {
    await page.goto(`${service.origin}/app/`);
    await use(page);
  },
});

export { expect };

/** From the first start to the sign-in. */
export async function openLogin(page: Page) {
  await page.getByText('Skip', { exact: true }).click();
  await expect(page.getByTestId('login')).toBeVisible();
}

export async function signIn(page: Page, username: string, password = 'lumora123') {
  await page.getByTestId('tiUsername').fill(username);
  await page.getByTestId('tiPassword').fill(password);
  await page.getByTestId('login').click();
}

/** As when the phone is taken out of the pocket again. */
export const comeBack = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
