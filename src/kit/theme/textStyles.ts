/*
 * Names the text styles as plain objects of font family, size, line height and, where needed,
 * letter spacing and weight. The closing `as const satisfies` keeps the literal values while the
 * compiler checks each entry against TextStyle, so a misspelt property does not compile.
 */
import type { TextStyle } from 'react-native';
import { FONT_FAMILY_BODY, FONT_FAMILY_BODY_BOLD, FONT_FAMILY_TITLE } from '@/platform/appConfig';

export const textStyles = {
  boldTitle: {
    fontFamily: FONT_FAMILY_TITLE,
    fontSize: 34,
    lineHeight: 41,
    letterSpacing: 0.374,
    fontWeight: '700',
  },
  largeTitle: { fontFamily: FONT_FAMILY_TITLE, fontSize: 34, lineHeight: 41, letterSpacing: 0.374 },
  title1: {
    fontFamily: FONT_FAMILY_TITLE,
    fontSize: 28,
    lineHeight: 34,
    letterSpacing: 0.364,
    fontWeight: '300',
  },
  title2: { fontFamily: FONT_FAMILY_TITLE, fontSize: 22, lineHeight: 28, letterSpacing: 0.352 },
  title3: { fontFamily: FONT_FAMILY_TITLE, fontSize: 20, lineHeight: 25, letterSpacing: 0.38 },
  bigHeadline: {
    fontFamily: FONT_FAMILY_TITLE,
    fontSize: 20,
    lineHeight: 25,
    letterSpacing: 0.38,
    fontWeight: '600',
  },
  headline: { fontFamily: FONT_FAMILY_BODY, fontSize: 20, lineHeight: 25, letterSpacing: 0.38 },
  headlineBold: {
    fontFamily: FONT_FAMILY_BODY_BOLD,
    fontSize: 20,
    lineHeight: 25,
    letterSpacing: 0.38,
    fontWeight: '600',
  },
  body: { fontFamily: FONT_FAMILY_BODY, fontSize: 17, lineHeight: 22, letterSpacing: -0.408 },
  callout: { fontFamily: FONT_FAMILY_BODY, fontSize: 16, lineHeight: 21, letterSpacing: -0.32 },
  subhead: { fontFamily: FONT_FAMILY_BODY, fontSize: 15, lineHeight: 20, letterSpacing: -0.24 },
  footnote: { fontFamily: FONT_FAMILY_BODY, fontSize: 13, lineHeight: 18, letterSpacing: -0.078 },
  caption1: { fontFamily: FONT_FAMILY_BODY, fontSize: 12, lineHeight: 16 },
  caption2: { fontFamily: FONT_FAMILY_BODY, fontSize: 11, lineHeight: 13, letterSpacing: 0.066 },
  description: { fontFamily: FONT_FAMILY_BODY, fontSize: 10, lineHeight: 13, letterSpacing: 0.07 },
} as const satisfies Record<string, TextStyle>;

/**
 * Follows from the keys above, so renaming or removing a style shows up as a type error wherever
 * its old name is used.
 */
export type TextStyleName = keyof typeof textStyles;
