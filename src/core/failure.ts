import { SubmissionError } from './submissionError';

/** The failure itself: forms get it within an error of their own, several callers beside what they had asked for. */
export function causeOf(reason: unknown): unknown {
  if (reason instanceof SubmissionError) return causeOf(reason.errors._error);
  const { error } = Object(reason) as { error?: unknown };
  return error instanceof Error ? error : reason;
}
