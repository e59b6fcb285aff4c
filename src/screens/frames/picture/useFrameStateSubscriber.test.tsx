/*
 * Tests the frame subscription against a fake client that records each subscribe call, so that a
 * test can play the server by calling next or error itself. The real store and reducers stand
 * behind it, and the results are read from there. Time is faked as well, for the retry.
 */
import { act } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useFrameStateSubscriber } from './useFrameStateSubscriber';

interface Subscription {
  document: string;
  isOpen: boolean;
  next: (message: unknown) => void;
  error: () => void;
}
/**
 * Jest lifts the mock above the imports and lets its factory refer only to outer variables whose
 * names begin with mock, so the prefix has to stay.
 */
const mockSubscriptions: Subscription[] = [];
jest.mock('@/platform/graphqlClient', () => ({
  createClient: () => ({
    subscribe(document: string, observer: Pick<Subscription, 'next' | 'error'>) {
      const subscription = { document, isOpen: true, ...observer };
      mockSubscriptions.push(subscription);
      // Changes the recorded object itself, so a test that holds it sees isOpen turn false.
      return () => Object.assign(subscription, { isOpen: false });
    },
  }),
}));

function Listener() {
  useFrameStateSubscriber();
  return null;
}

/**
 * Logs in before the frames arrive, because the hook does nothing without a token, an id and a
 * frameId.
 */
function listen() {
  const frames = [1, 2].map(id => ({ id, frameId: `frame-${id}`, name: '', model: '' }));
  return renderScreen('Frames', Listener, {
    given: [
      {
        type: types.SUBMIT_LOGIN_SUCCESS,
        payload: { user: { token: 'session', username: 'ann', userProfileId: 7 } },
      },
      { type: types.GET_FRAMES_SUCCESS, payload: { frames } },
    ],
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  // The array outlives a test, so it is emptied in place; the mock keeps writing to the same one.
  mockSubscriptions.length = 0;
});
afterEach(() => jest.useRealTimers());

test('takes newer changes of the current frame and drops older and unreadable ones', () => {
  const { store, dispatch } = listen();
  dispatch({ type: types.SET_CURRENT_FRAME, payload: { id: 2 } });
  // The first subscription belongs to the frame that was current before the switch and must be
  // closed by it.
  const [first, second] = mockSubscriptions;
  expect(first?.isOpen).toBe(false);
  expect(second?.document).toContain('frameId: "frame-2"');
  // The first message sets the mark at 2000, given as text and stored as a number. The second is
  // older at 1000. The two at 3000 would be new enough, so only their unreadable details can keep
  // them out.
  const messages = [
    { changeDetails: '{"power":"off"}', changedAt: '2000' },
    { changeDetails: '{"power":"on"}', changedAt: 1000 },
    { changeDetails: '{"power', changedAt: 3000 },
    { changeDetails: 'null', changedAt: 3000 },
    null,
  ];
  for (const message of messages) act(() => second?.next({ subscribeFrameChangeInfoUpdate: message }));
  expect(store.getState().frames.frameState).toEqual({ 2: { power: { value: 'off', timestamp: 2000 } } });
});

test('tries again five seconds after a failure, but not once its screen has gone', () => {
  const { unmount } = listen();
  mockSubscriptions[0]?.error();
  // 4999 ms must not be enough, and the one that follows completes the 5000.
  act(() => jest.advanceTimersByTime(4999));
  expect(mockSubscriptions).toHaveLength(1);
  act(() => jest.advanceTimersByTime(1));
  expect(mockSubscriptions).toHaveLength(2);
  mockSubscriptions[1]?.error();
  // Unmounting falls into the wait after the second failure, so it is the pending timer that has
  // to be cancelled; a minute later there are still two subscriptions.
  unmount();
  jest.advanceTimersByTime(60_000);
  expect(mockSubscriptions).toHaveLength(2);
});
