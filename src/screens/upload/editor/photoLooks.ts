/**
 * Builds the CSS filter string for a photo from one named filter and three adjustments. lookOf
 * puts the filter first and then the changed adjustments in their listed order, since CSS applies
 * filter functions from left to right.
 */
export const photoFilters = {
  none: '',
  vivid: 'saturate(1.4) contrast(1.1)',
  warm: 'sepia(0.3) saturate(1.3)',
  cool: 'hue-rotate(12deg) saturate(0.85) brightness(1.04)',
  soft: 'contrast(0.85) brightness(1.08) saturate(0.9)',
  blackWhite: 'grayscale(1) contrast(1.1)',
  sepia: 'sepia(0.85)',
} as const;

export type PhotoFilter = keyof typeof photoFilters;

export const adjustments = ['brightness', 'contrast', 'saturation'] as const;
export type Adjustment = (typeof adjustments)[number];

/** From -1 to 1; 0 leaves the photo as it is. */
export type Adjusted = Record<Adjustment, number>;

export const unadjusted: Adjusted = { brightness: 0, contrast: 0, saturation: 0 };

/**
 * How far a full adjustment moves the factor from 1: contrast runs from 0.5 to 1.5, saturation
 * from 0 to 2.
 */
const strength: Adjusted = { brightness: 0.5, contrast: 0.5, saturation: 1 };
const functions = { brightness: 'brightness', contrast: 'contrast', saturation: 'saturate' } as const;

/** A CSS filter; empty when nothing changes. */
export function lookOf(filter: PhotoFilter, adjusted: Adjusted): string {
  // Brightness 0.5 becomes 1 + 0.5 * 0.5, so "brightness(1.25)".
  const parts = adjustments
    .filter(name => adjusted[name] !== 0)
    .map(name => `${functions[name]}(${(1 + adjusted[name] * strength[name]).toFixed(2)})`);
  return [photoFilters[filter], ...parts].filter(Boolean).join(' ');
}
