/*
 * Measures how soon a large saved state is back after a reload, and how little one small change
 * writes. The albums are read first so that their contents are saved, then a frame is changed in
 * the store and the characters written for it are counted. Each reload that follows is paired with
 * a plain read of the same database, so that times can also be given as multiples of that.
 */
import * as types from '../../src/core/actionTypes';
import { median } from './support/median';
import { dispatch, openApplication, PLAYLISTS, readSpy } from './support/openApplication';
import { report } from './support/report';

// Fills the saved state with a hundred opened albums, changes one frame, and starts the application again.

const PHOTOS_EACH = 200;
const RUNS = 7;
const LONGEST_RESTORE = 500;
const MOST_WRITTEN = 100_000;

/** Reads all albums as their pages would; text, since the compiler would add helpers that the page lacks. */
const readAlbums = `async () => {
  const { store } = window.pageSpy;
  const read = playlistId => new Promise((resolve, reject) => store.dispatch({
    type: '${types.GET_PLAYLIST_CONTENT}', payload: { playlistId, resolve, reject },
  }));
  while (store.getState().playlists.playlistIds?.length !== ${PLAYLISTS}) await new Promise(setTimeout);
  for (const id of store.getState().playlists.playlistIds) await read(id);
}`;

const countPhotos = `Object.values(window.pageSpy.store.getState().playlists.playlistContent)
  .reduce((sum, { slides }) => sum + slides.length, 0)`;

/** The same texts read and parsed in a page that does nothing else. */
const readPlainly = `async () => {
  const start = performance.now();
  const request = indexedDB.open('lumora-state');
  const database = await new Promise(resolve => { request.onsuccess = () => resolve(request.result); });
  const all = database.transaction('entries').objectStore('entries').getAll();
  const texts = await new Promise(resolve => { all.onsuccess = () => resolve(all.result); });
  for (const text of texts) JSON.parse(text);
  database.close();
  return { time: performance.now() - start, size: texts.reduce((sum, text) => sum + text.length, 0) };
}`;

async function main() {
  const { page, service, close } = await openApplication({ photosEach: PHOTOS_EACH });
  await page.evaluate(`(${readAlbums})()`);
  // What has changed is saved after a second at most.
  await page.waitForTimeout(4000);

  const [frame] = service.world.frames;
  if (!frame) throw new Error('There is no frame to change');
  // Filling the albums has already raised this counter, so only the difference belongs to the
  // change.
  const before = await readSpy(page, 'written');
  await dispatch(page, {
    type: types.SYNC_FRAME_STATE,
    payload: { id: frame.id, frameState: { power: { value: 'off', timestamp: Date.now() * 2 } } },
  });
  await page.waitForTimeout(2000);
  const written = (await readSpy(page, 'written')) - before;

  // A page of the same context and origin sees the same IndexedDB. The spy was added to the first
  // page alone, so nothing here counts towards its figures.
  const idlePage = await page.context().newPage();
  await idlePage.goto(`${service.origin}/reachable`);
  const restores: number[] = [];
  const contents: number[] = [];
  const plain: number[] = [];
  let size = 0;
  let photos = 0;
  for (let run = 0; run < RUNS; run += 1) {
    // The reload runs the spy's script anew, so its times and album count start afresh while the
    // database stays.
    await page.reload();
    await page.getByTestId('tabPhotos').waitFor();
    // The content time moves on whenever more albums are filled, so it is final only once all of
    // them are there.
    await page.waitForFunction(`window.pageSpy.filledAlbums === ${PLAYLISTS}`);
    restores.push(await readSpy(page, 'restoreTime'));
    contents.push(await readSpy(page, 'contentTime'));
    photos = await page.evaluate<number>(countPhotos);
    const read = await idlePage.evaluate<{ time: number; size: number }>(`(${readPlainly})()`);
    plain.push(read.time);
    size = read.size;
  }
  await close();

  const restore = median(restores);
  // With a median plain read of 200 ms, a restore of 300 ms gives 1.5.
  const ratio = (time: number) =>
    `${(time / median(plain)).toFixed(1)} times as long as only reading everything`;
  report(
    `Restoring ${(size / 1e6).toFixed(1)} MB until the first screen can show`,
    `${Math.round(restore)} ms`,
    `${ratio(restore)}; at most ${LONGEST_RESTORE} ms`,
    restore <= LONGEST_RESTORE,
  );
  // Has no time limit: it passes when the last run brought back all 100 × 200 = 20,000 photos.
  report(
    `The contents of ${PLAYLISTS} albums behind it`,
    `${photos} photos after ${Math.round(median(contents))} ms`,
    ratio(median(contents)),
    photos === PLAYLISTS * PHOTOS_EACH,
  );
  // Zero would mean that the change was never saved, so it fails too. Both sizes count characters:
  // 50,000 written of 20,000,000 saved gives 1/400.
  report(
    'Written for one change of a frame',
    `${(written / 1000).toFixed(1)} kB`,
    `1/${Math.round(size / written)} of what is saved; less than ${MOST_WRITTEN / 1000} kB`,
    written > 0 && written < MOST_WRITTEN,
  );
}

void main();
