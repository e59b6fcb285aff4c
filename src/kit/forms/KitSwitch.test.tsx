import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitSwitch } from './KitSwitch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a switch reports its own values, also when its screen is gone before the knob has arrived', () => {
  const onValueChange = jest.fn();
  render(<KitSwitch value="enabled" onValue="enabled" offValue="disabled" onValueChange={onValueChange} />);
  fireEvent.press(screen.getByRole('switch'));
  expect(screen.getByRole('switch', { checked: false })).toBeTruthy();
  screen.unmount();
  jest.runAllTimers();
  expect(onValueChange.mock.calls).toEqual([['disabled']]);
});

test('a pause after the last press must pass before the next one counts', () => {
  const onValueChange = jest.fn();
  render(<KitSwitch debounce={500} onValueChange={onValueChange} />);
  for (const pause of [0, 300, 400, 600]) {
    act(() => jest.advanceTimersByTime(pause));
    fireEvent.press(screen.getByRole('switch'));
  }
  act(() => jest.runAllTimers());
  expect(onValueChange.mock.calls).toEqual([[true], [false]]);
});
