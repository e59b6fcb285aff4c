import { StyleSheet } from 'react-native';
import { screenHeight, screenWidth } from '@/platform/screenSize';

/** Of a view that lies over a tab with nothing to show: a picture, a few words and one button. */
export const ContentEmptyStyles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: screenHeight * 0.14,
    minHeight: screenHeight * 0.55,
    zIndex: 1,
    // What lies beneath can still be pulled to refresh.
    pointerEvents: 'box-none',
  },
  button: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  icon: { top: -1, marginRight: 6 },
  textContainer: { marginHorizontal: 40, marginTop: 50, pointerEvents: 'none' },
  image: {
    alignSelf: 'center',
    marginTop: screenHeight * 0.05,
    marginBottom: 16,
    width: screenWidth / 3.5,
    height: screenWidth / 3.5,
  },
});
