/*
 * Draws a white frame, round or with slightly rounded corners, centred on a spot and turned by its
 * angle.
 */
import { StyleSheet, View } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import type { Size } from '@/platform/photoEditing/types';
import type { Spot } from '../spots';

interface OutlineProps {
  spot: Spot;
  size: Size;
  isRound?: boolean;
}

/** Shows around what the fingers work on. */
export function Outline({ spot: { x, y, angle }, size: { width, height }, isRound }: OutlineProps) {
  // The spot is the middle, so half the size is taken off: x 100 and width 40 give left 80. The
  // rotation then turns around that same middle.
  const place = { left: x - width / 2, top: y - height / 2, width, height };
  const borderRadius = isRound ? width / 2 : 4;
  return <View style={[styles.outline, place, { borderRadius, transform: [{ rotate: `${angle}deg` }] }]} />;
}

const styles = StyleSheet.create({
  outline: {
    position: 'absolute',
    borderWidth: 1.5,
    borderColor: color.white,
    // Holds on a white photo.
    boxShadow: '0 0 3px rgba(0, 0, 0, 0.8)',
    pointerEvents: 'none',
  },
});
