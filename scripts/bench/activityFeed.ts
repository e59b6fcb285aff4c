import { addFeedEntry, feedOf, removeFeedEntries } from '../../service/activity/feed';
import { findPerson } from '../../service/world/findRecords';
import { makePicture } from '../../service/world/makePicture';
import type { World } from '../../service/world/world';
import { SET_ACTIVITY_FEED_SEEN } from '../../src/core/actionTypes';
import { dispatch, openApplication, readSpy } from './support/openApplication';
import { report } from './support/report';
import { rideToEnd } from './support/rideToEnd';

// Marks rows of the Activity tab as seen, then scrolls to the last of 2,000, whose pages are fetched on the way.

const ITEMS = 2000;
const APART_MS = 9 * 3_600_000;

function fillFeed(world: World) {
  const [hannah, ruth] = [findPerson(world, 'hannah'), findPerson(world, 'ruth')];
  if (!hannah || !ruth) throw new Error('Nobody to measure with');
  removeFeedEntries(world, hannah, () => true);
  for (let number = ITEMS; number > 0; number -= 1) {
    addFeedEntry(world, hannah, {
      type: 'shared-playlist-content',
      template: `\${actorName} added 3 photos to \${playlistName}`,
      timestamp: Date.now() - number * APART_MS,
      actorId: ruth.id,
      pictureId: makePicture(world, ruth, { scene: number % 12 }).id,
      data: { actorName: 'Ruth Brooks', playlistName: `Outing ${number}` },
    });
  }
  return feedOf(world, hannah).map(({ notificationId }) => notificationId);
}

async function main() {
  const { page, service, close } = await openApplication({ photosEach: 0 });
  const ids = fillFeed(service.world);
  await page.getByTestId('tabActivity').click();
  await page.getByTestId('feedRow').locator('img').first().waitFor();
  await page.waitForTimeout(3000);

  async function drawsOfMarking(notificationIds: string[]) {
    await page.evaluate(`window.pageSpy.watched = 'activityFeed'; window.pageSpy.draws = 0`);
    await dispatch(page, { type: SET_ACTIVITY_FEED_SEEN, payload: { notificationIds } });
    await page.waitForTimeout(500);
    return readSpy(page, 'draws');
  }
  const ofOne = await drawsOfMarking(ids.slice(1, 2));
  const ofFive = await drawsOfMarking(ids.slice(2, 7));
  await page.evaluate('window.pageSpy.watched = undefined');

  // Whatever rendered beside the marked rows would be counted once in both figures.
  report(
    'Marking one row as seen',
    `${ofOne} components drawn again, ${ofFive} for five rows`,
    'exactly a fifth',
    ofOne > 0 && ofFive === 5 * ofOne,
  );
  await rideToEnd(page, {
    testID: 'activityFeed',
    lastText: new RegExp(`Outing ${ITEMS}`),
    lastName: 'The oldest item',
  });
  await close();
}

void main();
