/*
 * Draws a small, slightly faded close button over the top right corner of its card. An undefined
 * colour, which cardColor gives for an unreadable value, falls back to grey800 through the default
 * of the parameter.
 */
import { StyleSheet } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { color as palette } from '@/kit/theme/colorPalette';

interface BannerCloseButtonProps {
  onPress: () => void;
  color?: string | undefined;
}

export function BannerCloseButton({ onPress, color = palette.grey800 }: BannerCloseButtonProps) {
  return <CloseButton iconName="close" iconSize={13} color={color} onPress={onPress} style={styles.corner} />;
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 6,
    right: 7,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.7,
  },
});
