import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** What a field of several lines needs to be as tall as its text: on a phone, nothing. */
export const useGrowingField = (_text: string): TextInputProps & { ref?: Ref<TextInput> } => ({});
