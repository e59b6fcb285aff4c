/*
 * Turns a type, a size and a few state flags into a styled button with a label, an icon and a
 * spinner. The type gives shape and colours, the size gives padding, type scale and icon size.
 * Presses go straight to GuardedButton, which does the throttling and the checks for the disabled
 * state and the connection.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { NText } from '@/components/text/NText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { Spinner } from '@/kit/display/Spinner';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { type ColorValueOrName, resolveColor } from '@/kit/theme/colorPalette';
import { type ButtonSize, type ButtonType, buttonLooks, buttonSizes, buttonStyles } from './buttonLooks';
import { GuardedButton, type GuardedButtonProps } from './GuardedButton';

export interface ButtonCTAProps
  extends Pick<
    GuardedButtonProps,
    | 'onPress'
    | 'onPressDisabled'
    | 'disabled'
    | 'checkConnection'
    | 'testID'
    | 'accessibilityRole'
    | 'aria-selected'
  > {
  type?: ButtonType;
  size?: ButtonSize;
  tl?: TextKey | undefined;
  tp?: TextOptions | undefined;
  text?: string | undefined;
  textColor?: ColorValueOrName | undefined;
  destructive?: boolean | undefined;
  loading?: boolean | undefined;
  throttleTime?: number;
  iconName?: GlyphName | undefined;
  iconPosition?: 'leading' | 'trailing';
  /**
   * Resizes the glyph alone; the gap to the label still follows the button's size.
   */
  iconSize?: number | undefined;
  iconStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The call-to-action button; while loading it still takes presses. */
export const ButtonCTA = memo(function ButtonCTA(props: ButtonCTAProps) {
  const { type = 'outlined-rounded', size = 'large', throttleTime = 800, iconPosition = 'leading' } = props;
  const { tl, tp, text, destructive, disabled, loading, iconName, children } = props;
  const look = buttonLooks[type];
  const { space, typeScale, icon: sizeIcon } = buttonSizes[size];
  // Disabled wins over destructive, and a textColor from the caller wins over both, even while
  // disabled. Icon, label and spinner share the result.
  const stateColor = disabled ? look.labelDisabled : destructive ? look.labelDestructive : look.label;
  const labelColor = props.textColor ?? stateColor;
  const hasLabel = Boolean(tl || text);
  // This type stands at the screen's bottom edge, beyond which a second line would lie.
  const isPinned = type === 'extended-fab';
  // Label and icon are faded, not removed, so the button keeps its width while the spinner lies
  // over them.
  const faded = loading && styles.faded;

  const icon = iconName && (
    <LumoraIcon
      name={iconName}
      size={props.iconSize ?? sizeIcon}
      color={labelColor}
      style={[props.iconStyle, faded]}
    />
  );
  // The gap is a quarter of the size's icon, so 6 for an icon of 24. Without a label there is
  // none, which keeps a lone icon centred.
  const spacer = icon && hasLabel ? <View style={{ width: sizeIcon / 4 }} /> : null;

  // Loading reaches the guard only as aria-busy, so during a request nothing but the throttle
  // holds back a second press. In the style list later entries win: disabled over destructive, and
  // the caller's style over both. Children come first and so are drawn beneath the icon and label,
  // where a background belongs.
  return (
    <GuardedButton
      activeOpacity={disabled ? 1 : 0.95}
      disabled={disabled}
      onPress={props.onPress}
      onPressDisabled={props.onPressDisabled}
      checkConnection={props.checkConnection}
      throttleTime={throttleTime}
      testID={props.testID}
      aria-busy={loading}
      accessibilityRole={props.accessibilityRole ?? 'button'}
      aria-selected={props['aria-selected']}
      style={[
        buttonStyles.row,
        styles.clipped,
        space,
        look.shape,
        destructive && look.destructive,
        disabled && look.disabled,
        props.style,
      ]}
    >
      {children}
      {iconPosition === 'leading' && icon}
      {iconPosition === 'leading' && spacer}
      {hasLabel && (
        <NText
          typeScale={typeScale}
          color={labelColor}
          tl={tl}
          tp={tp}
          numberOfLines={props.numberOfLines ?? (isPinned ? 1 : undefined)}
          adjustsFontSizeToFit={props.adjustsFontSizeToFit ?? isPinned}
          align="center"
          style={faded}
        >
          {text}
        </NText>
      )}
      {iconPosition === 'trailing' && spacer}
      {iconPosition === 'trailing' && icon}
      {loading && (
        <View style={styles.spinner}>
          <Spinner size="small" color={resolveColor(labelColor)} />
        </View>
      )}
    </GuardedButton>
  );
});

/**
 * The clipping keeps children that fill the button inside its rounded corners. The spinner is laid
 * over the whole button and so does not shift the label.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  faded: { opacity: 0.2 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
