import type { ColorName } from '@/kit/theme/colorPalette';

export interface CountColors {
  iconColor: ColorName;
  color: ColorName;
}

/** Figures are white over a photo and grey on an empty card. */
export const countColors = (withBackground: boolean): CountColors =>
  withBackground ? { iconColor: 'white', color: 'white' } : { iconColor: 'grey04', color: 'grey03' };
