import type { RefObject } from 'react';
import type { View } from 'react-native';

/** What keys and the wheel of a browser do. */
export interface BrowserInput {
  view: RefObject<View | null>;
  /** False while something else lies over the pager. */
  isActive: boolean;
  turnBy: (pages: number) => void;
  /** Zooms around a point of the page and keeps the picture within its limits. */
  zoomAt: (factor: number, x: number, y: number) => void;
  /** False when there is nothing to move because the picture is not zoomed. */
  moveBy: (x: number, y: number) => boolean;
}
