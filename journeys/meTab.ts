/*
 * Takes a page from its first screen to the last tab of a signed-in person, and offers lookups
 * that pass over hidden matches.
 */
import type { Page } from '@playwright/test';
import type { Service } from '../service/startService';
import { expect, openLogin, signIn } from './lumoraTest';

export const looks = ['android', 'ios'] as const;

/** Signs in with the looks of one phone and opens the last tab. */
export async function openMeTab(
  page: Page,
  service: Service,
  look: (typeof looks)[number],
  username = 'hannah',
) {
  // The page fixture has already opened the application without a platform, which serves as the
  // android look.
  if (look === 'ios') await page.goto(`${service.origin}/app/?platform=ios`);
  await openLogin(page);
  await signIn(page, username);
  await page.getByTestId('tabMe').click();
  // The `@` ends the name, so `ann` doesn't match `anna@`. `find` gives the service's own record,
  // which a journey can watch for changes.
  const person = service.world.people.find(one => one.username.startsWith(`${username}@`));
  if (!person) throw new Error(`The service knows no ${username}`);
  return person;
}

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

export const goBack = (page: Page) => page.getByTestId('headerBack').filter({ visible: true }).click();

export const expectText = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

export const SORRY = "We're sorry. An error has occurred.";
