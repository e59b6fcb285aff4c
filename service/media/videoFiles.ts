/*
 * Yields the bytes of a picture's video, preferring what the world stores under the picture's key
 * with .mp4 in place of .jpg.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Picture } from '../world/records';
import type { World } from '../world/world';

const FIXTURES = join(__dirname, '../fixtures');
const LENGTHS = [2, 10, 90];

/** The uploaded file, or the ready-made clip of the nearest length. */
export async function videoFile(world: World, picture: Picture): Promise<Buffer> {
  const uploaded = world.files.get(picture.key.replace('.jpg', '.mp4'));
  if (uploaded) return uploaded;
  // A duration of 11 picks 90, and so does anything longer than 90.
  const length = LENGTHS.find(seconds => seconds >= picture.duration) ?? 90;
  return readFile(join(FIXTURES, `clip-${length}s.mp4`));
}
