import { FlipType, type ImageManipulatorContext, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { PixelRatio } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { fileAt, moveToExports } from '../mediaPicker/phone/exportedFiles';
import { withRendered } from '../mediaPicker/phone/withRendered';
import { isIOS } from '../os';
import { cropPixels } from './cropPixels';
import { softSizes } from './softSizes';
import type { PhotoEditing, PhotoFile } from './types';

const QUALITY = 0.95;

async function write(picture: ImageRef): Promise<PhotoFile> {
  const { width, height } = picture;
  const { uri } = await picture.saveAsync({ compress: QUALITY, format: SaveFormat.JPEG });
  const { size: fileSize } = fileAt(uri);
  return { uri: await moveToExports(fileAt(uri)), width, height, fileSize };
}

export const photoEditing: PhotoEditing = {
  // A filter holds about seven bitmaps of the drawing's size, and Android's decoder halves larger pictures.
  longestDrawnSide: 2048,
  pixelsPerPoint: PixelRatio.get(),
  // Core Image's default working space; Android multiplies the stored values.
  hasLinearFilters: isIOS,

  reshape: (url, shape, longestSide) =>
    withRendered(url, undefined, original => {
      const { area, size } = cropPixels(original, shape, longestSide);
      function edit(context: ImageManipulatorContext) {
        if (shape.turns > 0) context.rotate(shape.turns * 90);
        if (shape.isMirrored) context.flip(FlipType.Horizontal);
        context.crop(area).resize(size);
      }
      return withRendered(original, edit, write);
    }),

  soften: url =>
    withRendered(url, undefined, original => {
      const sizes = softSizes(original);
      function edit(context: ImageManipulatorContext) {
        for (const size of sizes) context.resize(size);
      }
      return withRendered(original, edit, write);
    }),

  // Not the drawing's own `toDataURL`: on Android its filters may read a bitmap that has just been recycled.
  async capture(view) {
    const captured = fileAt(await captureRef(view, { format: 'jpg', quality: QUALITY }));
    const { size: fileSize } = captured;
    // An iPhone empties the folder at the first capture of the next run, when the photo may still be being sent.
    const uri = await moveToExports(captured);
    return withRendered(uri, undefined, async ({ width, height }) => ({ uri, width, height, fileSize }));
  },

  discard({ uri }) {
    const file = fileAt(uri);
    if (file.exists) file.delete();
  },
};
