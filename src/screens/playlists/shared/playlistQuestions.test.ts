/*
 * Checks which words a request is asked with and which action would be sent for it. A table covers
 * the wording of content and member removals, and two further tests build the action with idle
 * callbacks and look at its payload. Nothing is dispatched, as a question is a plain value.
 */
import * as types from '@/core/actionTypes';
import { type PlaylistRequest, playlistQuestion } from './playlistQuestions';

const item = {
  type: types.REMOVE_PLAYLIST_CONTENT,
  playlistId: 4,
  itemIds: ['a'],
} as const satisfies PlaylistRequest;
const member = { selectedMemberId: 9, contributorName: 'Ruth' };
const two = ['a', 'b'];

// A row without a third entry expects no parameters. The two rows with a `count` of 70 differ only
// in `selectAll`: without it the single id is counted, with it the 70.
test.each<[PlaylistRequest, string, object?]>([
  [item, 'contents.removeSelectedItemConfirm'],
  [{ ...item, itemIds: two }, 'contents.removeSelectedItemsConfirm'],
  [{ ...item, itemIds: two, shared: true }, 'contents.removeSelectedSharedPlaylistItem'],
  [{ ...item, delPhoto: true, shared: true }, 'common.deletePermanentConfirmation'],
  [{ ...item, delPhoto: true, affectedPlaylistsCount: 2 }, 'common.thisPhotoWillAlsoBeDeleted', { count: 2 }],
  [
    { ...item, delPhoto: true, isMultiple: true, count: 70 },
    'playlists.permanentDeletePlaylistItem',
    { count: 1 },
  ],
  [
    { ...item, delPhoto: true, isMultiple: true, selectAll: true, count: 70 },
    'playlists.permanentDeletePlaylistItem',
    { count: 70 },
  ],
  [
    { type: types.REMOVE_SHARED_PLAYLIST_AUDIENCE, playlistId: 4, ...member },
    'playlists.memberRemoveMessage',
    { name: 'Ruth' },
  ],
  [
    { type: types.REMOVE_FRAME_MEMBER, frameId: 2, ...member, isWithdrawInvite: true },
    'playlists.memberInviteWithdrawMessage',
    { name: 'Ruth' },
  ],
])('%j asks %s', (request, text, values = undefined) => {
  const { descriptionTl, descriptionParam } = playlistQuestion(request);
  expect([descriptionTl, descriptionParam]).toEqual([text, values]);
});

test('a guest takes away what is their own with the request for guests', () => {
  const { request } = playlistQuestion({ ...item, delPhoto: true, asGuest: { pictureIds: [3] } });
  expect(request({ resolve() {}, reject() {} })).toMatchObject({
    type: types.REMOVE_SHARED_PLAYLIST_CONTENT,
    payload: { playlistId: 4, itemIds: ['a'], pictureIds: [3] },
  });
});

// Both values are run, so that `false` is also seen to reach the payload.
test.each([true, false])('a removal deletes the picture only when that was asked about: %s', delPhoto => {
  const { request } = playlistQuestion({ ...item, delPhoto });
  expect(request({ resolve() {}, reject() {} }).payload).toMatchObject({
    playlistId: 4,
    itemIds: ['a'],
    delPhoto,
  });
});
