import type { Ref } from 'react';
import { type Bound, focusHandlers, textOf } from './boundField';
import {
  FormKitTextInput,
  type FormKitTextInputHandle,
  type FormKitTextInputProps,
} from './FormKitTextInput';
import { useField } from './useField';

interface TextInputFieldProps extends Bound<FormKitTextInputProps> {
  /** The handle of the control, to empty it. */
  refContainer?: Ref<FormKitTextInputHandle> | undefined;
}

/** A text field of the form around it, with its error below. */
export function TextInputField(props: TextInputFieldProps) {
  const { name, validate, onChange, defaultValue = '', refContainer, ...rest } = props;
  const { input, meta } = useField(name, validate);
  return (
    <FormKitTextInput
      {...rest}
      {...focusHandlers(input, rest)}
      ref={refContainer}
      defaultValue={textOf(input.value) || defaultValue}
      onChangeText={text => {
        input.onChange(text);
        onChange?.(text);
      }}
      meta={meta}
    />
  );
}
