import { isFault, kindOf } from '@/core/failure';
import { SubmissionError } from '@/core/submissionError';
import i18n from './i18n';

function wordsOf(failure: unknown): string | undefined {
  if (typeof failure === 'string') return failure || undefined;
  // The service answered in another form than agreed; what the runtime says about that is for developers.
  if (typeof failure !== 'object' || failure === null || isFault(failure)) return undefined;
  if (failure instanceof SubmissionError) return wordsOf(failure.errors._error);
  const { message, errorMessage, error } = failure as Record<string, unknown>;
  // A request that comes back with its failure may have a message of its own: what the user has written.
  const ownFailure = error instanceof Error ? wordsOf(error) : undefined;
  return ownFailure ?? wordsOf(message) ?? wordsOf(errorMessage) ?? wordsOf(error);
}

/**
 * What to tell the user about whatever a request failed with: an error, a refused form, a response or nothing.
 * Offline, nothing means the connection.
 */
export function failureText(failure: unknown, isConnected = true): string {
  const text = wordsOf(failure) ?? (isConnected ? '' : 'No network');
  if (/Network request failed|No network/.test(text)) return i18n.t('common.noInternetConnection');
  return text.replace('Error: ', '') || i18n.t('common.errorOccured');
}

/** For failures of which the service's own words would tell the user nothing. */
export const generalFailureText = (failure: unknown) =>
  kindOf(failure) === 'refused' ? i18n.t('common.errorOccured') : failureText(failure);
