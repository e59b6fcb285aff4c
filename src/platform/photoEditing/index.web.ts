import { toJpeg } from '../mediaPicker/drawPicture';
import { holdFile, readFile } from '../mediaPicker/heldFiles';
import type { PhotoEditing } from './types';

/** Uploads are no larger, and some browsers draw nothing on a larger canvas. */
const LONGEST_SIDE = 4000;

export const photoEditing: PhotoEditing = {
  hasLooks: typeof CanvasRenderingContext2D !== 'undefined' && 'filter' in CanvasRenderingContext2D.prototype,
  async apply(address, { turns, isMirrored, crop, look }) {
    const file = await readFile(address);
    if (!file) throw new Error('The photo is no longer there');
    const picture = await createImageBitmap(file, { imageOrientation: 'from-image' });
    try {
      const isSideways = turns % 2 !== 0;
      const fullWidth = isSideways ? picture.height : picture.width;
      const fullHeight = isSideways ? picture.width : picture.height;
      const scale = Math.min(1, LONGEST_SIDE / Math.max(crop.width * fullWidth, crop.height * fullHeight));
      const canvas = document.createElement('canvas');
      canvas.width = Math.max(1, Math.round(crop.width * fullWidth * scale));
      canvas.height = Math.max(1, Math.round(crop.height * fullHeight * scale));
      const context = canvas.getContext('2d');
      if (!context) throw new Error('No room to draw the picture');
      context.fillStyle = '#fff';
      context.fillRect(0, 0, canvas.width, canvas.height);
      context.imageSmoothingQuality = 'high';
      if (look) context.filter = look;
      context.scale(scale, scale);
      context.translate((0.5 - crop.x) * fullWidth, (0.5 - crop.y) * fullHeight);
      if (isMirrored) context.scale(-1, 1);
      context.rotate((turns * Math.PI) / 2);
      context.drawImage(picture, -picture.width / 2, -picture.height / 2);
      const drawn = await toJpeg(canvas, 0.95);
      const uri = holdFile(drawn);
      const { width, height } = canvas;
      const type = 'image/jpeg';
      return { uri, fullFilePath: uri, fileSize: drawn.size, width, height, type, mime: type };
    } finally {
      picture.close();
    }
  },
};
