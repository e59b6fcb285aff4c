/*
 * Renders texts over a store with the real reducer, so that a settings action reaches them the way
 * it would in the application. One test reads the flattened font sizes, the other presses tagged
 * pieces.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { SET_SETTINGS_SUCCESS } from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import { NText } from './NText';

function show(text: ReactElement) {
  const store = createStore(reducer);
  render(<Provider store={store}>{text}</Provider>);
  return store;
}

test('large text enlarges the scale at once, but not a size that the caller sets', () => {
  const store = show(
    <>
      <NText text="scale" />
      <NText text="own" style={{ fontSize: 30 }} />
    </>,
  );
  const sizes = () =>
    ['scale', 'own'].map(text => StyleSheet.flatten(screen.getByText(text).props.style).fontSize);
  // The default scale has size 16, and 16 * 1.1 is 17.6 only up to floating-point rounding.
  expect(sizes()).toEqual([expect.closeTo(17.6), 30]);
  act(
    () =>
      void store.dispatch({
        type: SET_SETTINGS_SUCCESS,
        payload: { settings: { disableMobileEligibility: true } },
      }),
  );
  expect(sizes()).toEqual([16, 30]);
});

test('each tag takes the parameter of its number and stays on one line', () => {
  const onPressText = jest.fn();
  show(
    <NText
      text="Read <0>the terms</0> and <1>the rules</1>"
      linkTextParams={[{ style: { fontWeight: '600' } }, { onPressText, formatText: () => 'our rules' }]}
    />,
  );
  // Spaces inside a tag become non-breaking ones, so the search has to use them too.
  fireEvent.press(screen.getByText('the\u00a0terms'));
  // Entry 0 has only a style, so its piece has no press handler.
  expect(onPressText).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('our\u00a0rules'));
  // The handler gets the content from between the tags, not what formatText made of it.
  expect(onPressText).toHaveBeenCalledWith('the rules');
});
