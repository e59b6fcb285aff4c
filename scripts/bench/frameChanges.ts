import * as types from '../../src/core/actionTypes';
import { openApplication, PLAYLISTS, readSpy } from './support/openApplication';
import { report } from './support/report';

// Frames report their state several times a second, while the cards of a hundred albums are on the screen.

const CHANGES = 1000;
/** Tall enough for every card, as the list only renders those near the window. */
const HEIGHT = 30_000;

const changeFrame = (frameId: number) => `async () => {
  const { store } = window.pageSpy;
  const known = store.getState().frames;
  for (let change = 1; change <= ${CHANGES}; change += 1) {
    const slideshow = { value: change, timestamp: Date.now() * 2 + change };
    store.dispatch({
      type: '${types.SYNC_FRAME_STATE}', payload: { id: ${frameId}, frameState: { slideshow } },
    });
    await new Promise(resolve => setTimeout(resolve));
  }
  if (store.getState().frames.frameState === known.frameState) throw new Error('No frame has changed');
}`;

const renameAlbum = `async () => {
  const { store } = window.pageSpy;
  const [playlistId] = store.getState().playlists.playlistIds;
  store.dispatch({ type: '${types.RENAME_PLAYLIST_SUCCESS}', payload: { playlistId, name: 'Renamed' } });
  await new Promise(resolve => setTimeout(resolve, 500));
}`;

async function main() {
  const { page, service, close } = await openApplication({ photosEach: 4, height: HEIGHT });
  await page.getByTestId('tabPhotos').click();
  const cards = page.getByTestId('playlistPages').getByTestId('PlaylistThumbnailButton');
  // The list renders its cards in portions; what is still to come would count as rendered.
  let shown = 0;
  while (shown < PLAYLISTS || shown !== (await cards.count())) {
    shown = await cards.count();
    await page.waitForTimeout(3000);
  }

  /** Renders in the list of albums while the script runs. */
  const countDraws = async (script: string) => {
    await page.evaluate(`window.pageSpy.watched = 'playlistPages'; window.pageSpy.draws = 0`);
    await page.evaluate(`(${script})()`);
    return readSpy(page, 'draws');
  };
  const draws = await countDraws(changeFrame(service.world.frames[0]?.id ?? 0));
  const ownDraws = await countDraws(renameAlbum);
  await close();

  report(
    `${CHANGES} changes of a frame with ${shown} album cards`,
    `${draws} components drawn again`,
    `a renamed album draws ${ownDraws}; none allowed`,
    draws === 0 && ownDraws > 0,
  );
}

void main();
