import type { File } from 'expo-file-system';
import { type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { fitInside } from '../fitInside';
import type { ExportOptions } from '../types';
import { fileAt, moveToExports } from './exportedFiles';
import { withRendered } from './withRendered';

const LOWEST_QUALITY = 0.5;

interface Size {
  width: number;
  height: number;
}

const saveScaled = (original: ImageRef, size: Size, compress: number): Promise<File> =>
  withRendered(
    original,
    context => context.resize(size),
    async scaled => fileAt((await scaled.saveAsync({ compress, format: SaveFormat.JPEG })).uri),
  );

/** A JPEG of the picture within all limits of an export. */
export const encodePicture = (uri: string, options: ExportOptions) =>
  withRendered(uri, undefined, async original => {
    let { width, height } = fitInside(original.width, original.height, options);
    let compress = options.quality / 100;
    for (;;) {
      const saved = await saveScaled(original, { width, height }, compress);
      if (saved.size <= options.fileSizeLimit) return { uri: await moveToExports(saved), width, height };
      saved.delete();
      if (compress > LOWEST_QUALITY) {
        compress -= 0.1;
      } else {
        width = Math.round(width * 0.8);
        height = Math.round(height * 0.8);
      }
    }
  });
