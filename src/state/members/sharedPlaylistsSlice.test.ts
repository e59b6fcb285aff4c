/*
 * Folds short action sequences through the shared-playlists reducer and checks the state they
 * leave. The cases cover groups that arrive in separate responses and the marks of people who
 * newly joined.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { initialState, sharedPlaylists } from './sharedPlaylistsSlice';

/**
 * Starts from the initial state each time, so no case sees what another one left.
 */
const fold = (...actions: Action[]) => actions.reduce(sharedPlaylists, initialState);

test('the members of a playlist join its invitable friends', () => {
  const state = fold(
    {
      type: types.GET_SHARABLE_FRIENDS_SUCCESS,
      payload: { playlistId: 1, sharableFriends: [{ username: 'eve' }] },
    },
    {
      type: types.SHARED_PLAYLIST_MEMBERS_SUCCESS,
      payload: {
        playlistId: 1,
        members: { owner: { username: 'ann' }, contributors: [{ email: 'b@x.example' }] },
      },
    },
  );
  // The response has no invites, yet an empty list is expected: the group counts as loaded.
  expect(state.playlistById[1]).toMatchObject({
    sharableFriends: ['eve'],
    owner: { username: 'ann' },
    contributors: ['b@x.example'],
    invites: [],
  });
});

test('a person who joined stays marked as first reported until the playlist is opened', () => {
  const joined = (firstName: string): Action => ({
    type: types.ADD_SHARED_PLAYLIST_NEW_AUDIENCE,
    payload: { playlistId: 1, friend: { username: 'bob', firstName } },
  });
  // The second report must not overwrite the first.
  expect(fold(joined('Bob'), joined('Robert')).sharedPlaylistNewAudience[1]?.bob?.firstName).toBe('Bob');
  const opened: Action = { type: types.RESET_SHARED_PLAYLIST_NEW_AUDIENCE, payload: { playlistId: 1 } };
  expect(fold(joined('Bob'), opened).sharedPlaylistNewAudience).toEqual({});
});
