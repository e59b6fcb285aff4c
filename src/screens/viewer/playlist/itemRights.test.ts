/*
 * Runs itemRights over combinations of item, playlist and user, and compares the names of the
 * rights that are granted. The fixtures differ in owner, in origin and in sharing.
 */
import type { Playlist, PlaylistSlide } from '@/core/records/playlistRecords';
import { itemRights } from './itemRights';

const user = { userProfileId: 1, username: 'me' };
const mine: PlaylistSlide = { uniqueHtmlId: '1:1', dbId: 1, category: 'zyr', ...user };
const others = { ...mine, userProfileId: 2, username: 'ann' };
/**
 * Null sharing makes the playlist the user's own; the joined one has sharing data that denies
 * ownership.
 */
const own = { type: 'normal', sharing: null } as const;
const joined = { type: 'normal', sharing: { is_owner: false } } as const;

test.each<[string, PlaylistSlide, Pick<Playlist, 'type' | 'sharing'>, string[]]>([
  ['my photo in my album', mine, own, ['hasDetails', 'mayEditCaption', 'mayRemove']],
  ['my video', { ...mine, videoUrl: 'clip' }, own, ['mayEditCaption', 'mayRemove']],
  ['my photo among the mailed ones', mine, { ...own, type: 'email' }, ['hasDetails', 'mayRemove']],
  ['a synced photo', { ...others, category: 'google' }, { ...own, type: 'google' }, []],
  [
    "a guest's photo in my album",
    others,
    { ...own, sharing: { is_owner: true } },
    ['hasDetails', 'mayRemove'],
  ],
  ["a guest's imported photo", { ...others, dbId: undefined }, own, ['hasDetails']],
  ["the owner's photo in a joined album", others, joined, ['hasDetails']],
  ['my photo in a joined album', mine, joined, ['hasDetails', 'mayEditCaption', 'mayRemove']],
])('%s', (_name, item, playlist, expected) => {
  // Granted rights are listed in the order in which itemRights returns them, so each expected list
  // has to keep that order. A guest's photo without a dbId shows the difference between seeing
  // details and removing.
  const rights = Object.entries(itemRights(item, playlist, user));
  expect(rights.flatMap(([right, isGiven]) => (isGiven ? right : []))).toEqual(expected);
});
