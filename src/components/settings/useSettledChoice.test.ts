/*
 * Makes two quick choices and sends the application to the background before the wait is over, to
 * see that only the second is reported.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appState } from '@/platform/appState';
import { useSettledChoice } from './useSettledChoice';

test('of a run of choices the last is reported once, and at once when the user leaves', () => {
  jest.useFakeTimers();
  let leave = () => {};
  // Unsubscribing puts the empty function back, so the second `leave` does nothing once the choice
  // is reported.
  jest.spyOn(appState, 'subscribe').mockImplementation(listener => {
    leave = () => listener('background');
    return () => {
      leave = () => {};
    };
  });
  const onChange = jest.fn();
  const { result } = renderHook(() => useSettledChoice<number>(0, onChange));
  act(() => result.current[1](1));
  act(() => result.current[1](2));
  expect(onChange).not.toHaveBeenCalled();
  act(() => leave());
  act(() => leave());
  // Goes past the 500 ms wait; a timer left running would report again.
  act(() => jest.advanceTimersByTime(1000));
  expect(onChange.mock.calls).toEqual([[2]]);
  jest.useRealTimers();
});
