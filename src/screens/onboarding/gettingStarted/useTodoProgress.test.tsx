/*
 * Runs useTodoProgress for a frame owner on a store with the real reducer and checks the counts,
 * the flags and the actions it sends. ownerWith and withPhotos prepare the state, and progress
 * renders the hook and collects what was dispatched.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { useTodoProgress } from './useTodoProgress';

/** Someone who has paired a frame and has made no album yet. */
function ownerWith(skipped: string[], features = ['shared_frame']): RootState {
  const start = reducer(undefined, { type: 'start' } as never);
  // The mark is stored under the user's name, the same "ann" that is signed in below.
  const marks = skipped.map(todo => [`${todo}_skipped`, { ann: true }]);
  return {
    ...start,
    user: {
      ...start.user,
      username: 'ann',
      profile: { stats: { paired_frames: 1 } },
      config: { features },
    },
    onboarding: {
      ...start.onboarding,
      username: 'ann',
      mobile: { ...start.onboarding.mobile, ...Object.fromEntries(marks) },
    },
  } as RootState;
}

/**
 * Album 7 with two items lets the store itself confirm the photo step, without justDone naming it.
 */
const withPhotos = (state: RootState): RootState => ({
  ...state,
  playlists: { ...state.playlists, normalPlaylistIds: [7], playlistContentCount: { 7: 2 } },
});

function progress(state: RootState, justDone: string[] = []) {
  const sent: Action[] = [];
  // The default value makes the prepared state the initial one, and each action is noted before
  // the real reducer handles it.
  const store = legacy_createStore((held: RootState = state, action: Action) => {
    sent.push(action);
    return reducer(held, action);
  });
  // Creating a store dispatches an action of Redux's own; it is dropped so that just the hook's
  // actions remain.
  sent.length = 0;
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useTodoProgress('fo_onboarding', justDone), { wrapper });
  return { ...result.current, sent };
}

/**
 * The steps of a frame owner besides pairing the frame and adding photos.
 */
const others = ['addSocialMediaPhotosTodo', 'sharePlaylistTodo', 'sharedFrameTodo'];

// In the third case the paired frame and the photos make 2 of 5; the three skipped steps allow
// finishing but do not complete the list. Without the shared_frame feature one step drops out,
// leaving 4 of 4, yet the photos are only just done and not confirmed, so the list is not settled.
test.each<[string, RootState, string[], object]>([
  ['nothing but the frame', ownerWith([]), [], { count: 1, total: 5, mayFinish: false }],
  ['photos still to come', ownerWith(others), [], { count: 1, total: 5, mayFinish: false }],
  [
    'the first photos, the rest skipped',
    ownerWith(others),
    ['addPhotoTodo'],
    { count: 2, total: 5, mayFinish: true, isComplete: false },
  ],
  [
    'no shared frames for the account',
    ownerWith([], []),
    ['addPhotoTodo', 'addSocialMediaPhotosTodo', 'sharePlaylistTodo'],
    { count: 4, total: 4, isComplete: true, isSettled: false },
  ],
  [
    'photos in an album, back from the last step',
    withPhotos(ownerWith([])),
    others,
    { count: 5, total: 5, isSettled: true },
  ],
])('a frame owner with %s', (_name, state, justDone, expected) => {
  expect(progress(state, justDone)).toMatchObject(expected);
});

test('a skipped step that was done after all is skipped no longer', () => {
  const { sent } = progress(ownerWith(others), ['sharePlaylistTodo']);
  // Three steps are marked as skipped but just one of them is done, so a single mark is cleared
  // and the other two stay.
  expect(sent).toEqual([
    { type: types.SET_MOBILE_ONBOARDING, payload: [{ name: 'sharePlaylistTodo_skipped', value: false }] },
  ]);
});
