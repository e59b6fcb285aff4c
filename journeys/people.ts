import type { Browser, Page, Route } from '@playwright/test';
import type { RouteName } from '@/navigation/routeParams';
import type { Service } from '../service/startService';
import { expect, openLogin, signIn } from './lumoraTest';

export const looks = ['android', 'ios'] as const;
export type Look = (typeof looks)[number];

/** Signs somebody in on a phone of this look and waits for the home. */
export async function arrive(page: Page, service: Service, username: string, look: Look = 'android') {
  await page.goto(`${service.origin}/app/?platform=${look}`);
  await openLogin(page);
  await signIn(page, username);
  await page.getByTestId('tabPhotos').waitFor();
  return page;
}

export async function secondPhone(browser: Browser, service: Service, username: string, look?: Look) {
  const context = await browser.newContext();
  return arrive(await context.newPage(), service, username, look);
}

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

export const sees = (page: Page, text: string | RegExp) => expect(shown(page, text).first()).toBeVisible();

export const goBack = (page: Page) => button(page, 'Go back').click();

/** Presses a button that ignores a press too soon after the last, until its effect shows. */
export const pressUntil = (press: () => Promise<void>, effect: () => Promise<void>) =>
  expect(async () => {
    // An effect that came late may cover the button by now.
    await press().catch(() => {});
    await effect();
  }).toPass();

/** Chooses from the sheet behind a person's "more" button. */
export async function chooseFor(page: Page, name: string, action: string | RegExp) {
  await pressUntil(
    () => button(page, `More: ${name}`).click({ timeout: 2000 }),
    () => page.getByRole('dialog').last().waitFor({ timeout: 3000 }),
  );
  await button(page, action).click();
}

/** The next request of this kind is refused in these words. */
export const refuse = (service: Service, method: string, path: string, message: string) =>
  service.desk.addFault({ method, path, status: 400, body: { message } });

/**
 * The service does what this request asks for, and its response never arrives. Not by the desk: a browser itself
 * repeats a request whose kept-alive connection is closed under it.
 */
export const loseResponse = (route: Route) => route.fetch().then(() => route.abort());

/** Closes what is open and opens the route, as the desk does. */
export const openRoute = (page: Page, service: Service, name: RouteName, params?: object) =>
  page.request.post(`${service.origin}/desk/page`, { data: { name, params, closesOthers: true } });

/** A zone in which it is about one o'clock in the afternoon, for journeys that are about today. */
export function noonZone() {
  const ahead = 13 - new Date().getUTCHours();
  // These names count against the clock.
  return `Etc/GMT${ahead > 0 ? '-' : '+'}${Math.abs(ahead)}`;
}
