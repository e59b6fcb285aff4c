import type { Ref } from 'react';
import { useLargeText } from '@/components/shownState';
import { KitTextInput, type KitTextInputProps } from '@/kit/forms/KitTextInput';
import {
  FormKitTextInput,
  type FormKitTextInputHandle,
  type FormKitTextInputProps,
} from './FormKitTextInput';
import { useField } from './useField';

export { Form } from './Form';

interface FieldProps<Value = string> {
  name: string;
  /** Answers with the message for a value that breaks the field's rule. */
  validate?: ((value: unknown) => unknown) | undefined;
  onChange?: ((value: Value) => void) | undefined;
}

type Bound<ControlProps, Value = string> = Omit<ControlProps, keyof FieldProps | 'meta' | 'ref'> &
  FieldProps<Value>;

interface FocusHandlers<FocusEvent, BlurEvent> {
  onFocus?: ((event: FocusEvent) => void) | undefined;
  onBlur?: ((event: BlurEvent) => void) | undefined;
}

/** The host's own focus handlers still hear what the form hears. */
function focusHandlers<FocusEvent, BlurEvent>(
  input: { onFocus: () => void; onBlur: () => void },
  { onFocus, onBlur }: FocusHandlers<FocusEvent, BlurEvent>,
) {
  return {
    onFocus: (event: FocusEvent) => {
      input.onFocus();
      onFocus?.(event);
    },
    onBlur: (event: BlurEvent) => {
      input.onBlur();
      onBlur?.(event);
    },
  };
}

const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));

interface TextInputFieldProps extends Bound<FormKitTextInputProps> {
  /** The handle of the control, to empty it. */
  refContainer?: Ref<FormKitTextInputHandle> | undefined;
}

/** A text field of the form around it, with its error below. */
export function TextInput(props: TextInputFieldProps) {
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

/** A text field of the form around it in the kit's plainer look; it shows no error. */
export function TextInput2({ name, validate, onChange, ...rest }: Bound<KitTextInputProps>) {
  const { input } = useField(name, validate);
  const largeText = useLargeText();
  return (
    <KitTextInput
      mobileLegibilityDisabled={!largeText}
      {...rest}
      {...focusHandlers(input, rest)}
      defaultValue={textOf(input.value)}
      onChangeText={text => {
        input.onChange(text);
        onChange?.(text);
      }}
    />
  );
}
