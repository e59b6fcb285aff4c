import { SubmissionError } from '@/core/submissionError';

/** What a waiting form is rejected with: the failure as it came, or a text of our own. */
export const formError = (failure: unknown) => new SubmissionError({ _error: failure });
