import { StyleSheet } from 'react-native';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { screenWidth } from '@/platform/screenSize';

/** Of the buttons under the frame. */
export const pillStyles = StyleSheet.create({
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 28,
    paddingVertical: 10,
    borderRadius: 100,
    borderWidth: 1,
    borderColor: color.borderGrey,
    backgroundColor: color.white,
    boxShadow: `0 4px 6px ${transparentize(color.mistBlue04, 70)}`,
  },
  wide: { minWidth: screenWidth * 0.5, maxWidth: screenWidth * 0.9 },
  label: { flexShrink: 1 },
});
