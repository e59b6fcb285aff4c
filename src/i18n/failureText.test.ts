/*
 * Checks which words a user gets to see for failures of many shapes, and when a general or offline
 * text replaces them. Expected texts come from the same translations as the code under test, so
 * rewording them does not break the tests.
 */
import { connectionLost } from '@/core/failure';
import { SubmissionError } from '@/core/submissionError';
import { failureText, generalFailureText } from './failureText';
import i18n from './i18n';

const general = i18n.t('common.errorOccured');
const offline = i18n.t('common.noInternetConnection');

// The refused greeting shows the precedence: its message is what the user wrote, so the nested
// Error wins.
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

// The second argument matters just when the failure has no words; an actual refusal is still shown
// offline.
test('a request that fails without a word while the phone is offline has met no connection', () => {
  expect(failureText(undefined, false)).toBe(offline);
  expect(failureText('Name is taken', false)).toBe('Name is taken');
});

test('where the words of a refusal are of no use, a lost connection is still told', () => {
  expect(generalFailureText(new Error('Name is taken'))).toBe(general);
  expect(generalFailureText(connectionLost())).toBe(offline);
});
