import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import { SubmissionError } from '@/core/submissionError';
import type { FormRule } from '@/i18n/forms/formRules';
import i18n, { type TextKey } from '@/i18n/i18n';
import { dispatchPromise } from '@/state/dispatchPromise';
import { validateForm } from '@/state/forms/forms';

interface Question {
  form: string;
  field: string;
  /** Shown under the field when somebody else has the value. */
  takenTl: TextKey;
  request: (value: string) => Action;
  /** Whether an earlier try of the same person may have taken it. */
  isOwn: (value: string) => boolean;
}

/** Asks the service whether a value is taken and remembers it, so that the form's own rules refuse it from then on. */
export function availability({ form, field, takenTl, request, isOwn }: Question, dispatch: Dispatch<Action>) {
  const taken = new Set<unknown>();
  const rule: FormRule = value => (taken.has(value) ? i18n.t(takenTl) : undefined);
  return {
    rule,
    async check(value: string) {
      try {
        await dispatchPromise(request(value), dispatch);
      } catch {
        if (isOwn(value)) return;
        taken.add(value);
        validateForm(form);
        throw new SubmissionError({ [field]: i18n.t(takenTl) });
      }
    },
  };
}
