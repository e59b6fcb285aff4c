import { randomUUID } from 'node:crypto';
import sharp from 'sharp';
import { pathOf, toScript } from './device';
import { File, Paths } from './fileSystem';

/** A plain picture in the cache, as native code leaves one; the result is its URL. */
export async function newPicture(width: number, height: number, format: 'jpg' | 'png' = 'jpg') {
  const { uri } = new File(Paths.cache, `${randomUUID()}.${format}`);
  const picture = sharp({ create: { width, height, channels: 3, background: 'teal' } });
  await toScript(picture.toFile(pathOf(uri)));
  return uri;
}
