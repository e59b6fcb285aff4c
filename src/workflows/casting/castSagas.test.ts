import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import { runHandler } from '../testing/runHandler';
import { endCastsOfGoneAlbum } from './castSagas';

test('the casts of an album that was deleted or left end, those of others go on', () => {
  const now = Date.now() / 1000;
  const cast = (token: string, playlistId: number, endAt: number) => ({
    token,
    playlistId,
    linkedAt: 1,
    endAt,
  });
  const payload = [cast('den', 1, now + 60), cast('attic', 1, now - 60), cast('hall', 2, now + 60)];
  const { playlists } = reducer(undefined, { type: types.GET_TV_SESSIONS_SUCCESS, payload } as Action);
  const gone = { type: types.DELETE_PLAYLIST_SUCCESS, payload: { playlistId: 1 } } as const;
  const { sent } = runHandler(endCastsOfGoneAlbum, gone, { playlists });
  expect(sent).toEqual([{ type: types.QUIT_TV_SESSION, payload: { tvLoginToken: 'den', playlistId: 1 } }]);
});
