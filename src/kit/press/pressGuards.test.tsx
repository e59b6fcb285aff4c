import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { debounceWrapper, throttleWrapper } from './pressGuards';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['throttle', throttleWrapper(Pressable), [0, 500, 799, 800, 1600], 3],
  ['debounce', debounceWrapper(Pressable), [0, 200, 400, 900, 1600], 2],
])('%s drops the presses that follow too soon', (_name, Guarded, presses, expected) => {
  const start = Date.now();
  const onPress = jest.fn();
  render(<Guarded testID="button" onPress={onPress} />);
  for (const at of presses) {
    jest.advanceTimersByTime(start + at - Date.now());
    fireEvent.press(screen.getByTestId('button'));
  }
  expect(onPress).toHaveBeenCalledTimes(expected);
  expect(onPress).toHaveBeenCalledWith();
});

test('a clock that is set back between two presses does not hold the second one back', () => {
  const Guarded = throttleWrapper(Pressable);
  const onPress = jest.fn();
  render(<Guarded testID="button" onPress={onPress} />);
  fireEvent.press(screen.getByTestId('button'));
  jest.setSystemTime(Date.now() - 3_600_000);
  jest.advanceTimersByTime(800);
  fireEvent.press(screen.getByTestId('button'));
  expect(onPress).toHaveBeenCalledTimes(2);
});
