import type { ColorName } from '@/kit/theme/colorPalette';

export interface CountColors {
  iconColor: ColorName;
  color: ColorName;
  withShadow?: boolean;
}

/** Figures are white over a photo and grey on an empty card. */
export const countColors = (withBackground: boolean): CountColors =>
  withBackground
    ? { iconColor: 'white', color: 'white', withShadow: true }
    : { iconColor: 'grey04', color: 'grey03' };
