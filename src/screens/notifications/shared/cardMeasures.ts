/*
 * Holds the sizes, styles and entrance that the cards share, worked out once from the screen width
 * when the module loads.
 */
import { StyleSheet } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { color } from '@/kit/theme/colorPalette';
import { screenWidth } from '@/platform/screenSize';

export const CARD_MARGIN = 16;
export const BANNER_WIDTH = 0.85 * screenWidth;
export const BANNER_HEIGHT = 128;
/**
 * Leaves a margin on both sides: 400 wide gives 368.
 */
export const WIDE_WIDTH = screenWidth - 2 * CARD_MARGIN;

/**
 * Cards fade in after a wait of 400 milliseconds.
 */
export const cardEntrance = FadeIn.delay(400);

export const cardStyles = StyleSheet.create({
  card: { marginVertical: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: color.white },
  banner: { width: BANNER_WIDTH, height: BANNER_HEIGHT, marginLeft: CARD_MARGIN },
  wide: { width: WIDE_WIDTH, maxWidth: WIDE_WIDTH, marginHorizontal: CARD_MARGIN },
  outlined: { borderWidth: 1, borderColor: color.grey200 },
});
