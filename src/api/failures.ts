import { Failure, isFault, kindOf } from '@/core/failure';
import i18n from '@/i18n/i18n';
import { reportFault } from '@/platform/reportFault';

/** The message of whatever a request failed with; undefined when it carries none. */
export function messageOf(failure: unknown): string | undefined {
  reportFault(failure);
  // The service answered in another form than agreed; what the runtime says about that is for developers.
  if (isFault(failure)) return i18n.t('common.errorOccured');
  if (typeof failure === 'object' && failure !== null && 'message' in failure) {
    return failure.message as string | undefined;
  }
  return undefined;
}

/** Most members fail with a new error that carries only the kind of the failure and its message. */
export function wrapped(failure: unknown, message = messageOf(failure)): never {
  throw new Failure(kindOf(failure), message ?? '');
}

/** Some responses carry their text one level deeper than the others. */
export function wrappedInner(failure: unknown): never {
  const inner = (failure as { error?: unknown } | null | undefined)?.error;
  wrapped(failure, messageOf(inner) ?? messageOf(failure));
}

export const unreadableResponse = () => new Failure('lost', i18n.t('common.errorOccured'));

/** For responses that take the place of a kept record: an empty one must not. */
export function requireRecord<Result>(response: Result): Result {
  if (typeof response !== 'object' || response === null) throw unreadableResponse();
  return response;
}
