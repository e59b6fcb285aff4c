/*
 * Holds the tables that describe how buttons look, one by type and one by size, along with the row
 * layout the older pills share. Each look joins a base shape with label colours and, where the box
 * changes too, styles for the destructive and disabled states. The names of types and sizes are
 * derived from the tables, so a new entry extends the unions by itself.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import type { TypeScale } from '@/components/text/typeScales';
import { type ColorName, color } from '@/kit/theme/colorPalette';
import { screenWidth } from '@/platform/screenSize';

/**
 * `destructive` and `disabled` hold just what differs from `shape`; where one is missing, as in
 * `text`, the label colour alone marks the state.
 */
interface ButtonLook {
  shape: ViewStyle;
  label: ColorName;
  labelDestructive: ColorName;
  labelDisabled: ColorName;
  destructive?: ViewStyle;
  disabled?: ViewStyle;
}

const shadow: ViewStyle = { boxShadow: '0 3px 6px rgba(0, 0, 0, 0.1)' };
const lightShadow: ViewStyle = { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.1)' };

/**
 * The border has the colour of the fill, so it is invisible but takes the same 1 point as the
 * border of an outlined button.
 */
const filled = (fill: string): ViewStyle => ({ backgroundColor: fill, borderWidth: 1, borderColor: fill });
const outlined = (line: string): ViewStyle => ({
  backgroundColor: color.white,
  borderWidth: 1,
  borderColor: line,
});

const pill: ViewStyle = { borderRadius: 1000 };
const rectangle: ViewStyle = { borderRadius: 12 };

/**
 * Palette names, not colour values; `as const` keeps them literal so that they fit `ColorName`.
 */
const onFill = { label: 'white', labelDestructive: 'white', labelDisabled: 'white' } as const;
const onLight = { label: 'teal700', labelDestructive: 'red', labelDisabled: 'grey500' } as const;
const filledStates = { destructive: filled(color.red), disabled: filled(color.grey400) };
const floating: ButtonLook = {
  ...onFill,
  shape: { ...pill, ...filled(color.teal700), ...shadow },
  destructive: filled(color.red),
  disabled: { ...filled(color.grey400), ...lightShadow },
};

/**
 * `satisfies` checks every entry yet keeps the exact keys, which `ButtonType` needs; an annotation
 * with `Record<string, ButtonLook>` would widen them to `string`.
 */
const looks = {
  elevated: {
    ...onLight,
    shape: { ...pill, backgroundColor: color.white, ...shadow },
    disabled: lightShadow,
  },
  'filled-rounded': { ...onFill, ...filledStates, shape: { ...pill, ...filled(color.teal700) } },
  'filled-rectangular': { ...onFill, ...filledStates, shape: { ...rectangle, ...filled(color.teal700) } },
  tonal: {
    ...onLight,
    shape: { ...pill, backgroundColor: color.teal100 },
    disabled: { backgroundColor: color.grey100 },
  },
  'outlined-rounded': {
    ...onLight,
    shape: { ...pill, ...outlined(color.teal700) },
    destructive: { borderColor: color.red },
    disabled: { borderColor: color.grey400 },
  },
  'outlined-rectangular': {
    ...onLight,
    shape: { ...rectangle, ...outlined(color.grey200) },
    destructive: { borderColor: color.red },
    disabled: { borderColor: color.grey200 },
  },
  text: {
    ...onLight,
    // Nothing stands around the label, so its enlarged letters may reach out of the line.
    shape: { borderRadius: 0, paddingHorizontal: 0, paddingVertical: 0, minWidth: 0, overflow: 'visible' },
  },
  fab: floating,
  'extended-fab': { ...floating, shape: { ...floating.shape, width: '100%' } },
} satisfies Record<string, ButtonLook>;

export type ButtonType = keyof typeof looks;

export const buttonLooks: Record<ButtonType, ButtonLook> = looks;

/**
 * The minimum width is worked out once, when the module loads: on a screen 400 wide, `medium` gets
 * 0.3 × 400 = 120.
 */
const size = (
  paddingVertical: number,
  paddingHorizontal: number,
  widthShare: number,
  typeScale: TypeScale,
  icon: number,
) => ({ space: { paddingVertical, paddingHorizontal, minWidth: widthShare * screenWidth }, typeScale, icon });

export const buttonSizes = {
  xsmall: size(6, 16, 0.1, 'bodyxs', 9),
  small: size(7, 20, 0.2, 'bodySmall', 12),
  medium: size(8, 24, 0.3, 'body', 15),
  large: size(9, 24, 0.4, 'bodyLarge', 15),
  xlarge: size(13, 28, 0.5, 'bodyxl', 18),
  '2xlarge': size(19, 44, 0.6, 'body2xl', 21),
};

export type ButtonSize = keyof typeof buttonSizes;

export const buttonStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
