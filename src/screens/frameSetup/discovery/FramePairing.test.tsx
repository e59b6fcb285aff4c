import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { FramePairing } from './FramePairing';

jest.useFakeTimers();

const found = (...serials: string[]): Action => ({
  type: types.FRAME_DISCOVER_SUCCESS,
  payload: { specs: {}, services: serials.map(name => ({ name, txt: { serialNumber: name } })) },
});

test('each frame of this search is told once, and none that an earlier visit found', () => {
  const { dispatch, sent } = renderScreen('FramePairing', FramePairing, { given: [found('OLD')] });
  dispatch(found('A', 'B'));
  dispatch({ type: types.FRAME_DISCOVER_REMOVED, payload: { service: { name: 'A' } } });
  expect(sent(types.SEND_FRAME_PAIRING_EVENT).map(({ payload }) => payload.serial)).toEqual(['A', 'B']);
});

test('a new search gets its own five seconds and is stopped even after leaving', () => {
  const { dispatch, sent, unmount } = renderScreen('FramePairing', FramePairing);
  act(() => jest.advanceTimersByTime(2000));
  dispatch({ type: types.FRAME_DISCOVER_ERROR, payload: { error: 'no network' } });
  fireEvent.press(screen.getByTestId('btnSearch'));
  unmount();
  jest.advanceTimersByTime(4999);
  expect(sent(types.FRAME_DISCOVER_STOP)).toHaveLength(0);
  jest.advanceTimersByTime(1);
  expect(sent(types.FRAME_DISCOVER_STOP)).toHaveLength(1);
});
