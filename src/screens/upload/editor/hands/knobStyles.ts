import { StyleSheet } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

/** A round handle, placed by its middle. */
export const knobStyles = StyleSheet.create({
  // Larger than it looks, for a thumb.
  area: {
    position: 'absolute',
    width: 44,
    height: 44,
    margin: -22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 2,
    borderColor: color.white,
    backgroundColor: color.blue,
  },
});
