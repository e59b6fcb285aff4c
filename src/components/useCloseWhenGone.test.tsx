/*
 * Runs the hook in a small screen that stands for album 7, with the store and the navigation that
 * renderScreen sets up. Each test changes the list of albums or the session and then reads which
 * routes are open, or counts the requests for the list.
 */
import { act } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { Failure } from '@/core/failure';
import { frontNavigation } from '@/navigation/navigation';
import { renderScreen } from '@/screens/testing/renderScreen';
import type { RootState } from '@/state/rootState';
import { useCloseWhenGone } from './useCloseWhenGone';

const albums = (...ids: number[]): Action => ({
  type: types.GET_PLAYLISTS_SUCCESS,
  payload: { playlists: ids.map(id => ({ id, name: '' })) },
});

/**
 * The album is there exactly when the store knows id 7, so a list without 7 takes it away.
 */
function Album() {
  const isThere = useSelector((state: RootState) => !!state.playlists.playlist[7]);
  useCloseWhenGone(isThere, { type: types.GET_PLAYLISTS }, 'playlists.playlistNoLongerExists');
  return null;
}

const user = { token: 't', username: 'me', userProfileId: 1 };
const open = (...ids: number[]) =>
  renderScreen('PlaylistContent', Album, {
    given: [{ type: types.SUBMIT_LOGIN_SUCCESS, payload: { user } }, albums(...ids)],
    leadsTo: ['AlertDialog', 'Loader'],
  });

test('the screen of an album that is taken away closes and says so', () => {
  const { dispatch, openRoutes } = open(7, 8);
  dispatch(albums(7));
  // Album 7 is still in this list, so losing its neighbour must not close the screen.
  expect(openRoutes()).toEqual(['Home', 'PlaylistContent']);
  dispatch(albums(8));
  expect(openRoutes()).toEqual(['Home', 'AlertDialog']);
});

test('a sign-out says nothing about the album', () => {
  const { dispatch, openRoutes } = open(7);
  // The album goes together with the user's token, and without a token the hook neither closes nor
  // speaks.
  dispatch({ type: types.LOGOUT_SUCCESS });
  expect(openRoutes()).toEqual(['Home', 'PlaylistContent']);
});

test('whoever deletes the album is told nothing', () => {
  const { dispatch, openRoutes } = open(7, 8);
  // The busy card in front takes the focus from the album's screen, so that it closes without a
  // notice.
  act(() => frontNavigation.navigate('Loader', {} as never));
  dispatch(albums(8));
  expect(openRoutes()).toEqual(['Home', 'Loader']);
});

test.each([
  ['has it', [7], ['Home', 'PlaylistContent']],
  ['lacks it', [8], ['Home', 'AlertDialog']],
])('an album that is not known yet: its screen waits for the list, which %s', (_what, ids, routes) => {
  // Only album 8 is known, so the absence of 7 proves nothing until the list has been read.
  const { dispatch, sent, openRoutes } = open(8);
  expect(openRoutes()).toEqual(['Home', 'PlaylistContent']);
  dispatch(albums(...ids));
  // The list has to be in the store before the request resolves: resolving settles the hook, which
  // then judges by the store and not by the value passed here.
  act(() => sent(types.GET_PLAYLISTS)[0]?.payload?.resolve?.({ playlists: [] }));
  expect(openRoutes()).toEqual(routes);
});

test.each([
  ['lost', 2],
  ['refused', 1],
] as const)('a list whose request was %s is asked for %i times', async (kind, times) => {
  // The fake clock has to run before the screen opens, so that a pause before a second request is
  // counted on it.
  jest.useFakeTimers();
  const { sent } = open(8);
  // The async act lets the handlers of the rejection run before the clock is moved on.
  await act(async () => sent(types.GET_PLAYLISTS)[0]?.payload?.reject?.(new Failure(kind, 'No')));
  act(() => jest.advanceTimersByTime(6000));
  expect(sent(types.GET_PLAYLISTS)).toHaveLength(times);
  jest.useRealTimers();
});
