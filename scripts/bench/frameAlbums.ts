import { findPerson } from '../../service/world/findRecords';
import { GET_SHARED_FRAME_PLAYLISTS } from '../../src/core/actionTypes';
import { dispatch, openApplication } from './support/openApplication';
import { report } from './support/report';

// Scrolls through all albums of a frame that plays 50 of 100 items each.

const ALBUMS = 50;
const ITEMS_EACH = 100;
const MOST_CELLS = 100;

/** Text, since the compiler would add helpers that the page does not know. */
const ride = `async list => {
  const seen = new Set();
  let cells = 0;
  for (let resting = 0; resting < 180; ) {
    const before = list.scrollTop;
    list.scrollTop += 200;
    await new Promise(requestAnimationFrame);
    resting = list.scrollTop === before ? resting + 1 : 0;
    cells = Math.max(cells, list.querySelectorAll('img, [data-testid=placeholderCell]').length);
    for (const header of list.querySelectorAll('[aria-expanded]')) seen.add(header.textContent);
  }
  return { cells, albums: seen.size };
}`;

const countItems = `Object.values(window.pageSpy.store.getState().playlists.playlistContent)
  .reduce((sum, { slides = [] }) => sum + slides.length, 0)`;

async function main() {
  const { page, service, close } = await openApplication({ photosEach: ITEMS_EACH });
  const { world, desk } = service;
  const frame = world.frames.find(({ ownerId }) => ownerId === findPerson(world, 'hannah')?.id);
  if (!frame) throw new Error('No frame to measure with');
  frame.playlistIds = world.playlists.slice(0, ALBUMS).map(({ id }) => id);
  await dispatch(page, { type: GET_SHARED_FRAME_PLAYLISTS, payload: { framePk: frame.id } });
  desk.send('page', { name: 'FrameAllPlaylistContent', params: { frameId: frame.id } });
  await page.getByTestId('frameSections').locator('img').first().waitFor();

  const list = `document.querySelector('[data-testid=frameSections]')`;
  const { cells, albums } = await page.evaluate<{ cells: number; albums: number }>(`(${ride})(${list})`);
  const items = await page.evaluate<number>(countItems);
  await close();

  const all = ALBUMS * ITEMS_EACH;
  report(
    'Scrolled to the end',
    `${albums} albums, ${items} items`,
    `of ${ALBUMS} and ${all}`,
    albums === ALBUMS && items === all,
  );
  report('Cells at once', String(cells), `at most ${MOST_CELLS}`, cells <= MOST_CELLS);
}

void main();
