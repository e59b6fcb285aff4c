import type { Action } from '@/core/action';

export interface FormSnapshot {
  values: Record<string, unknown>;
  valid: boolean;
  dirty: boolean;
  submitting: boolean;
  submitFailed: boolean;
  /** The overall value that the last submission was refused with. */
  error: unknown;
}

/** A mirror of the open forms by name, so that screens and selectors outside a form can read it. */
export type FormState = Readonly<Record<string, FormSnapshot>>;

export const FORM_CHANGED = 'FORM_CHANGED';

export interface FormChangedAction {
  type: typeof FORM_CHANGED;
  form: string;
  /** Absent when the form was discarded. */
  snapshot?: FormSnapshot;
}

export const initialState: FormState = {};

export function form(state: FormState = initialState, action: Action | FormChangedAction): FormState {
  if (action.type !== FORM_CHANGED) return state;
  const { [action.form]: _, ...others } = state;
  return action.snapshot ? { ...others, [action.form]: action.snapshot } : others;
}
