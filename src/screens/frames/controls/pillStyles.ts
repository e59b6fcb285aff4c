import { StyleSheet } from 'react-native';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { screenHeight, screenWidth } from '@/platform/screenSize';

/** On a short screen the last button stands between the floating ones, and keeps clear of them. */
export const isBetweenFloating = screenHeight < 700;
const FLOATING_ROOM = 80;

/** Of the buttons under the frame. */
export const pillStyles = StyleSheet.create({
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: isBetweenFloating ? 16 : 28,
    paddingVertical: 10,
    borderRadius: 100,
    borderWidth: 1,
    borderColor: color.borderGrey,
    backgroundColor: color.white,
    boxShadow: `0 4px 6px ${transparentize(color.mistBlue04, 70)}`,
  },
  wide: {
    minWidth: screenWidth * 0.5,
    maxWidth: isBetweenFloating ? screenWidth - 2 * FLOATING_ROOM : screenWidth * 0.9,
  },
  label: { flexShrink: 1 },
});
