import i18n from '@/i18n/i18n';
import { reportFault } from '@/platform/reportFault';

/** The message of whatever a request failed with; undefined when it carries none. */
export function messageOf(failure: unknown): string | undefined {
  reportFault(failure);
  // The service answered in another form than agreed; what the runtime says about that is for developers.
  if (failure instanceof TypeError) return i18n.t('common.errorOccured');
  if (typeof failure === 'object' && failure !== null && 'message' in failure) {
    return failure.message as string | undefined;
  }
  return undefined;
}

/** Most members fail with a new error that carries only the message of the failure. */
export function wrapped(failure: unknown): never {
  throw new Error(messageOf(failure) ?? '');
}

/** A few fail with that message itself, as their callers show it directly. */
export function messageText(failure: unknown): never {
  throw messageOf(failure);
}

export const unexpectedResponse = () => new Error(i18n.t('common.errorOccured'));

/** For responses that take the place of a kept record: an empty one must not. */
export function requireRecord<Result>(response: Result): Result {
  if (typeof response !== 'object' || response === null) throw unexpectedResponse();
  return response;
}
