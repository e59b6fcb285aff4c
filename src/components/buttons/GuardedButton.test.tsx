/*
 * Presses a GuardedButton against a real store to see which presses get through when the
 * connection, the disabled state or the handler changes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { SHOW_TOAST_ERROR, UPDATE_NETWORK_STATUS } from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import { GuardedButton, type GuardedButtonProps } from './GuardedButton';

function setup(props: GuardedButtonProps) {
  const store = createStore(reducer);
  // The spy still calls the real dispatch, so the reducer runs while toasts are counted.
  const dispatch = jest.spyOn(store, 'dispatch');
  const button = (more: GuardedButtonProps = {}) => (
    <Provider store={store}>
      <GuardedButton testID="button" {...props} {...more} />
    </Provider>
  );
  const { rerender } = render(button());
  return {
    press: () => fireEvent.press(screen.getByTestId('button')),
    update: (more: GuardedButtonProps) => rerender(button(more)),
    // Wrapped in act so that the button has rendered with the new state before the next press.
    connect: (payload: boolean) => act(() => void store.dispatch({ type: UPDATE_NETWORK_STATUS, payload })),
    toasts: () => dispatch.mock.calls.filter(([action]) => action.type === SHOW_TOAST_ERROR).length,
  };
}

test('offline it says so once; back online the next press acts at once', () => {
  const onPress = jest.fn();
  const { press, connect, toasts } = setup({ onPress, checkConnection: true, throttleTime: 800 });
  connect(false);
  press();
  // Falls within the 800 ms of the first press, so no second toast appears.
  press();
  expect([toasts(), onPress.mock.calls.length]).toEqual([1, 0]);
  // Being online again changes the guards, which reopens the chain before the 800 ms are over.
  connect(true);
  press();
  // The inner empty list is one call without arguments: the press event is not handed on.
  expect([toasts(), onPress.mock.calls]).toEqual([1, [[]]]);
});

test('a disabled button explains itself; enabled again it calls the latest handler', () => {
  const [first, latest, onPressDisabled] = [jest.fn(), jest.fn(), jest.fn()];
  const { press, update } = setup({ onPress: first, onPressDisabled, disabled: true });
  press();
  update({ onPress: latest, disabled: false });
  press();
  expect([first, latest, onPressDisabled].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 1]);
});
