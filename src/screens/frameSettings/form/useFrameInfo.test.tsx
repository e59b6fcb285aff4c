/*
 * Tests useFrameInfo inside a rendered screen with fake timers. A small component runs the hook on
 * frame 7 from the store and exposes the result in `form`, so the tests can type into it, dispatch
 * new readings of the frame and inspect the save actions that were sent.
 */
import { act } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FrameRecord } from '@/core/records/frameRecords';
import { appState } from '@/platform/appState';
import { renderScreen } from '@/screens/testing/renderScreen';
import type { RootState } from '@/state/rootState';
import { useFrameInfo } from './useFrameInfo';

/**
 * Each reading is for the same frame 7, so a later one stands for a change made elsewhere.
 */
const read = (name: string, location: string): Action => ({
  type: types.GET_FRAMES_SUCCESS,
  payload: { frames: [{ id: 7, frameId: 'f', model: '', name, location }] },
});

const signedIn = {
  type: types.SUBMIT_LOGIN_SUCCESS,
  payload: { user: { token: 't', username: 'me' } },
} as Action;

let form: ReturnType<typeof useFrameInfo> | undefined;
function Fields() {
  form = useFrameInfo(useSelector((state: RootState) => state.frames.frame[7]) as FrameRecord);
  return null;
}

// The hook saves after a typing pause, which the tests skip by advancing the clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a new location leaves the name that another admin has given meanwhile', () => {
  const { dispatch, sent } = renderScreen('FrameSettings', Fields, { given: [read('Hall', 'Rome')] });
  act(() => form?.updateInfo('location', 'Berlin'));
  // Only the location has been typed, so the name must follow this reading while 'Berlin' stays.
  dispatch(read('Kitchen', 'Rome'));
  expect(form?.info).toEqual({ name: 'Kitchen', location: 'Berlin' });
  // 1000 ms is longer than the typing pause of 800 ms, so the save has gone out by then.
  act(() => jest.advanceTimersByTime(1000));
  const [save] = sent(types.SET_FRAME_INFO);
  expect(save?.payload).toMatchObject({ framePk: 7, name: 'Kitchen', location: 'Berlin' });

  // A successful save drops the typed text that equals what was saved. The location then follows
  // the store again, which the reading of 'Hamburg' proves.
  act(() => save?.payload.resolve?.());
  dispatch(read('Kitchen', 'Hamburg'));
  expect(form?.info.location).toBe('Hamburg');
});

test.each(['the screen closes', 'the application is left'])('what was typed last is saved when %s', where => {
  // The spy must be in place before rendering to catch the listener that the hook subscribes.
  const subscribing = jest.spyOn(appState, 'subscribe');
  const { unmount, sent } = renderScreen('FrameSettings', Fields, {
    given: [signedIn, read('Hall', 'Rome')],
  });
  act(() => form?.updateInfo('name', 'Attic'));
  if (where === 'the screen closes') unmount();
  else for (const [listener] of subscribing.mock.calls) act(() => listener('background'));
  // The save goes out at once, before any time has passed on the clock.
  expect(sent(types.SET_FRAME_INFO)).toHaveLength(1);
  act(() => jest.advanceTimersByTime(1000));
  // The clock now runs past the pause: the edit was already saved, so no second save may follow.
  expect(sent(types.SET_FRAME_INFO).map(({ payload }) => payload.name)).toEqual(['Attic']);
});
