/**
 * What a form's submission is rejected with: errors by field, and one overall value under `_error` (a text,
 * a code such as "AccountLocked", or the failure as it came).
 */
export class SubmissionError extends Error {
  readonly errors: Readonly<Record<string, unknown>>;

  constructor(errors: { _error?: unknown; [field: string]: unknown }) {
    super(typeof errors._error === 'string' ? errors._error : 'The form was refused');
    this.name = 'SubmissionError';
    this.errors = errors;
  }
}
