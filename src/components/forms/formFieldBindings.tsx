/*
 * Binds the kit's controls to the form around them, so that a screen only has to name a field.
 * Each binding registers through `useField`, shows the form's value and reports a change first to
 * the form and then to the host's `onChange`. The host's other properties are spread before the
 * change handler, so they cannot cut the form off. Where `value` stands before that spread, a
 * `value` from the host wins over the form's.
 */
import { FormKitPicker, type FormKitPickerProps } from '@/components/pickers/FormKitPicker';
import { useLargeText } from '@/components/shownState';
import { KitPicker, type KitPickerProps } from '@/kit/forms/KitPicker';
import { KitSlider, type KitSliderProps } from '@/kit/forms/KitSlider';
import { KitSwitch, type KitSwitchProps } from '@/kit/forms/KitSwitch';
import { KitTextInput, type KitTextInputProps } from '@/kit/forms/KitTextInput';
import { type Bound, type FieldProps, focusHandlers, textOf } from './boundField';
import { useField } from './useField';

export { Form } from './Form';
export { TextInputField as TextInput } from './TextInputField';

/** A text field of the form around it in the kit's plainer look; it shows no error. */
export function TextInput2({ name, validate, onChange, ...rest }: Bound<KitTextInputProps>) {
  // `meta` is left out, so a failing rule still makes the form invalid but shows no message here.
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
  /**
   * Counts only with `useDefaultValue` and only when truthy: 0 or an empty string leaves the
   * form's value in place. It is shown, not stored in the form.
   */
  defaultValue?: unknown;
  /** Lets `defaultValue` go before what the form holds. */
  useDefaultValue?: boolean | undefined;
  setPickerNumberOfLines?: number | undefined;
}

/**
 * The kit's picker as a field; without a value in the form its own defaults apply.
 * @public
 */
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

/** A choice from a full screen with a search field. */
export function Picker({ name, validate, onChange, ...rest }: Bound<FormKitPickerProps, unknown>) {
  // `meta` goes along so that the control can read the field's error and flags.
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

/** @public */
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

/** @public */
export function Slider({ name, validate, onChange, ...rest }: Bound<KitSliderProps, number>) {
  const { input } = useField(name, validate);
  // An unset field shows 0 without storing it, and a numeric string such as `5` is turned into a
  // number. The form hears of the value when the slide ends, not at each step.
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
