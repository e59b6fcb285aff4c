import { causeOf, isFault } from '@/core/failure';
import { crashReports } from './crashReports';

const reported = new WeakSet<Error>();

/**
 * Tells developers of a fault in the program, which the user meets as a request that failed; what the service or
 * the connection refused is none. One fault passes several hands and is reported once.
 */
export function reportFault(reason: unknown) {
  const failure = causeOf(reason);
  if (!isFault(failure) || reported.has(failure)) return;
  reported.add(failure);
  console.error(failure);
  crashReports.recordError(failure, 'request');
}
