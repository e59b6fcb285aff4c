import { type FieldState, getIn } from 'final-form';
import { useLayoutEffect, useState } from 'react';
import { useLatest } from '@/kit/useLatest';
import { useFormApi } from './Form';
import type { FieldMeta } from './fieldError';

export interface FieldInput {
  name: string;
  value: unknown;
  onChange: (value: unknown) => void;
  onFocus: () => void;
  onBlur: () => void;
}

const everything = {
  active: true,
  dirty: true,
  error: true,
  initial: true,
  invalid: true,
  modified: true,
  pristine: true,
  submitError: true,
  submitFailed: true,
  submitting: true,
  touched: true,
  valid: true,
  value: true,
  visited: true,
  dirtySinceLastSubmit: true,
} as const;

type Validate = (value: unknown) => unknown;

/** One field of the form around the caller. */
export function useField(name: string, validate?: Validate): { input: FieldInput; meta: FieldMeta } {
  const form = useFormApi();
  const [state, setState] = useState<FieldState<unknown>>();
  const rule = useLatest(validate);
  useLayoutEffect(
    () =>
      form.registerField(name, setState, everything, {
        getValidator: () => value => rule.current?.(value) || undefined,
      }),
    [form, name],
  );

  // The field is registered once it is on the screen; until then the form itself knows its values.
  const current = state?.name === name ? state : undefined;
  const { values, initialValues } = form.getState();
  const value = current ? current.value : getIn(values, name);
  return {
    input: {
      name,
      value,
      // An emptied field has no value, as if it had never been filled in.
      onChange: next => form.change(name, next === '' ? undefined : next),
      onFocus: () => form.focus(name),
      onBlur: () => form.blur(name),
    },
    meta: {
      initial: getIn(initialValues ?? {}, name),
      ...current,
      error: current?.error ?? (current?.dirtySinceLastSubmit ? undefined : current?.submitError),
    },
  };
}
