/*
 * Checks which presses `PressChain` answers and which it drops, on a clock that moves only when a
 * test advances it. The table covers a single button under fixed conditions; the tests after it
 * cover shared windows and reopening.
 */
import { endSharedWindow, PressChain, type PressConditions, type PressOutcome } from './pressChain';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Milliseconds since the start of the case, not since the press before.
 */
type Press = [at: number, outcome: PressOutcome];

test.each<[string, PressConditions, Press[]]>([
  [
    'no throttle lets every press through',
    {},
    [
      [0, 'press'],
      [1, 'press'],
    ],
  ],
  [
    'the first press in a window counts',
    { throttleTime: 800 },
    [
      [0, 'press'],
      [500, 'dropped'],
      [799, 'dropped'],
      [800, 'press'],
    ],
  ],
  [
    'offline, one press in three seconds is answered',
    { throttleTime: 800, offline: true },
    [
      [0, 'offline'],
      [900, 'dropped'],
      [2999, 'dropped'],
      [3000, 'offline'],
    ],
  ],
  [
    'a disabled button is throttled too',
    { throttleTime: 800, disabled: true },
    [
      [0, 'disabled'],
      [10, 'dropped'],
    ],
  ],
  ['disabled wins over offline', { disabled: true, offline: true }, [[0, 'disabled']]],
])('%s', (_name, conditions, presses) => {
  const start = Date.now();
  const chain = new PressChain();
  for (const [at, outcome] of presses) {
    // Advances by the difference alone: after the press at 500, the one at 799 needs 299 more.
    jest.advanceTimersByTime(start + at - Date.now());
    // `at` is compared with itself so that a failure shows which press went wrong.
    expect([at, chain.press(conditions)]).toEqual([at, outcome]);
  }
});

// The shared windows live in the module and outlast a test, so another test should take its own
// identifier. Here the second window would run from 1200 to 2400, but ending it lets `accept`
// through at once.
test('buttons of one identifier share a window, whichever was pressed', () => {
  const shared = { id: 'answer', throttleTime: 1200 };
  const [accept, decline] = [new PressChain(), new PressChain()];
  expect(accept.press(shared)).toBe('press');
  expect(decline.press(shared)).toBe('dropped');
  jest.advanceTimersByTime(1200);
  expect(decline.press(shared)).toBe('press');
  expect(accept.press(shared)).toBe('dropped');
  endSharedWindow(shared.id);
  expect(accept.press(shared)).toBe('press');
});

test('back online, the next press acts at once and opens a new window', () => {
  const chain = new PressChain();
  expect(chain.press({ throttleTime: 800, offline: true })).toBe('offline');
  chain.reopen();
  expect(chain.press({ throttleTime: 800 })).toBe('press');
  expect(chain.press({ throttleTime: 800 })).toBe('dropped');
});
