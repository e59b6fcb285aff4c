/*
 * Runs the hook against a store whose reducer records the actions and settles their requests, then
 * counts what was sent.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useLoadFrames } from './useLoadFrames';

/** Answers every request; the frame list as given, everything else as a failure. */
function setUp(frames: { id: number }[]) {
  const sent: Action[] = [];
  const store = createStore((_state: unknown, action: Action) => {
    sent.push(action);
    const { resolve, reject } = (action.payload ?? {}) as Record<
      string,
      ((value: unknown) => void) | undefined
    >;
    // The answer comes in a microtask because Redux throws on a dispatch from inside a reducer,
    // and the answer with the list dispatches again for its frames.
    if (action.type === types.GET_FRAMES) void Promise.resolve({ frames }).then(resolve);
    else void Promise.resolve(new Error('refused')).then(reject);
    return { user: {} };
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useLoadFrames, { wrapper });
  // Drops what Redux itself dispatched on creation; the array is emptied, not replaced, because
  // the reducer goes on filling it.
  sent.length = 0;
  const count = (type: string) => sent.filter(action => action.type === type).length;
  return { load: result.current, sent, count };
}

test('loads what the tab shows, then each frame, and ends although requests failed', async () => {
  jest.useFakeTimers();
  const { load, sent, count } = setUp([{ id: 1 }, { id: 2 }]);
  const done = jest.fn();
  await load(done);
  expect(done).toHaveBeenCalledTimes(1);
  // Eight requests, and one state request for each of the two frames; the settings still wait for
  // their timer.
  expect(sent).toHaveLength(8 + 2);
  expect(count(types.GET_FRAME_STATE)).toBe(2);
  jest.advanceTimersByTime(1000);
  expect(count(types.GET_FRAME_SETTINGS)).toBe(2);
  jest.useRealTimers();
});

test('loads an accepted frame as well', async () => {
  const { load, sent } = setUp([]);
  await load(undefined, { framePk: 5, frameId: 'f5' });
  // Eight, three more for framePk and two because frameId is given too; the empty list adds none.
  expect(sent).toHaveLength(13);
});
