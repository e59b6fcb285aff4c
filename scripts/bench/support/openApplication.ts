import { fileURLToPath } from 'node:url';
import { type Browser, chromium, type Page } from '@playwright/test';
import { openLogin, signIn } from '../../../journeys/lumoraTest';
import { createPlaylist, erasePlaylist } from '../../../service/playlists/createPlaylist';
import { addPictures } from '../../../service/playlists/playlistItems';
import { type Service, startService } from '../../../service/startService';
import { findPerson } from '../../../service/world/findRecords';
import { makePicture } from '../../../service/world/makePicture';
import type { World } from '../../../service/world/world';
import type { Action } from '../../../src/core/action';
import { findChromium } from '../../findChromium';

export const PLAYLISTS = 100;
/** Small enough that twenty thousand leave room in the account, which would otherwise say that it is full. */
const PHOTO_BYTES = 200_000;
const CAPTION = 'The whole family at the lake, with the dog that did not want to leave the water. ';

export function personOf(world: World, username: string) {
  const person = findPerson(world, username);
  if (!person) throw new Error('Nobody to measure with');
  return person;
}

/** Gives Hannah, who has three frames, a hundred albums and nothing else. */
function fillAlbums(world: World, photosEach: number) {
  const hannah = personOf(world, 'hannah');
  for (const playlist of [...world.playlists]) erasePlaylist(world, playlist);
  for (let index = 1; index <= PLAYLISTS; index += 1) {
    const pictures = Array.from({ length: photosEach }, (_, scene) =>
      makePicture(world, hannah, { scene, caption: CAPTION.repeat(3), bytes: PHOTO_BYTES }),
    );
    addPictures(world, hannah, createPlaylist(world, hannah, `Album ${index}`), pictures);
  }
}

/** A phone of its own with somebody signed in, and a way to reach into it. */
export async function openPhone(browser: Browser, service: Service, username: string, height = 844) {
  const context = await browser.newContext({ viewport: { width: 390, height } });
  const page = await context.newPage();
  await page.addInitScript({ path: fileURLToPath(new URL('pageSpy.js', import.meta.url)) });
  await page.goto(`${service.origin}/app/`);
  await openLogin(page);
  await signIn(page, username);
  await page.getByTestId('tabPhotos').waitFor();
  return page;
}

/** Starts the finished application with a person signed in who has a hundred albums. */
export async function openApplication({ photosEach, height }: { photosEach: number; height?: number }) {
  const service = await startService();
  fillAlbums(service.world, photosEach);
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await openPhone(browser, service, 'hannah', height);
  const close = async () => {
    await browser.close();
    await service.close();
  };
  return { browser, page, service, close };
}

/** What the spy in the page has noted. */
export const readSpy = (page: Page, field: 'draws' | 'written' | 'restoreTime' | 'contentTime') =>
  page.evaluate<number>(`window.pageSpy.${field}`);

export const dispatch = (page: Page, action: Action) =>
  page.evaluate(`window.pageSpy.store.dispatch(${JSON.stringify(action)})`);
