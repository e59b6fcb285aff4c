/*
 * Puts a single glyph into a guarded button that fades when pressed, with a translated label for
 * screen readers, since there is no text to read out.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { NIcon } from '@/kit/icons/NIcon';
import { color as palette } from '@/kit/theme/colorPalette';
import { DimmingPressable } from './DimmingPressable';
import { GuardedButton } from './GuardedButton';

interface CloseButtonProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** A colour value, not a palette name. */
  color?: string;
  iconSize?: number;
  iconName?: GlyphName;
}

/**
 * Asks for 15 more on each side, so a glyph of 20 can be hit within 50 by 50.
 */
const hitSlop = { top: 15, bottom: 15, left: 15, right: 15 };

/**
 * The memo helps only while the parent passes the same onPress and style objects.
 */
export const CloseButton = memo(function CloseButton(props: CloseButtonProps) {
  const t = useTranslate();
  const { onPress, style, color = palette.grey900, iconSize = 20, iconName = 'close-thick' } = props;
  return (
    <GuardedButton
      buttonComponent={DimmingPressable}
      accessibilityLabel={t('common.close')}
      hitSlop={hitSlop}
      throttleTime={800}
      onPress={onPress}
      style={style}
    >
      <NIcon name={iconName} size={iconSize} color={color} />
    </GuardedButton>
  );
});
