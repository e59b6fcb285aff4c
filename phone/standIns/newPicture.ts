import { randomUUID } from 'node:crypto';
import sharp from 'sharp';
import { pathOf } from './device';
import { File, Paths } from './fileSystem';

/** A plain picture in the cache, as native code leaves one; the result is its URL. */
export async function newPicture(width: number, height: number, format: 'jpg' | 'png' = 'jpg') {
  const { uri } = new File(Paths.cache, `${randomUUID()}.${format}`);
  await sharp({ create: { width, height, channels: 3, background: 'teal' } }).toFile(pathOf(uri));
  return uri;
}
