import type { BorderName } from '@/assets/pictures/photoBorders';
import type { OverlayName } from '@/assets/pictures/photoOverlays';
import type { CropRatio } from '@/core/upload/editorConfiguration';
import { turnedSize } from '@/platform/photoEditing/cropPixels';
import type { CropArea, PhotoShape, Size } from '@/platform/photoEditing/types';
import { changesColors, type PhotoColors, unadjusted } from './colorMatrix';
import { largestCrop, mirrorCrop, turnCrop, wholePhoto } from './photoCrop';
import { type Focus, type Item, isBlank, type Point, type Stroke } from './photoMarks';

export interface PhotoEdits extends PhotoShape, PhotoColors {
  ratio: CropRatio | undefined;
  focus: Focus | undefined;
  overlay: OverlayName | undefined;
  border: BorderName | undefined;
  strokes: Stroke[];
  /** Stickers and texts, the uppermost last. */
  items: Item[];
}

export const unedited: PhotoEdits = {
  turns: 0,
  isMirrored: false,
  crop: wholePhoto,
  ratio: undefined,
  filter: undefined,
  adjusted: unadjusted,
  focus: undefined,
  overlay: undefined,
  border: undefined,
  strokes: [],
  items: [],
};

export const isReshaped = ({ turns, isMirrored, crop }: PhotoShape) =>
  turns !== 0 || isMirrored || crop.width < 1 || crop.height < 1;

/** Whether there is anything to draw. An edit that is missing here would be shown, but not saved. */
const drawn: Record<Exclude<keyof PhotoEdits, keyof PhotoShape | 'ratio'>, (edits: PhotoEdits) => boolean> = {
  filter: changesColors,
  adjusted: changesColors,
  focus: ({ focus }) => !!focus,
  overlay: ({ overlay }) => !!overlay,
  border: ({ border }) => !!border,
  strokes: ({ strokes }) => strokes.length > 0,
  items: ({ items }) => items.some(item => !isBlank(item)),
};

export const isPainted = (edits: PhotoEdits) => Object.values(drawn).some(isDrawn => isDrawn(edits));

/** Marks stay on their spot of the photo; stickers and texts stay upright. */
const moveMarks = (
  edits: PhotoEdits,
  move: (point: Point) => Point,
  turnFocus: (angle: number) => number,
): PhotoEdits => ({
  ...edits,
  focus: edits.focus && {
    ...edits.focus,
    at: move(edits.focus.at),
    angle: (turnFocus(edits.focus.angle) + 360) % 360,
  },
  strokes: edits.strokes.map(stroke => ({ ...stroke, points: stroke.points.map(move) })),
  items: edits.items.map(item => ({ ...item, at: move(item.at) })),
});

/** A quarter turn clockwise, as the user sees it. */
export const turn = (edits: PhotoEdits): PhotoEdits => ({
  ...moveMarks(
    edits,
    ({ x, y }) => ({ x: 1 - y, y: x }),
    angle => angle + 90,
  ),
  turns: (edits.turns + (edits.isMirrored ? 3 : 1)) % 4,
  crop: turnCrop(edits.crop),
  ratio: edits.ratio && { ...edits.ratio, width: edits.ratio.height, height: edits.ratio.width },
});

export const mirror = (edits: PhotoEdits): PhotoEdits => ({
  ...moveMarks(
    edits,
    ({ x, y }) => ({ x: 1 - x, y }),
    angle => -angle,
  ),
  isMirrored: !edits.isMirrored,
  crop: mirrorCrop(edits.crop),
});

/** The same edits on the photo as it lies in its file. */
export function turnedBack(edits: PhotoEdits): PhotoEdits {
  let back = edits.isMirrored ? mirror(edits) : edits;
  while (back.turns !== 0) back = turn(back);
  return back;
}

export const resetShape = (edits: PhotoEdits): PhotoEdits => ({
  ...turnedBack(edits),
  crop: wholePhoto,
  ratio: undefined,
});

/** The ratio in fractions of the photo's sides as it is turned now. */
export function cropShape({ ratio, turns }: PhotoEdits, photo: Size): number | undefined {
  const { width, height } = turnedSize(photo, turns);
  return ratio && ratio.width / ratio.height / (width / height);
}

/** Without a ratio the frame stays where it is, free to be dragged. */
export function withRatio(edits: PhotoEdits, ratio: CropRatio | undefined, photo: Size): PhotoEdits {
  const shape = cropShape({ ...edits, ratio }, photo);
  return { ...edits, ratio, crop: shape ? largestCrop(shape) : edits.crop };
}

export function unitOf({ turns, crop }: PhotoShape, photo: Size): number {
  const { width, height } = turnedSize(photo, turns);
  return Math.min(crop.width * width, crop.height * height) / Math.min(width, height);
}

/** Where a point of what is in view, in fractions of that, lies on the photo. */
export const onPhoto = (crop: CropArea, { x, y }: Point): Point => ({
  x: crop.x + x * crop.width,
  y: crop.y + y * crop.height,
});
