import { drawScaled, emptyCanvas, toJpeg } from '../mediaPicker/drawPicture';
import { holdFile, readFile, releaseFile } from '../mediaPicker/heldFiles';
import { cropPixels } from './cropPixels';
import { softSizes } from './softSizes';
import type { PhotoEditing, PhotoFile } from './types';

async function read(url: string) {
  const file = await readFile(url);
  if (!file) throw new Error('The photo is no longer there');
  return file;
}

async function write(canvas: HTMLCanvasElement): Promise<PhotoFile> {
  const file = await toJpeg(canvas, 0.95);
  return { uri: holdFile(file), width: canvas.width, height: canvas.height, fileSize: file.size };
}

const toDataUrl = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

/** A drawing that is used as a picture loads nothing, so its own pictures are written into it. */
async function toStandalone(drawing: SVGSVGElement) {
  const copy = document.importNode(drawing, true);
  for (const image of Array.from(copy.querySelectorAll('image'))) {
    image.setAttribute('href', await toDataUrl(await read(image.href.baseVal)));
  }
  return new Blob([new XMLSerializer().serializeToString(copy)], { type: 'image/svg+xml' });
}

export const photoEditing: PhotoEditing = {
  // Uploads are no larger, and some browsers draw nothing on a larger canvas.
  longestDrawnSide: 4000,
  pixelsPerPoint: 1,
  hasLinearFilters: false,

  async reshape(url, shape, longestSide) {
    const picture = await createImageBitmap(await read(url), { imageOrientation: 'from-image' });
    try {
      const { full, area, size } = cropPixels(picture, shape, longestSide);
      const context = emptyCanvas(size.width, size.height);
      context.scale(size.width / area.width, size.height / area.height);
      context.translate(full.width / 2 - area.originX, full.height / 2 - area.originY);
      if (shape.isMirrored) context.scale(-1, 1);
      context.rotate((shape.turns * Math.PI) / 2);
      context.drawImage(picture, -picture.width / 2, -picture.height / 2);
      return await write(context.canvas);
    } finally {
      picture.close();
    }
  },

  async soften(url) {
    const picture = await createImageBitmap(await read(url));
    try {
      let soft = drawScaled(picture, picture.width, picture.height);
      for (const { width, height } of softSizes(picture)) {
        const context = emptyCanvas(width, height);
        context.imageSmoothingQuality = 'low';
        context.drawImage(soft, 0, 0, width, height);
        soft = context.canvas;
      }
      return await write(soft);
    } finally {
      picture.close();
    }
  },

  async capture(view) {
    const drawing = view instanceof Element ? view.querySelector('svg') : null;
    if (!drawing) throw new Error('There is no drawing to capture');
    const image = new Image();
    image.src = await toDataUrl(await toStandalone(drawing));
    await image.decode();
    return write(drawScaled(image, image.naturalWidth, image.naturalHeight));
  },

  discard: ({ uri }) => releaseFile(uri),
};
