/*
 * The kind depends on finding the cause first: in the `_error` of a form, in an `error` beside
 * other fields, or in the reason itself. A plain text or undefined is neither a Failure nor a
 * program fault, so it counts as refused.
 */
import { connectionLost, Failure, type FailureKind, kindOf } from './failure';
import { SubmissionError } from './submissionError';

test.each<[string, unknown, FailureKind]>([
  ['of a form whose response was lost', new SubmissionError({ _error: connectionLost() }), 'lost'],
  ['beside a message of its own', { message: 'Happy birthday!', error: connectionLost() }, 'lost'],
  ['of a form that was never sent', new SubmissionError({ _error: new Failure('unsent', '') }), 'unsent'],
  ['that was refused', new SubmissionError({ _error: 'Name is taken' }), 'refused'],
  ['that the program itself broke', { error: new TypeError('x is undefined') }, 'unexpected'],
  ['that failed without a word', undefined, 'refused'],
])('the failure of a request %s', (_request, reason, kind) => expect(kindOf(reason)).toBe(kind));
