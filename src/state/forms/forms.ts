import { createForm, FORM_ERROR, type FormApi, type FormState, type SubmissionErrors } from 'final-form';
import { isReplaced } from '@/core/replaced';
import { SubmissionError } from '@/core/submissionError';
import { FORM_CHANGED, type FormChangedAction, type FormSnapshot } from './formSlice';

type Values = Record<string, unknown>;
type Dispatch = (action: never) => unknown;

export interface FormSettings {
  initialValues?: Values;
  validate?: (values: Values) => Record<string, unknown>;
  onSubmit?: (values: Values, dispatch: Dispatch) => unknown;
  onSubmitSuccess?: (result: unknown) => void;
  /** Gets the errors by field, when there are any, and whatever the submission was rejected with. */
  onSubmitFail?: (errors: Values | undefined, dispatch: Dispatch, error?: unknown) => void;
}

interface NamedForm {
  api: FormApi<Values>;
  /** Those of the latest opening: a screen that comes back brings new callbacks. */
  current: { settings: FormSettings };
  /** How many screens show the form at the moment. */
  holders: number;
  /** Its person has signed out: it goes with its screen, whatever the screen says. */
  isAbandoned?: boolean;
  stopMirror?: () => void;
}

const forms = new Map<string, NamedForm>();
let dispatch: (action: FormChangedAction) => unknown = () => {};

/** The store hands itself in, so that every form is mirrored into its `form` slice. */
export function connectForms(toStore: (action: FormChangedAction) => unknown) {
  dispatch = toStore;
}

const toStore: Dispatch = action => dispatch(action);

function snapshotOf(state: FormState<Values>): FormSnapshot {
  return {
    values: state.values,
    // A refused submission may be sent again as it is.
    valid: !state.hasValidationErrors,
    dirty: state.dirty ?? false,
    submitting: state.submitting ?? false,
    submitFailed: state.submitFailed ?? false,
    error: state.submitError,
  };
}

async function submission(settings: FormSettings, values: Values): Promise<SubmissionErrors | undefined> {
  const { onSubmit, onSubmitSuccess, onSubmitFail } = settings;
  try {
    const result = await onSubmit?.(values, toStore);
    onSubmitSuccess?.(result);
    return undefined;
  } catch (error) {
    const errors = error instanceof SubmissionError ? error.errors : undefined;
    if (!isReplaced(error)) onSubmitFail?.(errors, toStore, error);
    const { _error: overall = error, ...fields } = errors ?? {};
    return { ...fields, [FORM_ERROR]: overall ?? true };
  }
}

/** Like `openForm`, but the store hears of the form only when it is held: safe while a screen renders. */
export function prepareForm(name: string, settings: FormSettings): FormApi<Values> {
  const existing = forms.get(name);
  if (existing) {
    existing.current.settings = settings;
    return existing.api;
  }
  const current = { settings };
  const api = createForm<Values>({
    initialValues: settings.initialValues,
    validate: values => current.settings.validate?.(values) ?? {},
    onSubmit: values => submission(current.settings, values),
  });
  forms.set(name, { api, current, holders: 0 });
  return api;
}

function mirrorForm(name: string, form: NamedForm) {
  form.stopMirror ??= form.api.subscribe(
    state => dispatch({ type: FORM_CHANGED, form: name, snapshot: snapshotOf(state) }),
    {
      values: true,
      hasValidationErrors: true,
      dirty: true,
      submitting: true,
      submitFailed: true,
      submitError: true,
    },
  );
}

/** The form of that name; it is created when it does not exist and keeps its values when it does. */
export function openForm(name: string, settings: FormSettings): FormApi<Values> {
  const api = prepareForm(name, settings);
  const form = forms.get(name);
  if (form) mirrorForm(name, form);
  return api;
}

/** Keeps a prepared form for a screen; the last screen that lets go may discard it. */
export function holdForm(name: string): (discard: boolean) => void {
  const form = forms.get(name);
  if (!form) return () => {};
  form.holders++;
  mirrorForm(name, form);
  return discard => {
    form.holders--;
    const isOver = discard || form.isAbandoned;
    if (isOver && form.holders === 0 && forms.get(name) === form) discardForm(name);
  };
}

export function discardForm(name: string) {
  forms.get(name)?.stopMirror?.();
  if (forms.delete(name)) dispatch({ type: FORM_CHANGED, form: name });
}

/** Those on the screen stay usable until it closes. */
export function discardAllForms() {
  for (const [name, form] of forms) {
    if (form.holders === 0) discardForm(name);
    else form.isAbandoned = true;
  }
}

/** Runs the rules first; a second call while the first submission is under way does nothing. */
export async function submitForm(name: string) {
  const form = forms.get(name);
  if (!form || form.api.getState().submitting) return;
  const { hasValidationErrors, errors } = form.api.getState();
  if (hasValidationErrors) form.current.settings.onSubmitFail?.(errors, toStore);
  await form.api.submit();
}

/** Runs the rules again, for one that has learned something new since the last change. */
export function validateForm(name: string) {
  const form = forms.get(name);
  form?.api.setConfig('validate', values => form.current.settings.validate?.(values) ?? {});
}

export const resetForm = (name: string) => forms.get(name)?.api.restart();
export const initializeForm = (name: string, values: Values) => forms.get(name)?.api.initialize(values);
export const touchField = (name: string, field: string) => forms.get(name)?.api.blur(field);
export const changeField = (name: string, field: string, value: unknown) =>
  forms.get(name)?.api.change(field, value === '' ? undefined : value);
