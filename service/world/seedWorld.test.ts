/*
 * Checks the seeded world for variety: no motif comes twice at the start of a playlist, no person
 * has the same cover twice, and Elena's feed holds each kind of entry. All tests read one shared
 * world and leave it unchanged.
 */
import { feedOf } from '../activity/feed';
import { describeScene } from '../media/scenes';
import { orderedItems } from '../playlists/playlistItems';
import { findPerson, framesOf, playlistsOf } from './findRecords';
import type { Picture, Playlist } from './records';
import { DAY } from './seedRecords';
import { seedWorld } from './seedWorld';
import { World } from './world';

const world = new World();
// Runs while the file loads, because it.each below reads world.people before any test starts.
seedWorld(world);

const firstTwelve = (playlist: Playlist) =>
  orderedItems(playlist)
    .slice(0, 12)
    .flatMap(({ pictureId }) => world.pictures.get(pictureId) ?? []);

const motifOf = ({ scene = 0 }: Picture) => describeScene(scene).kind;
const coverOf = (playlist: Playlist) => firstTwelve(playlist).slice(0, 1);
/**
 * Returns the later occurrences only: a, b, a gives one a, and a list without repeats gives an
 * empty one.
 */
const repeated = <Value>(values: Value[]) => values.filter((value, index) => values.indexOf(value) < index);

it('opens no playlist with a motif twice', () => {
  const repeating = world.playlists.filter(
    playlist => repeated(firstTwelve(playlist).map(motifOf)).length > 0,
  );
  // Compares names rather than a count, so a failure shows which playlists repeat a motif.
  expect(repeating.map(({ name }) => name)).toEqual([]);
});

it.each(world.people)('gives $firstName another cover on each playlist and each frame', person => {
  // Playlist covers are compared by their whole description, so one motif may return in another
  // variation. The frames below are stricter and compare the motif alone.
  const covers = playlistsOf(world, person).flatMap(playlist =>
    coverOf(playlist).map(({ scene = 0 }) => JSON.stringify(describeScene(scene))),
  );
  // Takes the frame's first playlist in the order of the world, not in the order of playlistIds.
  const onFrames = framesOf(world, person).flatMap(({ playlistIds }) =>
    world.playlists
      .filter(({ id }) => playlistIds.includes(id))
      .slice(0, 1)
      .flatMap(coverOf),
  );
  expect(repeated(covers)).toEqual([]);
  expect(repeated(onFrames.map(motifOf))).toEqual([]);
});

it("fills Elena's feed with every kind of item, old ones among them", () => {
  const elena = findPerson(world, 'elena');
  const feed = elena ? feedOf(world, elena) : [];
  expect([...new Set(feed.map(({ type }) => type))].sort()).toEqual([
    'digital-succession-transfer-complete',
    'email-photo-content',
    'email-photo-request',
    'friend-comment',
    'friend-content',
    'shared-frame-playlist',
    'shared-playlist-content',
  ]);
  expect(feed.at(-1)?.timestamp).toBeLessThan(Date.now() - 120 * DAY);
});
