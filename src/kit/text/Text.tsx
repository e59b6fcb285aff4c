import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is what takes its place
import { Text as NativeText, type TextProps } from 'react-native';
import { largestFontScale } from '@/kit/theme/largestFontScale';

export type Text = NativeText;

/** The framework's text, which follows the system's text size only as far as the screens hold it. */
export const Text = (props: TextProps & { ref?: Ref<Text> }) => (
  <NativeText maxFontSizeMultiplier={largestFontScale} {...props} />
);
