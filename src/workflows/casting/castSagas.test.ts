/*
 * Checks that casts are ended when their album disappears, whether it was deleted or is absent
 * from a fresh list. The real reducer builds the state, so the handler reads sessions in the shape
 * the app stores them.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import { runHandler } from '../testing/runHandler';
import { endCastsOfGoneAlbums } from './castSagas';

test.each<Action>([
  { type: types.DELETE_PLAYLIST_SUCCESS, payload: { playlistId: 1 } },
  { type: types.GET_PLAYLISTS_SUCCESS, payload: { playlists: [{ id: 2, name: 'Kept' }] } },
])('the casts of an album end with it, those of others go on: $type', gone => {
  const now = Date.now() / 1000;
  const cast = (token: string, playlistId: number, endAt: number) => ({
    token,
    playlistId,
    linkedAt: 1,
    endAt,
  });
  // Only den qualifies: attic ended a minute ago, and hall belongs to album 2, which remains.
  const payload = [cast('den', 1, now + 60), cast('attic', 1, now - 60), cast('hall', 2, now + 60)];
  const { playlists } = reducer(undefined, { type: types.GET_TV_SESSIONS_SUCCESS, payload } as Action);
  const { sent } = runHandler(endCastsOfGoneAlbums, gone as never, { playlists });
  expect(sent).toEqual([{ type: types.QUIT_TV_SESSION, payload: { tvLoginToken: 'den', playlistId: 1 } }]);
});
