import { SaveFormat } from 'expo-image-manipulator';
import { withRendered } from '../mediaPicker/phone/withRendered';
import type { ImageTools } from './types';

const formats = { jpeg: SaveFormat.JPEG, png: SaveFormat.PNG };

export const imageTools: ImageTools = {
  size: address => withRendered(address, undefined, async ({ width, height }) => ({ width, height })),
  render: (address, { area, size, format }) =>
    withRendered(
      address,
      context => {
        if (area) context.crop({ originX: area.x, originY: area.y, width: area.width, height: area.height });
        context.resize(size);
      },
      async picture => (await picture.saveAsync({ compress: 1, format: formats[format] })).uri,
    ),
};
