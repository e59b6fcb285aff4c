/*
 * Sends lists of toasts through the queue and compares which are left, in which order and from
 * which call.
 */
import type { ToastOptions } from '@/core/records/toastRecords';
import { addToast, emptyQueue, removeToast } from './toasterQueue';

/**
 * The index serves as the time, so 'C2' in an expected value means text C, added by the third
 * call.
 */
const show = (...toasts: ToastOptions[]) =>
  toasts.reduce((queue, toast, index) => addToast(queue, toast, index), emptyQueue);

const [a, b, c, d, e] = ['A', 'B', 'C', 'D', 'E'].map(text => ({ text }));

// In the last row, D is cut against the old limit of 3 and then stores its limit of 1. E makes
// four toasts, of which only the oldest goes.
test.each<[string, (ToastOptions | undefined)[], string]>([
  ['a fourth toast pushes out the oldest', [a, b, c, d], 'B1 C2 D3'],
  ['a repeated text is refreshed in its place', [a, b, a], 'A2 B1'],
  ['one key shows the latest text', [{ toastKey: 'k', text: 'A' }, b, { toastKey: 'k', text: 'C' }], 'C2 B1'],
  ['a limit counts from the next toast on', [a, b, c, { text: 'D', maxShowing: 1 }], 'B1 C2 D3'],
  ['one toast pushes out one at most', [a, b, c, { text: 'D', maxShowing: 1 }, e], 'C2 D3 E4'],
])('%s', (_name, toasts, expected) => {
  const queue = show(...toasts.map(toast => toast ?? {}));
  expect(queue.toasts.map(toast => `${toast.text}${toast.timestamp}`).join(' ')).toBe(expected);
});

test('a toast that has faded leaves the others alone', () => {
  expect(removeToast(show({ text: 'A' }, { text: 'B' }), 'A').toasts.map(toast => toast.key)).toEqual(['B']);
});
