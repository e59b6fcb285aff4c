/*
 * Turns a weight, a style and a family into the text style that selects the matching font on the
 * current platform.
 */
import type { TextStyle } from 'react-native';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { isAndroid } from '@/platform/os';

const weights = { ExtraBold: '800', Bold: '700', SemiBold: '600', Normal: '400', Light: '300' } as const;

export type FontWeightName = keyof typeof weights;
/**
 * `Italic` is capitalised because it goes into the Android family name as it stands.
 */
export type FontStyleName = 'Italic' | 'normal';

interface FontChoice {
  weight?: FontWeightName | undefined;
  style?: FontStyleName | undefined;
  family?: string;
}

/** Android has a font file for each weight and style, other systems derive them from one family. */
export function fontMaker({ weight, style, family = FONT_FAMILY_BODY }: FontChoice = {}): TextStyle {
  const isItalic = style === 'Italic';
  if (isAndroid) {
    // `Bold` with `Italic` gives `-BoldItalic`. `Normal` is a suffix as well; only a missing or
    // unknown weight without italics leaves the bare family name.
    const suffix = `${weight && weight in weights ? weight : ''}${isItalic ? style : ''}`;
    return { fontFamily: suffix ? `${family}-${suffix}` : family };
  }
  return {
    fontFamily: family,
    fontWeight: (weight && weights[weight]) ?? '400',
    fontStyle: isItalic ? 'italic' : 'normal',
  };
}
