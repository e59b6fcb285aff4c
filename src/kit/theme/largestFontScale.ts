import { PixelRatio } from 'react-native';

const steps: readonly [below: number, largest: number][] = [
  [0.88, 1],
  [0.95, 1.1],
  [1.12, 1.2],
  [1.23, 1.35],
  [1.33, 1.41],
];

/** How far texts follow the size that is set for the whole device; beyond it the screens would not hold them. */
export const capOf = (deviceScale: number) => steps.find(([below]) => deviceScale < below)?.[1] ?? 1.2;

export const largestFontScale = capOf(PixelRatio.getFontScale());
