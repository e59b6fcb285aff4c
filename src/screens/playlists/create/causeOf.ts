import { SubmissionError } from '@/core/submissionError';

/** A refused form carries the failure itself, or the text about it, inside. */
export const causeOf = (error: unknown): unknown =>
  error instanceof SubmissionError ? error.errors._error : error;
