/*
 * Checks which album is proposed before a request and which one is shown for an existing friend,
 * over the same held albums.
 */
import type { Playlist } from '@/core/records/playlistRecords';
import { playlistForFriend, playlistForRequest } from './offeredPlaylist';

const playlists = [
  { id: 1, name: 'Family', type: 'normal', sharing: { contributors: [] } },
  { id: 2, name: 'Landscapes', type: 'google' },
  { id: 3, name: 'Garden', type: 'normal' },
  { id: 4, name: 'My Playlist', type: 'normal' },
  { id: 5, name: 'My Playlist', type: 'normal' },
] as Playlist[];

// The columns are albums held, chosen id, and the id expected for a request and for a friend.
// Album 1 has a `sharing` object, so a request passes on to 3 while a friend keeps 1.
test.each([
  ['nothing chosen', 5, -1, 5, 5],
  ['nothing chosen and no "My Playlist"', 3, -1, 3, 3],
  ['an own album', 5, 4, 4, 4],
  ['an album that is shared by now', 5, 1, 3, 1],
  ['an album that is gone', 5, 9, 3, 5],
  ['no album that could receive photos', 2, -1, undefined, undefined],
])('the album on offer with %s', (_name, count, chosenId, forRequest, forFriend) => {
  const held = playlists.slice(0, count);
  expect(playlistForRequest(held, chosenId)?.id).toBe(forRequest);
  expect(playlistForFriend(held, chosenId)?.id).toBe(forFriend);
});
