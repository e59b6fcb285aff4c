/*
 * The pieces a dialogue is put together from: header, explanation, extra content, icon, banner and
 * two kinds of button. Each one spreads the caller's props over a shared component and settles the
 * look around that spread. Props written before the spread are defaults that a caller may replace,
 * and those written after it are fixed. Both buttons go through throttled wrappers and take their
 * test identifier from their children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View, type ViewProps } from 'react-native';
import { KitButton } from '@/kit/button/KitButton';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage, type KitImageProps } from '@/kit/image/KitImage';
import { throttleWrapper } from '@/kit/press/pressGuards';
import { setTestID } from '@/kit/testIdentifier';
import { KitText, type KitTextProps } from '@/kit/text/KitText';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { screenWidth } from '@/platform/screenSize';

export type DialogueTextProps = Omit<KitTextProps, 'textAlign'> & { align?: KitTextProps['textAlign'] };

/**
 * The header role stands before the spread, so a caller can replace it, while the text style
 * stands after it and cannot be changed.
 */
export function Title({ align = 'center', color = 'black', ...rest }: DialogueTextProps) {
  return (
    <KitText accessibilityRole="header" {...rest} textStyle="headline" color={color} textAlign={align} />
  );
}

/**
 * The caller's style comes last in the list, so it can override the padding that sets this text
 * off from the title.
 */
export function Description({ align = 'center', color = 'black', style, ...rest }: DialogueTextProps) {
  return (
    <KitText
      {...rest}
      textStyle="footnote"
      color={color}
      textAlign={align}
      style={[styles.description, style]}
    />
  );
}

export function Additional({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.additional, style]} />;
}

export function Icon({ name }: { name: GlyphName }) {
  return <LumoraIcon name={name} testID={name} size={32} color="mistBlue03" />;
}

export function ImageBanner({ style, ...rest }: KitImageProps) {
  return <KitImage {...rest} style={[styles.banner, style]} />;
}

export interface DialogueActionProps extends Omit<TouchableOpacityProps, 'style' | 'onPress'> {
  color?: ColorValueOrName;
  onPress?: () => void;
  children?: ReactNode;
}

/**
 * Wrapped once, when the module loads. A wrapper made during a render would be a new component
 * type each time, and React would mount the button afresh.
 */
const ThrottledTouchable = throttleWrapper(TouchableOpacity);
const ThrottledButton = throttleWrapper(KitButton);

export function Action({
  color = 'grey03',
  bold,
  children,
  ...rest
}: DialogueActionProps & { bold?: boolean }) {
  // The disabled state travels to the touchable within the spread and is repeated as a plain
  // boolean for screen readers, so an absent value reads as false.
  return (
    <ThrottledTouchable
      accessibilityRole="button"
      {...rest}
      {...setTestID(`dlg${children}`)}
      aria-disabled={!!rest.disabled}
      style={styles.action}
    >
      <KitText color={color} textAlign="center" style={bold && styles.bold}>
        {children}
      </KitText>
    </ThrottledTouchable>
  );
}

/**
 * Here color is taken out of the props so that it does not reach the button, whose label is drawn
 * by KitButton.Text.
 */
export function ButtonAction({ color, children, disabled, ...rest }: DialogueActionProps) {
  return (
    <ThrottledButton
      {...rest}
      disabled={!!disabled}
      block
      testID={`dlg${children}`}
      style={styles.buttonAction}
    >
      <KitButton.Text>{children}</KitButton.Text>
    </ThrottledButton>
  );
}

const styles = StyleSheet.create({
  description: { paddingHorizontal: 4, paddingTop: 6 },
  additional: { marginTop: 14 },
  banner: { width: '100%', height: 95 },
  action: { flex: 1, minHeight: 55, padding: 6, alignItems: 'center', justifyContent: 'center' },
  bold: { fontFamily: FONT_FAMILY_BODY_BOLD },
  buttonAction: { width: screenWidth / 2 },
});
