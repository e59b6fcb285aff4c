/*
 * Dresses `CloseButton` as a small translucent disc with a black cross, leaving the press and the
 * placing to the caller.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { CloseButton } from './CloseButton';

interface RoundCloseButtonProps {
  onPress?: () => void;
  /**
   * Comes after the disc's own style, so it can also change the size; the radius of 16 is half of
   * 32 and must change along with it.
   */
  style?: StyleProp<ViewStyle>;
}

/** Closes a card from its corner, whatever picture lies below. */
export const RoundCloseButton = memo(function RoundCloseButton({ onPress, style }: RoundCloseButtonProps) {
  return (
    <CloseButton
      iconName="close"
      iconSize={16}
      color={color.black}
      onPress={onPress}
      style={[styles.disc, style]}
    />
  );
});

const styles = StyleSheet.create({
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: transparentize(color.grey01, 45),
    borderWidth: 0.5,
    borderColor: transparentize(color.grey02, 45),
  },
});
