/*
 * Wraps the framework's input for the browser, replacing the caller's style with the one
 * scaledInBrowser works out.
 */
import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';
import { scaledInBrowser } from './scaledInBrowser';

export type TextInput = NativeTextInput;

export const TextInput = (props: TextInputProps & { ref?: Ref<TextInput> }) => (
  <NativeTextInput {...props} style={scaledInBrowser(props)} />
);
