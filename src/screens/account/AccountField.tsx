import { type ComponentProps, useRef, useState } from 'react';
import { TextInput } from '@/components/forms/formFieldBindings';
import { useLargeText } from '@/components/shownState';
import type { TextInput as SystemTextInput } from '@/kit/text/TextInput';
import type { KeyboardAccessoryHandle } from './KeyboardAccessory';

/** A text field of the sign-in and sign-up forms. */
export function AccountField(props: ComponentProps<typeof TextInput>) {
  return (
    <TextInput
      highlight
      placeholderTypeScale="body"
      autoCapitalize="none"
      autoCorrect={false}
      enablesReturnKeyAutomatically
      blurOnSubmit={false}
      {...props}
      style={{ minHeight: 48, fontSize: useLargeText() ? 20 : 18 }}
    />
  );
}

/** Joins the fields of a form: the return key and the bar on the keyboard lead from each to the next. */
export function useFieldChain() {
  const accessory = useRef<KeyboardAccessoryHandle>(null);
  const [textInputs] = useState<(SystemTextInput | null)[]>(() => []);
  const [links] = useState(() =>
    [0, 1, 2].map(index => ({
      getTextInputRef: (input: SystemTextInput | null) => {
        textInputs[index] = input;
      },
      onFocus: () => accessory.current?.changeFocus(index),
      onSubmitEditing: () => textInputs[index + 1]?.focus(),
    })),
  );
  return { accessory: { ref: accessory, textInputs }, links };
}
