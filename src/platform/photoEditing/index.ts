import { File } from 'expo-file-system';
import { FlipType, ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { PhotoEditing } from './types';

const JPEG = 'image/jpeg';

export const photoEditing: PhotoEditing = {
  hasLooks: false,
  async apply(address, { turns, isMirrored, crop }) {
    const turning = ImageManipulator.manipulate(address).rotate(turns * 90);
    const turned = await (isMirrored ? turning.flip(FlipType.Horizontal) : turning).renderAsync();
    const area = {
      originX: Math.round(crop.x * turned.width),
      originY: Math.round(crop.y * turned.height),
      width: Math.round(crop.width * turned.width),
      height: Math.round(crop.height * turned.height),
    };
    const cropped = await ImageManipulator.manipulate(turned).crop(area).renderAsync();
    const { uri, width, height } = await cropped.saveAsync({ compress: 0.95, format: SaveFormat.JPEG });
    const fileSize = new File(uri).size;
    return { uri, fullFilePath: uri, fileSize, width, height, type: JPEG, mime: JPEG };
  },
};
