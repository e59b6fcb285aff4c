import type { CropRatio } from '@/core/upload/editorConfiguration';
import { turnedSize } from '@/platform/photoEditing/cropPixels';
import type { CropArea, PhotoShape, Size } from '@/platform/photoEditing/types';
import { changesColors, type PhotoColors, unadjusted } from './colorMatrix';
import { largestCrop, mirrorCrop, turnCrop, wholePhoto } from './photoCrop';

export const inkNames = ['white', 'black', 'red', 'orange', 'yellow', 'green', 'blue', 'purple'] as const;
type Ink = (typeof inkNames)[number];

export const inks: Record<Ink, string> = {
  white: '#FFFFFF',
  black: '#000000',
  red: '#ED4740',
  orange: '#FF9020',
  yellow: '#FFDD33',
  green: '#2DBE60',
  blue: '#2080F0',
  purple: '#A050E0',
};

/** Fractions of the sides of the turned photo. */
export interface Point {
  x: number;
  y: number;
}

export interface Pen {
  ink: Ink;
  /** Hundredths of `unit`. */
  size: number;
}

interface Mark extends Pen {
  /** The shorter side of what was in view when the mark was made, as a fraction of the photo's shorter side. */
  unit: number;
}

export interface Stroke extends Mark {
  points: Point[];
}

export interface Label extends Mark {
  text: string;
  /** Its middle. */
  at: Point;
}

export interface PhotoEdits extends PhotoShape, PhotoColors {
  ratio: CropRatio | undefined;
  strokes: Stroke[];
  labels: Label[];
}

export const unedited: PhotoEdits = {
  turns: 0,
  isMirrored: false,
  crop: wholePhoto,
  ratio: undefined,
  filter: undefined,
  adjusted: unadjusted,
  strokes: [],
  labels: [],
};

export const isReshaped = ({ turns, isMirrored, crop }: PhotoShape) =>
  turns !== 0 || isMirrored || crop.width < 1 || crop.height < 1;

export const isPainted = (edits: PhotoEdits) =>
  changesColors(edits) || edits.strokes.length > 0 || edits.labels.some(({ text }) => text.trim() !== '');

/** Marks stay on their spot of the photo; texts stay readable. */
const moveMarks = (edits: PhotoEdits, move: (point: Point) => Point): PhotoEdits => ({
  ...edits,
  strokes: edits.strokes.map(stroke => ({ ...stroke, points: stroke.points.map(move) })),
  labels: edits.labels.map(label => ({ ...label, at: move(label.at) })),
});

/** A quarter turn clockwise, as the user sees it. */
export const turn = (edits: PhotoEdits): PhotoEdits => ({
  ...moveMarks(edits, ({ x, y }) => ({ x: 1 - y, y: x })),
  turns: (edits.turns + (edits.isMirrored ? 3 : 1)) % 4,
  crop: turnCrop(edits.crop),
  ratio: edits.ratio && { ...edits.ratio, width: edits.ratio.height, height: edits.ratio.width },
});

export const mirror = (edits: PhotoEdits): PhotoEdits => ({
  ...moveMarks(edits, ({ x, y }) => ({ x: 1 - x, y })),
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
