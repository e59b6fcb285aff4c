import { SubmissionError } from './submissionError';

/**
 * - unsent: the phone was offline
 * - lost: no response came that tells what became of the request; the service may have done what it was asked for
 * - refused: the service has not done it
 * - unexpected: a fault of the program
 */
export type FailureKind = 'unsent' | 'lost' | 'refused' | 'unexpected';

/** What a request fails with. */
export class Failure extends Error {
  constructor(
    readonly kind: FailureKind,
    message: string,
  ) {
    super(message);
  }
}

/** Browsers and phones have their own words for this. */
export const connectionLost = () => new Failure('lost', 'Network request failed');

export const isFault = (failure: unknown): failure is Error =>
  failure instanceof TypeError || failure instanceof RangeError || failure instanceof ReferenceError;

/** The failure itself: forms get it within an error of their own, several callers beside what they had asked for. */
export function causeOf(reason: unknown): unknown {
  if (reason instanceof SubmissionError) return causeOf(reason.errors._error);
  const { error } = Object(reason) as { error?: unknown };
  return error instanceof Error ? error : reason;
}

export function kindOf(reason: unknown): FailureKind {
  const cause = causeOf(reason);
  if (cause instanceof Failure) return cause.kind;
  return isFault(cause) ? 'unexpected' : 'refused';
}
