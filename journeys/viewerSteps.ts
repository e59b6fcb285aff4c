/*
 * Supplies the steps that the viewer tests share: finding records in the service's world, signing
 * in, opening pages and answering sheets and dialogs. The finders throw when a record is missing,
 * so a test stops at the cause and not at a later check. The steps that open something pause
 * before or after their taps, because a screen that has just changed ignores them.
 */
import type { Page } from '@playwright/test';
import { orderedItems } from '../service/playlists/playlistItems';
import type { Service } from '../service/startService';
import { findPerson } from '../service/world/findRecords';
import type { RouteName, RouteParams } from '../src/navigation/routeParams';
import { expect, openLogin, signIn } from './lumoraTest';

export const ERROR = "We're sorry. An error has occurred.";
export const OFFLINE = 'No Internet Connection';
/**
 * Pairs the name used in a test title with the query that enter puts behind the app's address.
 */
export const looks = [
  ['Android', ''],
  ['iOS', '?platform=ios'],
] as const;

/** A page or sheet that has just opened or closed takes no second tap for so long, nor does the heart. */
const AFTER_DOUBLE_TAP_MS = 700;
export const settle = (page: Page) => page.waitForTimeout(AFTER_DOUBLE_TAP_MS);

/**
 * Callers change the person they get here, for example the limit on likes, to steer how the
 * service answers.
 */
export function personOf({ world }: Service, name: string) {
  const person = findPerson(world, name);
  if (!person) throw new Error(`There is no ${name}`);
  return person;
}

export function playlistOf({ world }: Service, name: string) {
  const playlist = world.playlists.find(each => each.name === name);
  if (!playlist) throw new Error(`There is no album "${name}"`);
  // The order is worked out anew on every call. After a removal the same index can therefore give
  // another item, so keep the result if you need the record later.
  const itemAt = (index: number) => {
    const item = orderedItems(playlist)[index];
    const picture = world.pictures.get(item?.pictureId ?? 0);
    if (!item || !picture) throw new Error(`"${name}" has no item ${index}`);
    return { item, picture };
  };
  return { playlist, itemAt };
}

export async function enter(page: Page, { origin }: Service, name: string, look = '') {
  await page.goto(`${origin}/app/${look}`);
  await openLogin(page);
  await signIn(page, name);
  await expect(page.getByTestId('tabPhotos')).toBeVisible();
}

/**
 * The type parameter ties the params to the page's name, so a wrong pair does not compile. The
 * pauses on both sides keep the move clear of taps before and after it.
 */
export async function openPage<Name extends RouteName>(
  page: Page,
  { desk }: Service,
  name: Name,
  params: RouteParams[Name],
) {
  await settle(page);
  desk.send('page', { name, params });
  await settle(page);
}

/**
 * Expects a screen that lists the album, and returns when the viewer's controls can be used.
 */
export async function openFirstPhoto(page: Page, album: string) {
  await page.getByLabel(album, { exact: true }).first().click();
  await settle(page);
  await page.getByTestId('contentList').locator('img').first().click();
  await expect(page.getByTestId('contentOverlay')).toBeVisible();
  await settle(page);
}

/**
 * Needs the viewer with its controls showing. The menu button is looked up inside the overlay, as
 * other screens may carry a button with the same test id.
 */
export async function chooseFromSheet(page: Page, row: string) {
  await settle(page);
  await page.getByTestId('contentOverlay').getByTestId('navBtnmore').click();
  await settle(page);
  await page.getByTestId(row).click();
}

export async function respond(page: Page, name: string) {
  const button = page.getByRole('dialog').getByRole('button', { name, exact: true });
  await expect(button).toBeVisible();
  // The pause starts only when the button is visible, since the dialog ignores taps for a while
  // after it has opened.
  await settle(page);
  await button.click();
}

/** A toast is shown over the screen and over an open card alike. */
export const said = (page: Page, text: string) => expect(page.getByText(text).last()).toBeVisible();
