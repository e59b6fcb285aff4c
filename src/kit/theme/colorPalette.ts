import { basicColor } from './basicColor';
import { type ColorValue, darken, lighten, transparentize } from './colorArithmetic';

/** The product's palette: what screens and controls take their colours from. */
export const color = {
  ...basicColor,
  red: '#ED4740',
  green: '#00C095',
  orange: '#FFAC25',
  greenLabel: '#4CD964',
  menuBlue: '#08829D',
  menuBlueHighlight: '#0987A3',
  disabled: basicColor.grey400,
  textBlack: basicColor.black,
  textBlack2: '#3C4043',
  textBlue: basicColor.blue,
  textGrey: basicColor.grey04,
  textMistBlue: basicColor.mistBlue04,
  textMistBlue05: basicColor.mistBlue05,
  textWhite: basicColor.white,
  borderGrey: transparentize(basicColor.black, 90),
  borderMistBlue: basicColor.mistBlue03,
  grayDarker: lighten(basicColor.black, 15),
  grayDark: lighten(basicColor.black, 25),
  gray: lighten(basicColor.black, 45),
  grayLight: lighten(basicColor.black, 65),
  grayLighter: lighten(basicColor.black, 75),
  grayLightest: lighten(basicColor.black, 90),
  grayExtremeLight: lighten(basicColor.black, 95),
  lighten,
  darken,
} as const;

export type ColorName = Exclude<keyof typeof color, 'lighten' | 'darken'>;

/** A palette name or a colour value; a misspelt name is neither. */
export type ColorValueOrName = ColorName | ColorValue;

const entries: ReadonlyMap<string, string> = new Map(
  Object.entries(color).flatMap(([name, value]) => (typeof value === 'string' ? [[name, value]] : [])),
);

/** The palette's value for a name; undefined when the palette has no such name. */
export function paletteEntry(name: string): string | undefined {
  return entries.get(name);
}

export function resolveColor(nameOrValue: ColorValueOrName): string {
  return entries.get(nameOrValue) ?? nameOrValue;
}

export { basicColor, darken, lighten, transparentize };
