import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is what takes its place
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';
import { largestFontScale } from '@/kit/theme/largestFontScale';

export type TextInput = NativeTextInput;

/** The framework's field, which follows the system's text size only as far as the screens hold it. */
export const TextInput = (props: TextInputProps & { ref?: Ref<TextInput> }) => (
  <NativeTextInput maxFontSizeMultiplier={largestFontScale} {...props} />
);
