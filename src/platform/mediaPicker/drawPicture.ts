import { fitInside } from './fitInside';
import { HEADER_BYTES, isOpaque } from './isOpaque';
import { pictureGround } from './pictureGround';
import type { ExportOptions } from './types';

const LOWEST_QUALITY = 0.5;

export function emptyCanvas(width: number, height: number) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No room to draw the picture');
  context.fillStyle = pictureGround;
  context.fillRect(0, 0, width, height);
  context.imageSmoothingQuality = 'high';
  return context;
}

export function drawScaled(source: CanvasImageSource, width: number, height: number) {
  const context = emptyCanvas(width, height);
  context.drawImage(source, 0, 0, width, height);
  return context.canvas;
}

export const toJpeg = (canvas: HTMLCanvasElement, quality: number) =>
  new Promise<Blob>((resolve, reject) => {
    canvas.toBlob(
      blob => (blob ? resolve(blob) : reject(new Error('The picture is too large'))),
      'image/jpeg',
      quality,
    );
  });

/**
 * The picture within all limits of an export. One that fits as it is stays untouched, with what the camera
 * wrote into it; a redrawn one stands upright by itself.
 */
export async function drawPicture(file: Blob, options: ExportOptions) {
  const bitmap = await createImageBitmap(file, { imageOrientation: 'from-image' });
  try {
    let { width, height, isSmaller } = fitInside(bitmap.width, bitmap.height, options);
    const isPlain = isOpaque(file.type, new Uint8Array(await file.slice(0, HEADER_BYTES).arrayBuffer()));
    if (isPlain && !isSmaller && options.quality === 100 && file.size <= options.fileSizeLimit) {
      return { file, width, height };
    }
    let quality = options.quality / 100;
    for (;;) {
      const drawn = await toJpeg(drawScaled(bitmap, width, height), quality);
      if (drawn.size <= options.fileSizeLimit) return { file: drawn, width, height };
      if (quality > LOWEST_QUALITY) {
        quality -= 0.1;
      } else {
        width = Math.round(width * 0.8);
        height = Math.round(height * 0.8);
      }
    }
  } finally {
    bitmap.close();
  }
}
