import { failureText } from '@/i18n/failureText';
import i18n, { type TextKey } from '@/i18n/i18n';

/** The service refuses in English; these are the refusals that have a translation. */
const translated: Readonly<Record<string, TextKey>> = {
  'Your new password cannot be the same as your old password': 'users.errorInvalidSamePassword',
  'Email address is already in use': 'users.email-used',
};

export function refusalText(failure: unknown): string {
  const hasError = typeof failure === 'object' && failure !== null && 'error' in failure && failure.error;
  const text = failureText(hasError ? failure.error : failure);
  const key = Object.hasOwn(translated, text) ? translated[text] : undefined;
  return key ? i18n.t(key) : text;
}
