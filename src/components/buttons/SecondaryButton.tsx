/*
 * Draws an outlined, throttled button in which a single colour paints the border, the icon and the
 * label. Props it doesn't use itself go on to `GuardedButton`, where they can replace the default
 * throttle time and opacity.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { LegacyTText, type LegacyTTextProps } from '@/components/text/LegacyTText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { ColorValue } from '@/kit/theme/colorArithmetic';
import { color as palette } from '@/kit/theme/colorPalette';
import { buttonStyles } from './buttonLooks';
import { GuardedButton, type GuardedButtonProps } from './GuardedButton';

export interface SecondaryButtonProps extends Omit<GuardedButtonProps, 'children'> {
  tl: TextKey;
  tp?: TextOptions;
  textStyle?: LegacyTTextProps['textStyle'];
  ttStyle?: StyleProp<TextStyle>;
  /**
   * Has no `style`, because the label's style is put together below; use `ttStyle` for that.
   */
  textProps?: Omit<LegacyTTextProps, 'style'>;
  iconName?: GlyphName | undefined;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  /** A colour value, not a palette name. */
  color?: ColorValue;
}

/** The outlined pill of the older screens. */
export const SecondaryButton = memo(function SecondaryButton(props: SecondaryButtonProps) {
  const {
    tl,
    tp,
    textStyle = 'title3',
    ttStyle,
    textProps,
    iconName,
    iconSize = 14,
    iconStyle = styles.icon,
    color = palette.blue,
    style,
    ...rest
  } = props;
  // In the label's style `color` stands last, so `ttStyle` can change the font but not break the
  // match with the border. The border itself can still be changed through `style`, which follows
  // it.
  return (
    <GuardedButton
      throttleTime={800}
      activeOpacity={0.9}
      {...rest}
      style={[buttonStyles.row, styles.button, { borderColor: color }, style]}
    >
      {iconName && <LumoraIcon name={iconName} color={color} size={iconSize} style={iconStyle} />}
      <LegacyTText
        tl={tl}
        tp={tp}
        textAlign="center"
        textStyle={textStyle}
        adjustsFontSizeToFit
        numberOfLines={1}
        {...textProps}
        style={[styles.label, ttStyle, { color }]}
      />
    </GuardedButton>
  );
});

/**
 * Padding and border add up to the padding of the filled pill: 37 + 1 = 38 across and 9 + 1 = 10
 * down.
 */
const styles = StyleSheet.create({
  button: { minHeight: 48, borderWidth: 1, paddingHorizontal: 37, paddingVertical: 9, borderRadius: 100 },
  icon: { marginRight: 5 },
  label: { fontSize: 20, lineHeight: undefined },
});
