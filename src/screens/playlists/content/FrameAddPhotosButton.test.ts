/*
 * Checks the first step of adding photos by laying each row's situation over a usual one and
 * passing the result to `firstStep`.
 */
import type { Playlist } from '@/core/records/playlistRecords';
import { firstStep } from './FrameAddPhotosButton';

const own = { id: 1, sharing: null } as Playlist;
const foreign = { id: 2, sharing: { is_owner: false } } as Playlist;
const emails = { id: 8, sharing: null } as Playlist;
const playlists = { 1: own, 2: foreign, 8: emails };

it.each([
  ['nobody has a playlist yet', 'create', { normalIds: [] }],
  ['only e-mailed photos play', 'assign', { frameIds: [8] }],
  ['the own playlist plays', 'pick', { frameIds: [1, 9] }],
  ['a guest has nothing but the playlists of others', 'create', { normalIds: [2], isFrameOwner: false }],
  ['a guest has a playlist that does not play here', 'assign', { isFrameOwner: false }],
])('adding photos to a frame where %s begins with "%s"', (_, step, situation) => {
  // By itself this gives "assign": playlist 1 exists, but what plays is 9, which has no record. A
  // row that leaves `frameIds` alone therefore cannot end in "pick".
  const usual = { normalIds: [1], frameIds: [9], playlists, specialIds: [8, undefined], isFrameOwner: true };
  expect(firstStep({ ...usual, ...situation })).toBe(step);
});
