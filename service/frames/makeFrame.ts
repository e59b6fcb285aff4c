/*
 * Creates a frame with a fresh id and adds it to the world; `fields` is spread last, so a caller
 * can override any default, even `id` or `ownerId`.
 */
import type { Frame, Person } from '../world/records';
import type { World } from '../world/world';

type FrameStart = Pick<Frame, 'name' | 'location' | 'model' | 'color' | 'serial'> & Partial<Frame>;

export function makeFrame(world: World, owner: Person, fields: FrameStart): Frame {
  const id = world.nextId();
  const frame: Frame = {
    id,
    frameId: `frame-${id}`,
    ownerId: owner.id,
    timezone: owner.country === 'Germany' ? 'Europe/Berlin' : 'America/Chicago',
    playlistIds: [],
    members: [],
    ...fields,
  };
  world.frames.push(frame);
  return frame;
}
