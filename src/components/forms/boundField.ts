import { afterPress } from '@/kit/forms/afterPress';

export interface FieldProps<Value = string> {
  name: string;
  /** Answers with the message for a value that breaks the field's rule. */
  validate?: ((value: unknown) => unknown) | undefined;
  onChange?: ((value: Value) => void) | undefined;
}

/** The properties of a control that a form fills in. */
export type Bound<ControlProps, Value = string> = Omit<ControlProps, keyof FieldProps | 'meta' | 'ref'> &
  FieldProps<Value>;

interface FocusHandlers<FocusEvent, BlurEvent> {
  onFocus?: ((event: FocusEvent) => void) | undefined;
  onBlur?: ((event: BlurEvent) => void) | undefined;
}

/** The host's own focus handlers still hear what the form hears. */
export function focusHandlers<FocusEvent, BlurEvent>(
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

export const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));
