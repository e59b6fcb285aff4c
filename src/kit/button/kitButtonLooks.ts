/*
 * Derives the styles of a button and its children from a few look props. A type and a scheme name
 * select a background, border and text colour from one table, while the type also selects the
 * shape. `getButtonStyle` uses the first two colours and `getTextStyle` the third, so both must be
 * given the same type and scheme name to match. Nothing is stored between calls.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import {
  type ColorName,
  type ColorValueOrName,
  color as palette,
  resolveColor,
  transparentize,
} from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';

export type KitButtonType = 'primary' | 'secondary' | 'inline' | 'circle' | 'square';
export type KitButtonSize = 'default' | 'small' | 'medium' | 'large';
export type KitButtonShadow = false | 'color' | 'short' | 'long';

export interface KitButtonLook {
  type?: KitButtonType;
  /** Name of a scheme of the type, in any case: "solidBlue", "SOLIDBLUE". */
  color?: string;
  /**
   * Background while disabled; it also tints the shadow then. Left out or empty, it becomes
   * `grey03`.
   */
  colorDisabled?: string;
  /**
   * Does not follow `colorDisabled`: when this is left out the border is `grey03`, even if the
   * background was changed.
   */
  borderColorDisabled?: string;
  block?: boolean;
  shadow?: KitButtonShadow;
  size?: KitButtonSize;
  disabled?: boolean;
}

/** What a button tells each of its texts and icons. */
export interface KitButtonChild {
  type?: KitButtonType;
  btnColor?: string;
  /**
   * The child's own colour, which goes before the text colour of the scheme.
   */
  color?: ColorValueOrName;
  /**
   * Position among the button's children, from 0; it decides about the margin.
   */
  index?: number;
  disabled?: boolean;
}

/**
 * The text colour may be missing, as in the secondary `transparent` scheme; the text then gets no
 * colour from here.
 */
type Scheme = readonly [background: ColorName, border: ColorName, text?: ColorName];

const round: Record<string, Scheme> = {
  white: ['white', 'white', 'mistBlue05'],
  blue: ['blue', 'blue', 'white'],
  grey: ['grey02', 'grey02', 'white'],
  transparent: ['transparent', 'white', 'white'],
};

/**
 * Keys must be in lower case, because `schemeOf` lowers the name before the lookup.
 */
const schemes: Record<KitButtonType, Record<string, Scheme>> = {
  primary: {
    blue: ['blue', 'blue', 'white'],
    grey: ['grey02', 'grey02', 'white'],
    red: ['red', 'red', 'white'],
    green: ['green', 'green', 'white'],
    white: ['white', 'white', 'black'],
  },
  secondary: {
    blue: ['white', 'blue', 'blue'],
    red: ['white', 'red', 'red'],
    green: ['white', 'green', 'green'],
    white: ['transparent', 'white', 'white'],
    grey: ['transparent', 'grey02', 'grey02'],
    transparent: ['transparent', 'blue'],
  },
  inline: {
    blue: ['mistBlue02', 'mistBlue02', 'blue'],
    red: ['mistBlue02', 'mistBlue02', 'red'],
    green: ['mistBlue02', 'mistBlue02', 'green'],
    solidblue: ['blue', 'blue', 'white'],
  },
  circle: round,
  square: round,
};

/**
 * "solidBlue" finds `solidblue` for an inline button. A name that the type does not have gives
 * undefined, and the callers then set no scheme colours.
 */
const schemeOf = (type: KitButtonType, name: string) => schemes[type][name.toLowerCase()];

const shapes = StyleSheet.create({
  base: {
    height: 44,
    borderRadius: 22,
    paddingHorizontal: 22,
    borderWidth: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  inline: { height: 28, borderRadius: 14, paddingHorizontal: 14 },
  circle: { width: 56, height: 56, borderRadius: 28, paddingHorizontal: 0 },
  square: { width: 56, height: 56, borderRadius: 10, paddingHorizontal: 0 },
  circleSmall: { width: 48, height: 48, borderRadius: 24 },
  circleLarge: { width: 64, height: 64, borderRadius: 32 },
  block: { alignSelf: 'stretch' },
});

const shapeOf: Partial<Record<KitButtonType, ViewStyle>> = {
  inline: shapes.inline,
  circle: shapes.circle,
  square: shapes.square,
};

/**
 * Default and medium have no entry and keep the 56 by 56 of `shapes.circle`.
 */
const circleSizes: Partial<Record<KitButtonSize, ViewStyle>> = {
  small: shapes.circleSmall,
  large: shapes.circleLarge,
};

function shadowStyle(shadow: KitButtonShadow, scheme: string, disabledColor?: string): ViewStyle | undefined {
  if (!shadow) return undefined;
  // Schemes other than red and green, "solidBlue" and "grey" among them, cast a blue shadow.
  const own = (['red', 'green'] as const).find(name => name === scheme.toLowerCase()) ?? 'blue';
  // The cast is needed because the compiler would otherwise see arrays of mixed strings and
  // numbers, not triples.
  const [drop, tint, transparency] = {
    color: ['0 6px 10px', resolveColor(own), 60],
    short: ['0 1px 2px', palette.black, 80],
    long: ['0 4px 6px', palette.mistBlue04, 70],
  }[shadow] as [string, string, number];
  return { boxShadow: `${drop} ${transparentize(disabledColor ?? tint, transparency)}` };
}

export function getButtonStyle(look: KitButtonLook) {
  const { type = 'primary', color = 'blue', size = 'default', shadow = false, disabled = false } = look;
  const scheme = schemeOf(type, color);
  const disabledColor = look.colorDisabled || palette.grey03;
  // The disabled colours replace the scheme altogether, so they apply even when the scheme name is
  // unknown.
  const colors = disabled
    ? { backgroundColor: disabledColor, borderColor: look.borderColorDisabled || palette.grey03 }
    : scheme && { backgroundColor: palette[scheme[0]], borderColor: palette[scheme[1]] };
  // Later entries win, so the order counts: a large enabled circle starts at height 44, becomes 56
  // by its shape and 64 by its size.
  return [
    shapes.base,
    shapeOf[type],
    look.block && shapes.block,
    colors,
    type === 'circle' && !disabled && circleSizes[size],
    shadowStyle(shadow, color, disabled ? disabledColor : undefined),
  ];
}

/**
 * The distance lies before each child but the first: two children in a primary button stand 8
 * apart, in an inline one 5.
 */
export function getChildMargin({ type, index = 0 }: KitButtonChild) {
  return index > 0 ? { marginLeft: type === 'inline' ? 5 : 8 } : undefined;
}

export function getTextStyle(child: KitButtonChild): StyleProp<TextStyle> {
  const { type = 'primary', btnColor = 'blue', color, disabled } = child;
  // White while disabled, even over the child's own colour; otherwise that colour, then the
  // scheme's.
  const textColor = disabled ? 'white' : (color ?? schemeOf(type, btnColor)?.[2]);
  return [
    { textAlign: 'center', ...(type === 'inline' && { fontFamily: FONT_FAMILY_BODY_BOLD }) },
    getChildMargin(child),
    textColor && { color: resolveColor(textColor) },
  ];
}
