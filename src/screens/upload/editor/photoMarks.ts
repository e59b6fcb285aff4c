import type { StickerName } from '@/assets/pictures/stickerPictures';
import type { DesignName } from './items/textDesigns';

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

interface Sized {
  /** Hundredths of `unit`. */
  size: number;
  /** The shorter side of what was in view when the mark was made, as a fraction of the photo's shorter side. */
  unit: number;
}

export interface Pen {
  ink: Ink;
  size: number;
}

export interface Stroke extends Sized {
  ink: Ink;
  points: Point[];
}

/** What fingers move, scale and turn. */
export interface Placed extends Sized {
  /** Its middle. */
  at: Point;
  /** Degrees clockwise. */
  angle: number;
}

export interface Label extends Placed {
  text: string;
  ink: Ink;
  design?: DesignName | undefined;
  /** The size that a long line was given in place of the chosen one. */
  fitted?: { size: number; chosen: number };
}

export interface Sticker extends Placed {
  sticker: StickerName;
}

export type Item = Label | Sticker;

/** An emptied text keeps its place for the next letter; nobody sees it. */
export const isBlank = (item: Item) => !('sticker' in item) && item.text.trim() === '';

/** Outside a circle, or a band across the photo, the photo is blurred. The size is the radius or half the width. */
export interface Focus extends Placed {
  shape: 'circle' | 'band';
}
