import { StyleSheet } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import { isBrowser } from '@/platform/os';

/** From the screen's edge towards the picture. */
export const SHADE = 'rgba(0, 0, 0, 0.7)';

export const contentViewerStyles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden', backgroundColor: color.black },
  // In a browser an animated view knows no "box-none"; there its children take touches despite "none".
  overlayContainer: {
    ...StyleSheet.absoluteFill,
    pointerEvents: isBrowser ? 'none' : 'box-none',
  },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: 32, pointerEvents: 'box-none' },
  captionBg: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  closeButtonContainer: {
    width: 44,
    height: 44,
    marginHorizontal: 12,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  ownerContainer: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatarText: { flexShrink: 1 },
  indexCounter: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
  optionContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 5,
    pointerEvents: 'box-none',
  },
  optionContainer2: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
  lOtherOptionsContainer: {
    width: '35%',
    height: 90,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
});
