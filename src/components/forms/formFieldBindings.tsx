import type { Ref } from 'react';
import { FormKitPicker, type FormKitPickerProps } from '@/components/pickers/FormKitPicker';
import { useLargeText } from '@/components/shownState';
import { afterPress } from '@/kit/forms/afterPress';
import { KitPicker, type KitPickerProps } from '@/kit/forms/KitPicker';
import { KitSlider, type KitSliderProps } from '@/kit/forms/KitSlider';
import { KitSwitch, type KitSwitchProps } from '@/kit/forms/KitSwitch';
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
      afterPress(input.onBlur);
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

interface Picker2FieldProps extends Omit<KitPickerProps, 'onChange'>, FieldProps<unknown> {
  defaultValue?: unknown;
  /** Lets `defaultValue` go before what the form holds. */
  useDefaultValue?: boolean | undefined;
  setPickerNumberOfLines?: number | undefined;
}

/** The kit's picker as a field; without a value in the form its own defaults apply. */
export function Picker2(props: Picker2FieldProps) {
  const {
    name,
    validate,
    onChange,
    defaultValue,
    useDefaultValue,
    setPickerNumberOfLines = 1,
    ...rest
  } = props;
  const { input } = useField(name, validate);
  const largeText = useLargeText();
  return (
    <KitPicker
      mobileLegibilityDisabled={!largeText}
      value={useDefaultValue && defaultValue ? defaultValue : input.value}
      {...rest}
      numberOfLines={setPickerNumberOfLines}
      onChange={value => {
        input.onChange(value);
        onChange?.(value);
      }}
    />
  );
}

/** A choice from a full page with a search field. */
export function Picker({ name, validate, onChange, ...rest }: Bound<FormKitPickerProps, unknown>) {
  const { input, meta } = useField(name, validate);
  return (
    <FormKitPicker
      value={input.value}
      {...rest}
      meta={meta}
      onChange={value => {
        input.onChange(value);
        onChange?.(value);
      }}
    />
  );
}

export function Switch({ name, validate, onChange, ...rest }: Bound<KitSwitchProps<unknown>, unknown>) {
  const { input } = useField(name, validate);
  return (
    <KitSwitch
      value={input.value}
      {...rest}
      onValueChange={value => {
        input.onChange(value);
        onChange?.(value);
      }}
    />
  );
}

export function Slider({ name, validate, onChange, ...rest }: Bound<KitSliderProps, number>) {
  const { input } = useField(name, validate);
  return (
    <KitSlider
      value={Number(input.value ?? 0)}
      {...rest}
      onSlidingComplete={value => {
        input.onChange(value);
        onChange?.(value);
      }}
    />
  );
}
