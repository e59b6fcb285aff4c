/*
 * Checks three pure functions by table and by example: which card an entry gets, which state a
 * Google record is in, and how far an event is set up. Most rows exist because the functions test
 * their conditions in a fixed order, so reordering those checks breaks rows here.
 */
import type { GooglePlaylistStatus } from '@/core/records/playlistRecords';
import type { PlaylistEntry } from '@/screens/playlists/tab/playlistFilters';
import { chooseCard } from './chooseCard';
import { eventSetup } from './eventSetup';
import { type GoogleSyncState, getGooglePlaylistState } from './googleSyncState';

// An entry may fit several kinds, and the first match wins: unshared beats a gift, a gift beats an
// event, and both beat the plain type.
test.each<[PlaylistEntry | undefined, string | undefined]>([
  [{ type: 'normal' }, 'normal'],
  [{ type: 'normal', giftId: 1, eventHostId: 2 }, 'gift'],
  [{ type: 'normal', eventHostId: 2 }, 'event'],
  [{ type: 'dropbox' }, 'dynamic'],
  [{ memberId: 5 }, 'invitation'],
  [{ type: 'unshared', giftId: 1 }, 'unshared'],
  [{ type: 'someday' as never }, undefined],
  [undefined, undefined],
])('the card of %j', (entry, card) => {
  expect(chooseCard(entry)).toBe(card);
});

const unmatched = 'GoogleAccountUnmatchedError';

// An item count of undefined differs from 0: with active and sync both set, 0 gives SYNC_INIT
// while undefined gives the empty state.
test.each<[Partial<GooglePlaylistStatus> | undefined, number | undefined, GoogleSyncState]>([
  [undefined, 4, 'SYNC_INIT'],
  [{}, undefined, 'SYNC_ACCOUNT_DISCONNECTED'],
  [{ status: 'AlbumNotFoundError', active: true }, 4, 'SYNC_ALBUM_NOT_FOUND'],
  [{ status: unmatched, googleId: 'other', active: true }, 4, 'SYNC_ACCOUNT_DISCONNECTED'],
  [{ status: unmatched, googleId: 'me' }, undefined, 'SYNC_IN_PROGRESS'],
  [{ active: true }, 4, 'SYNC_SUCCESS'],
  [{ active: true, sync: true }, 3, 'SYNC_IN_PROGRESS'],
  [{ active: true, sync: true }, 0, 'SYNC_INIT'],
  [{ active: true, sync: true }, undefined, ''],
  [{ sync: true, status: 'GooglePlaylistLimitError' }, 5, 'SYNC_IN_PROGRESS'],
  [{ sync: true, status: 'GooglePlaylistLimitError' }, 0, 'SYNC_ACCOUNT_LIMIT'],
])('%j with %s items is %s', (record, count, state) => {
  expect(getGooglePlaylistState(record, 'me', count)).toBe(state);
});

// Photos and a cover without guests give addContent, as content is tested before the cover; a
// pending contributor then completes the set.
test('an event is set up by what is known and by what is on its way', () => {
  const facts = { hasPhotos: true, details: { coverUrl: '/cover' }, hasGuests: false, pending: undefined };
  expect(eventSetup(facts)).toMatchObject({ isComplete: false, doneKey: 'addContent' });
  const pending = { addContributor: { list: ['ann@mail.example'], skip: false } };
  expect(eventSetup({ ...facts, pending })).toMatchObject({ isComplete: true, doneKey: 'addContributor' });
});
