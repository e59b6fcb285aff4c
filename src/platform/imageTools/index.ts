import { SaveFormat } from 'expo-image-manipulator';
import { withRendered } from '../mediaPicker/phone/withRendered';
import type { ImageTools } from './types';

const formats = { jpeg: SaveFormat.JPEG, png: SaveFormat.PNG };

export const imageTools: ImageTools = {
  size: url => withRendered(url, undefined, async ({ width, height }) => ({ width, height })),
  render: (url, { area, size, format }) =>
    withRendered(
      url,
      context => {
        if (area) context.crop({ originX: area.x, originY: area.y, width: area.width, height: area.height });
        context.resize(size);
      },
      async picture => (await picture.saveAsync({ compress: 1, format: formats[format] })).uri,
    ),
};
