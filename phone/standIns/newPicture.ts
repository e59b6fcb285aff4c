import { randomUUID } from 'node:crypto';
import sharp from 'sharp';
import { pathOf, toScript } from './device';
import { type Directory, File, Paths } from './fileSystem';

/** A plain picture, as native code leaves one; the result is its URL. */
export async function newPicture(
  width: number,
  height: number,
  { format = 'jpg', folder = Paths.cache }: { format?: 'jpg' | 'png'; folder?: Directory } = {},
) {
  folder.create({ intermediates: true, idempotent: true });
  const { uri } = new File(folder, `${randomUUID()}.${format}`);
  const picture = sharp({ create: { width, height, channels: 3, background: 'teal' } });
  await toScript(picture.toFile(pathOf(uri)));
  return uri;
}
