/*
 * Draws the chip and imposes one look on its children. Unlike a Line, it overrides the colour,
 * text style and size that a child brings along, so text and icon match.
 */
import { Children, cloneElement, isValidElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import { type ColorValueOrName, paletteEntry } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';

export interface LabelProps extends ViewProps {
  labelColor?: ColorValueOrName;
  textColor?: ColorValueOrName;
  size?: 'default' | 'small';
}

interface LabelChildProps {
  color?: ColorValueOrName;
  textStyle?: TextStyleName;
  size?: number;
  style?: StyleProp<TextStyle>;
}

/**
 * The keys must match the entries of the same name in `styles` below: one `size` picks the look of
 * the children here and the height and padding of the chip there.
 */
const sizes = {
  default: { textStyle: 'footnote', iconSize: 20, gap: 4 },
  small: { textStyle: 'caption2', iconSize: 12, gap: 2 },
} as const;

/** A small coloured chip around texts and icons. */
export function Label(props: LabelProps) {
  const { labelColor = 'blue', textColor = 'white', size = 'default', style, children, ...rest } = props;
  // The gap is a left margin on every element after the first position, placed after the child's
  // own style so that it wins. Bare strings are passed through without a look.
  const { textStyle, iconSize, gap } = sizes[size];
  return (
    <View
      {...rest}
      style={[styles.label, styles[size], { backgroundColor: paletteEntry(labelColor) }, style]}
    >
      {Children.map(children, (child, index) =>
        isValidElement<LabelChildProps>(child)
          ? cloneElement(child, {
              color: textColor,
              textStyle,
              size: iconSize,
              style: [child.props.style, index > 0 && { marginLeft: gap }],
            })
          : child,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', borderRadius: 4 },
  default: { height: 28, paddingHorizontal: 8 },
  small: { height: 16, paddingHorizontal: 6 },
});
