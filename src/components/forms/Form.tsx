import { deepEqual } from 'fast-equals';
import type { FormApi } from 'final-form';
import { createContext, type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { useOpenWork } from '@/components/dialogs/openWork';
import { useLatest } from '@/kit/useLatest';
import { type FormSettings, holdForm, initializeForm, prepareForm } from '@/state/forms/forms';

export interface FormProps extends FormSettings, ViewProps {
  /** The name under which the rest of the application reads, submits and resets the form. */
  form: string;
  /** Whether the form goes with its screen; true unless told otherwise. */
  destroyOnUnmount?: boolean | undefined;
  /** Lets later initial values replace what the form holds. */
  enableReinitialize?: boolean | undefined;
  children?: ReactNode;
}

const FormContext = createContext<FormApi<Record<string, unknown>> | null>(null);

export function useFormApi() {
  const form = useContext(FormContext);
  if (!form) throw new Error('A field needs a Form around it');
  return form;
}

/** A view whose fields belong to one named form. */
export function Form(props: FormProps) {
  const {
    form: name,
    initialValues,
    validate,
    onSubmit,
    onSubmitSuccess,
    onSubmitFail,
    destroyOnUnmount = true,
    enableReinitialize = false,
    ...viewProps
  } = props;
  const settings: FormSettings = {};
  if (initialValues) settings.initialValues = initialValues;
  if (validate) settings.validate = validate;
  if (onSubmit) settings.onSubmit = onSubmit;
  if (onSubmitSuccess) settings.onSubmitSuccess = onSubmitSuccess;
  if (onSubmitFail) settings.onSubmitFail = onSubmitFail;
  const api = prepareForm(name, settings);

  const discards = useLatest(destroyOnUnmount);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a form that was discarded meanwhile is held anew
  useLayoutEffect(() => {
    const release = holdForm(name);
    return () => release(discards.current);
  }, [name, api]);

  useOpenWork(() => {
    const { dirty, submitSucceeded, dirtySinceLastSubmit } = api.getState();
    return !!dirty && (!submitSucceeded || !!dirtySinceLastSubmit);
  });

  const lastInitial = useRef(initialValues);
  useLayoutEffect(() => {
    if (deepEqual(lastInitial.current, initialValues)) return;
    lastInitial.current = initialValues;
    if (enableReinitialize) initializeForm(name, initialValues ?? {});
  });

  return (
    <FormContext.Provider value={api}>
      <View {...viewProps} />
    </FormContext.Provider>
  );
}
