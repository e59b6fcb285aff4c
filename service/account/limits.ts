import { framesOf } from '../world/findRecords';
import type { Person } from '../world/records';
import type { World } from '../world/world';

export const GIGABYTE = 1e9;
export const MAX_STORAGE_BYTES = 10 * GIGABYTE;
export const MAX_FRAMES = 5;
export const FRAME_LIMIT_REACHED = 'You have as many frames as an account can have';

/** Frames that others share with the person count like their own. */
export const hasReachedFrameLimit = (world: World, person: Person) =>
  framesOf(world, person).length >= MAX_FRAMES;

export const usedBytes = (world: World, person: Person) =>
  [...world.pictures.values()].reduce(
    (sum, { ownerId, bytes }) => sum + (ownerId === person.id ? bytes : 0),
    0,
  );
