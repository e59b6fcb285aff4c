import type { Ref } from 'react';
import type { TextInputProps } from 'react-native';
import type { TextInput } from '@/kit/text/TextInput';

/** What a field of several lines needs to be as tall as its text: on a phone, nothing. */
export const useGrowingField = (_text: string): TextInputProps & { ref?: Ref<TextInput> } => ({});
