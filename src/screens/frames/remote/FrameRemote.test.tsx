/*
 * Renders the remote control over a store with two frames and follows which frame it commands
 * while the frames change. Actions dispatched by hand play the service's answers, and `sent` and
 * `openRoutes` show the outcome.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { FrameRemote } from './FrameRemote';

/**
 * `frames(1, 2)` stands for a loaded list of frames 1 and 2.
 */
const frames = (...ids: number[]): Action => ({
  type: types.GET_FRAMES_SUCCESS,
  payload: { frames: ids.map(id => ({ id, frameId: `f${id}`, name: '', model: '' })) },
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an invitation that arrives leaves the remote control with its frame; without the frame it closes', () => {
  const { dispatch, sent, openRoutes } = renderScreen('FrameRemote', FrameRemote, {
    given: [{ type: types.UPDATE_NETWORK_STATUS, payload: true }, frames(1, 2)],
  });
  dispatch({
    type: types.GET_FRAME_INVITES_SUCCESS,
    payload: { invites: [{ framePk: 3, memberId: 30 }] },
  });
  // The invitation names frame 3, yet the command must still carry frame 1.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(sent(types.SEND_FRAME_COMMAND)).toMatchObject([{ payload: { framePk: 1 } }]);

  // Frame 1 is gone from this list, so only the home route may stay open.
  dispatch(frames(2));
  expect(openRoutes()).toEqual(['Home']);
});
