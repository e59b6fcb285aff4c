import * as types from '@/core/actionTypes';
import type { Playlist } from '@/core/records/playlistRecords';
import { type PlaylistsState, playlists } from './playlistsSlice';
import { withCopies, withoutCopies } from './savedPlaylists';

const album = (id: number): Playlist => ({
  id,
  name: `Album ${id}`,
  picture_count: 4,
  cover_urls: JSON.stringify([
    { url: `https://p.test/${id}.jpg?signature=${'s'.repeat(200)}`, orientation: 6 },
  ]),
  on_frames: [{ pk: 31 }],
});

test('a saved list is half as long, and comes back whole with what was changed since it was read', () => {
  const read = playlists(undefined, {
    type: types.GET_PLAYLISTS_SUCCESS,
    payload: { playlists: [album(1), album(2), album(3)] },
  });
  const shared = playlists(read, {
    type: types.GET_SHARED_FRAME_PLAYLISTS_SUCCESS,
    payload: { framePk: 40, sharedFramePlaylists: [album(9)] },
  });
  const state = playlists(shared, {
    type: types.RENAME_PLAYLIST_SUCCESS,
    payload: { playlistId: 2, name: 'The Lake' },
  });
  const saved = JSON.stringify({ ...state, ...withoutCopies(state) });
  expect(saved.length).toBeLessThan(0.5 * JSON.stringify(state).length);
  expect(withCopies(JSON.parse(saved) as PlaylistsState)).toEqual(JSON.parse(JSON.stringify(state)));
});
