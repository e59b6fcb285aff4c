/*
 * Replays positions and list lengths, and compares the stretches that the hook asks for, written
 * as first and last item.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLikeWindow } from './useLikeWindow';

type Step = [index: number, length: number];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the first case 50 asks for 30-70. 45 is near no edge, 34 is below 30 + 5 and adds 10-29, and
// 66 is above 70 - 5 and adds 71-90.
test.each<[string, boolean, Step[], string[]]>([
  [
    'grows towards the edge that is near',
    true,
    [
      [50, 100],
      [45, 100],
      [34, 100],
      [66, 100],
    ],
    ['30-70', '10-29', '71-90'],
  ],
  [
    'follows a list that gets longer',
    true,
    [
      [45, 50],
      [49, 50],
      [49, 100],
    ],
    ['25-49', '49-69'],
  ],
  [
    'asks once for a short list',
    true,
    [
      [0, 1],
      [0, 1],
    ],
    ['0-0'],
  ],
  [
    'stays as it is when it may not grow',
    false,
    [
      [3, 100],
      [22, 100],
      [22, 150],
    ],
    ['0-23'],
  ],
])('the window of likes %s', (_name, grows, [first = [0, 0], ...steps], expected) => {
  const asked: string[] = [];
  const load = (items: number[]) => asked.push(`${items[0]}-${items.at(-1)}`);
  const { rerender } = renderHook(
    ([index = 0, length = 0]: number[]) =>
      useLikeWindow({ items: [...Array(length).keys()], index, grows, load }),
    { initialProps: first },
  );
  // The first window has to be asked for before the steps go on, or it would be laid around a
  // later index.
  act(() => jest.runAllTimers());
  for (const step of steps) rerender(step);
  expect(asked).toEqual(expected);
});
