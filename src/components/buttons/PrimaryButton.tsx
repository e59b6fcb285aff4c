/*
 * Draws a filled, throttled button that shows a translated label with an optional icon, or a
 * spinner while `loading` is set. Its own props are split off and the remainder goes to
 * `GuardedButton`, which handles the press. That remainder is spread after the throttle time,
 * opacity and spoken label, so a caller can replace those, but before the styles, which are
 * combined here.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { NText, type NTextProps } from '@/components/text/NText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color as palette, transparentize } from '@/kit/theme/colorPalette';
import { buttonStyles } from './buttonLooks';
import { GuardedButton, type GuardedButtonProps } from './GuardedButton';

export interface PrimaryButtonProps extends Omit<GuardedButtonProps, 'children'> {
  tl: TextKey;
  tp?: TextOptions;
  typeScale?: NTextProps['typeScale'];
  /**
   * Spread over the label's own props, so it can replace `tl`, `typeScale` or the one-line limit;
   * a `style` in it gives way to `ttStyle`, even when that is absent.
   */
  textProps?: NTextProps;
  ttStyle?: StyleProp<TextStyle>;
  iconName?: GlyphName | undefined;
  /**
   * Sizes the arrow as well as the leading icon.
   */
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  /** A colour value, not a palette name. */
  color?: string | undefined;
  hasArrowRight?: boolean;
  loading?: boolean;
}

/**
 * The filled pill of the older screens.
 * @deprecated New screens take `ButtonCTA`.
 */
export const PrimaryButton = memo(function PrimaryButton(props: PrimaryButtonProps) {
  const t = useTranslate();
  const {
    tl,
    tp,
    typeScale = 'bodyLarge',
    textProps,
    ttStyle,
    iconName,
    iconSize = 14,
    iconStyle = styles.icon,
    color,
    style,
    styleDisabled = styles.disabled,
    hasArrowRight = false,
    loading = false,
    ...rest
  } = props;
  // Later styles win: `color` replaces the teal fill, and the caller's `style` can replace both.
  return (
    <GuardedButton
      throttleTime={800}
      activeOpacity={0.9}
      aria-busy={loading}
      // The spinner takes the place of the text that names the button.
      accessibilityLabel={loading ? t(tl, tp) : undefined}
      {...rest}
      style={[buttonStyles.row, styles.button, color ? { backgroundColor: color } : null, style]}
      styleDisabled={styleDisabled}
    >
      {loading ? (
        <Spinner size="small" color={palette.white} style={styles.spinner} />
      ) : (
        <>
          {iconName && <LumoraIcon name={iconName} color="white" size={iconSize} style={iconStyle} />}
          <NText
            typeScale={typeScale}
            color="white"
            numberOfLines={1}
            adjustsFontSizeToFit
            tl={tl}
            tp={tp}
            {...textProps}
            style={ttStyle}
          />
        </>
      )}
      {hasArrowRight && (
        <LumoraIcon name="arrow-right-thick" color="teal700" size={iconSize} style={styles.arrow} />
      )}
    </GuardedButton>
  );
});

/**
 * The spinner lies outside the layout and adds no width: without an arrow, the padding alone gives
 * 2 × 38 = 76.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    backgroundColor: palette.teal700,
    paddingHorizontal: 38,
    paddingVertical: 10,
    borderRadius: 100,
    boxShadow: `0 4px 6px ${transparentize(palette.mistBlue04, 70)}`,
  },
  disabled: { backgroundColor: palette.disabled, boxShadow: 'none' },
  icon: { marginRight: 5 },
  spinner: { position: 'absolute' },
  arrow: { marginLeft: 4, top: 3.5 },
});
