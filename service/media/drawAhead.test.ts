/*
 * Runs drawAhead on a seeded world, then asks for the thumbnail and preview of each picture and
 * expects no new name to reach the mocked drawnOnce.
 */
import { seedWorld } from '../world/seedWorld';
import { World } from '../world/world';
import { drawAhead } from './drawAhead';
import { drawnOnce } from './drawnOnce';
import { pictureFile } from './pictureFiles';

jest.mock('./drawnOnce', () => ({ drawnOnce: jest.fn(async () => Buffer.from('')) }));

it('leaves nothing to draw for whoever opens the sample albums', async () => {
  const world = new World();
  seedWorld(world);
  // Counts different names, not calls, since asking again for the same picture calls drawnOnce
  // again.
  const drawn = () => new Set(jest.mocked(drawnOnce).mock.calls.map(([name]) => name)).size;
  await drawAhead(world, 4);
  const before = drawn();
  for (const picture of world.pictures.values()) {
    for (const size of ['thumbnail', 'preview'] as const) await pictureFile(world, picture, size);
  }
  expect(drawn()).toBe(before);
  world.close();
});
