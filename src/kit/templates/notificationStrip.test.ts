/*
 * Checks the strip's transitions by feeding a series of wishes through the pure functions, without
 * rendering or timers. Expectations name just the fields that matter to a case.
 */
import { firstStrip, nextStrip, type StripWish } from './notificationStrip';

const off: StripWish = { enabled: false, theme: 'normal', autoHide: true, elapsed: 0, total: 1 };
const on: StripWish = { ...off, enabled: true };
const alert: StripWish = { ...on, theme: 'alert' };

/**
 * The first wish creates the strip and each later one is applied to the result of the one before,
 * so their order is part of the case.
 */
const after = (first: StripWish, ...wishes: StripWish[]) => wishes.reduce(nextStrip, firstStrip(first));

test.each<[string, StripWish[], object]>([
  ['stays open when it comes in the look it had', [off, on], { phase: 'open', hidesItself: false }],
  [
    'leaves by itself when it follows a warning',
    [alert, { ...alert, enabled: false }, on],
    { hidesItself: true },
  ],
  ['keeps its look while it is open', [on, alert], { phase: 'open', theme: 'normal' }],
  ['warns without leaving by itself', [off, alert], { phase: 'open', theme: 'alert', hidesItself: false }],
  ['hides at once', [alert, { ...alert, enabled: false }], { phase: 'hidden' }],
  ['tells no progress at first', [{ ...on, elapsed: 5, total: 10 }], { progress: 0 }],
  ['tells the progress once it moves on', [on, { ...on, elapsed: 3, total: 12 }], { progress: 0.25 }],
])('a strip %s', (_name, [first = off, ...wishes], expected) => {
  expect(after(first, ...wishes)).toMatchObject(expected);
});

// Both wishes are enabled, so the alert theme together with the hidden phase is what opens the
// strip here.
test('a warning opens a strip that has left by itself', () => {
  expect(nextStrip({ ...firstStrip(on), phase: 'hidden' }, alert)).toMatchObject({
    phase: 'open',
    theme: 'alert',
  });
});
