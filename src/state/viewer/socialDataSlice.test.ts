import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { initialState, socialData } from './socialDataSlice';

test('the likes of one page replace those of its slides only', () => {
  const likes = (ids: string[], liked: Record<string, number[]>): Action => ({
    type: types.GET_PLAYLIST_LIKES_SUCCESS,
    payload: {
      playlistId: 1,
      slides: ids.map(id => ({ uniqueHtmlId: `${id}:1` })),
      data: { like: Object.entries(liked).map(([mediaItemId, likedBy]) => ({ mediaItemId, likedBy })) },
      userProfileId: 7,
    },
  });
  const state = [likes(['a', 'b'], { a: [7, 8], b: [8] }), likes(['b', 'c'], { c: [7] })].reduce(
    socialData,
    initialState,
  );
  expect(Object.keys(state.playlists[1]?.like ?? {})).toEqual(['a', 'c']);
  expect(state.playlists[1]?.like.a?.likedByMapped).toEqual({ 7: true, 8: true });
  expect(state.likedContent).toEqual({ a: true, c: true });
  const unliked: Action = {
    type: types.UNLIKE_PLAYLIST_CONTENT_SUCCESS,
    payload: { playlistId: 1, slides: [{ mediaItemId: 'a' }] },
  };
  expect(socialData(state, unliked).likedContent).toEqual({ a: false, c: true });
  const user = { token: 'new', username: 'me', userProfileId: 7 };
  expect(socialData(state, { type: types.SUBMIT_LOGIN_SUCCESS, payload: { user } })).toBe(state);
});
