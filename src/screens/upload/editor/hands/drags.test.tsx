/*
 * Checks that both ways of dragging count the movement that a pan swallows before it is
 * recognised. The same flick goes from 10 to 60, but its translation ends at 20. A surface reports
 * changes that have to be summed, a handle its whole way since the touch.
 */
import { render } from '@testing-library/react-native';
import { View } from 'react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { wholePhoto } from '../photoCrop';
import type { Point } from '../photoMarks';
import { HandSurface } from './HandSurface';
import { useDrag } from './useDrag';

/** As phones report it: the movement by which a pan is recognised is not in its translation. */
const flick = [
  { state: State.BEGAN, x: 10, y: 10, translationX: 0, translationY: 0 },
  { state: State.ACTIVE, x: 40, y: 10, translationX: 0, translationY: 0 },
  { state: State.ACTIVE, x: 60, y: 10, translationX: 20, translationY: 0 },
  { state: State.END, x: 60, y: 10, translationX: 20, translationY: 0 },
];

test('what a hand moves on the photo stays under a fast finger', () => {
  const move = jest.fn<void, [Point]>();
  const unused = jest.fn();
  const hand = { move, touch: unused, tap: unused, grip: unused, stretch: unused, turn: unused };
  render(<HandSurface crop={wholePhoto} size={{ width: 100, height: 100 }} hand={hand} />);
  fireGestureHandler(getByGestureTestId('photoHand'), flick);
  // The start gives 30 pixels and the later change 20, together 50 of a view 100 wide.
  expect(move.mock.calls.reduce((sum, [{ x }]) => sum + x, 0)).toBeCloseTo(0.5);
});

function Handle({ onDrag }: { onDrag: (way: Point) => void }) {
  const drag = useDrag();
  return (
    <GestureDetector gesture={drag(jest.fn(), onDrag).withTestId('handle')}>
      <View />
    </GestureDetector>
  );
}

// The last call alone counts here: 30 from before recognition plus a translation of 20. Without
// the first part it would be 20.
test('so does a handle', () => {
  const onDrag = jest.fn();
  render(<Handle onDrag={onDrag} />);
  fireGestureHandler(getByGestureTestId('handle'), flick);
  expect(onDrag).toHaveBeenLastCalledWith({ x: 50, y: 0 });
});
