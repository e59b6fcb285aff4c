import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is what takes its place
import { Text as NativeText, type TextProps } from 'react-native';
import { largestFontScale } from '@/kit/theme/largestFontScale';
import { isCentred } from './isCentred';

export type Text = NativeText;

/** An iPhone cannot balance lines, but keeps a single word off the last one. */
const evenLines = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;

/** The framework's text, which follows the system's text size only as far as the screens hold it. */
export const Text = (props: TextProps & { ref?: Ref<Text> }) => (
  <NativeText
    maxFontSizeMultiplier={largestFontScale}
    {...(isCentred(props.style) && evenLines)}
    {...props}
  />
);
