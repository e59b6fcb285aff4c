import { drawScaled } from '../mediaPicker/drawPicture';
import { readFile } from '../mediaPicker/heldFiles';
import type { ImageTools, PixelArea } from './types';

async function withBitmap<Result>(
  url: string,
  area: PixelArea | undefined,
  read: (bitmap: ImageBitmap) => Result,
) {
  const file = await readFile(url);
  if (!file) throw new Error('The picture is no longer there');
  const bitmap = await (area
    ? createImageBitmap(file, area.x, area.y, area.width, area.height)
    : createImageBitmap(file));
  try {
    return read(bitmap);
  } finally {
    bitmap.close();
  }
}

export const imageTools: ImageTools = {
  size: url => withBitmap(url, undefined, ({ width, height }) => ({ width, height })),
  async render(url, { area, size, format }) {
    const canvas = await withBitmap(url, area, bitmap => drawScaled(bitmap, size.width, size.height));
    const file = await new Promise<Blob | null>(done => canvas.toBlob(done, `image/${format}`, 1));
    if (!file) throw new Error('The picture is too large');
    // Not held: the clean-up after an upload would take it from the screen that shows it.
    return URL.createObjectURL(file);
  },
};
