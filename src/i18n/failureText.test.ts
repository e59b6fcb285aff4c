import { SubmissionError } from '@/core/submissionError';
import { failureText, isUnanswered } from './failureText';
import i18n from './i18n';

const general = i18n.t('common.errorOccured');
const offline = i18n.t('common.noInternetConnection');

test.each<[string, unknown, string]>([
  ['a text', 'Error: Name is taken', 'Name is taken'],
  ['an answer of the service', { error: { type: 'Conflict', message: 'Name is taken' } }, 'Name is taken'],
  [
    'a refused greeting',
    { message: 'Happy birthday!', error: new Error('Not a helper of this gift') },
    'Not a helper of this gift',
  ],
  ['a refused form', new SubmissionError({ _error: new Error('No network') }), offline],
  ['a form with refused fields only', new SubmissionError({ name: 'required' }), general],
  ['a fault of our own', new TypeError('x is undefined'), general],
  ['a message that is no text', { message: { code: 7 } }, general],
  ['nothing', undefined, general],
])('%s', (_kind, failure, text) => expect(failureText(failure)).toBe(text));

test.each<[string, unknown, boolean]>([
  ['whose response was lost', new Error('Network request failed'), true],
  ['of a form, on which the service fell silent', new SubmissionError({ _error: new Error(offline) }), true],
  ['that was refused', new SubmissionError({ _error: 'Name is taken' }), false],
  ['that was never sent', new SubmissionError({ _error: new Error('No network') }), false],
])('whether a request %s may have been granted', (_kind, failure, mayBe) =>
  expect(isUnanswered(failure)).toBe(mayBe),
);

test('a request that fails without a word while the phone is offline has met no connection', () => {
  expect(failureText(undefined, false)).toBe(offline);
  expect(failureText('Name is taken', false)).toBe('Name is taken');
});
