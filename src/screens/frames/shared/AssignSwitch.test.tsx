/*
 * Runs one scenario against both assignment switches with the real reducer. The store has no
 * middleware, so no service answers and the refusal is dispatched by hand. That separates the
 * immediate change from its reversal.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import * as types from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import { AssignSwitch, InvertedAssignSwitch } from './AssignSwitch';

const FRAME = 5;
const ALBUM = 12;
/**
 * The refusal has to name the same pair and operation as the press it answers.
 */
const assignment = { frameIds: [FRAME], playlistIds: [ALBUM], operation: 'add' as const };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['the album', AssignSwitch],
  ['the frame', InvertedAssignSwitch],
])('the switch seen from %s changes at once, goes back when refused and is dead offline', (_, Switch) => {
  const store = createStore(reducer);
  const send = (action: unknown) => act(() => void store.dispatch(action as never));
  send({ type: types.UPDATE_NETWORK_STATUS, payload: true });
  send({ type: types.GET_PLAYLISTS_SUCCESS, payload: { playlists: [{ id: ALBUM, name: 'Trip' }] } });
  render(
    <Provider store={store}>
      <Switch id={FRAME} playlistId={ALBUM} />
    </Provider>,
  );
  const control = () => screen.getByRole('switch');
  // The switch reports 300 ms after a press, so without advancing the clock the store would not
  // change.
  const press = () => {
    fireEvent.press(control());
    act(() => jest.advanceTimersByTime(300));
  };
  // Both switches are checked against the album's table, including the one that reads the frame's
  // list, so the reducer must keep the two in step.
  const isAssigned = () => !!store.getState().playlists.playlistFrame[ALBUM]?.[FRAME];

  press();
  expect(control()).toBeChecked();
  expect(isAssigned()).toBe(true);
  send({ type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_ERROR, payload: { ...assignment, error: 'refused' } });
  expect(control()).not.toBeChecked();

  send({ type: types.UPDATE_NETWORK_STATUS, payload: false });
  press();
  expect(control()).toBeDisabled();
  expect(isAssigned()).toBe(false);
});
