import type { View } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** A part of the picture as it stands after turning; all four are fractions of its sides. */
export interface CropArea extends Size {
  x: number;
  y: number;
}

/** Applied in this order. */
export interface PhotoShape {
  /** Quarter turns, clockwise. */
  turns: number;
  isMirrored: boolean;
  crop: CropArea;
}

/** An upright JPEG file. */
export interface PhotoFile extends Size {
  uri: string;
  fileSize: number;
}

export interface PhotoEditing {
  /** Pixels of the longer side up to which a drawing can be captured. */
  longestDrawnSide: number;
  /** Pixels that a capture makes of one point of its view. */
  pixelsPerPoint: number;
  /** Whether colour matrices work on linear light here, not on the values that the file holds. */
  hasLinearFilters: boolean;
  /** Writes a new file, scaled down where it would be larger, and leaves the old one as it is. */
  reshape(url: string, shape: PhotoShape, longestSide: number): Promise<PhotoFile>;
  /** Writes a small blurred copy. */
  soften(url: string): Promise<PhotoFile>;
  /** Writes what the view shows: one vector drawing whose pictures have loaded. */
  capture(view: View): Promise<PhotoFile>;
  /** Deletes a file that one of these has written. */
  discard(file: PhotoFile): void;
}
