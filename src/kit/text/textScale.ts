import { PixelRatio } from 'react-native';
import { largestFontScale } from '@/kit/theme/largestFontScale';

/** By how much the device's setting enlarges every text. */
export const textScale = Math.min(PixelRatio.getFontScale(), largestFontScale);
