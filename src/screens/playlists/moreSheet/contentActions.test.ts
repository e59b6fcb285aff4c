/*
 * Compares the offered actions, joined to one string, so each case checks both the selection and
 * its order.
 */
import type { Playlist } from '@/core/records/playlistRecords';
import { contentActions } from './contentActions';

/**
 * Favourable to most actions; a case names just what it changes.
 */
const surroundings = { count: 5, hasFrames: true, isCastEnabled: true, isOwnGift: false };
/**
 * Somebody else's playlist: sharing is present and denies ownership, which removes rename and
 * delete.
 */
const foreign: Partial<Playlist> = { type: 'normal', sharing: { is_owner: false } };

// A gift of the user's own differs from other foreign playlists by having no `leave`.
test.each<[string, Partial<Playlist>, Partial<typeof surroundings>, string]>([
  ['own', { type: 'normal' }, {}, 'share sort assign cast rename removePhotos delete'],
  [
    'one photo, no frame',
    { type: 'normal' },
    { count: 1, hasFrames: false },
    'share cast rename removePhotos delete',
  ],
  ['somebody else’s', foreign, {}, 'share sort assign cast removePhotos leave'],
  ['given to the user', foreign, { isOwnGift: true }, 'share sort assign cast removePhotos'],
  ['liked photos', { type: 'favourite' }, { isCastEnabled: false }, 'sort assign'],
  ['e-mailed photos', { type: 'email' }, {}, 'senders assign cast removePhotos'],
  ['from Google Photos', { type: 'google' }, {}, 'assign cast rename delete'],
])('what can be done with an album: %s', (_, playlist, changes, expected) => {
  expect(contentActions(playlist, { ...surroundings, ...changes }).join(' ')).toBe(expected);
});
