/*
 * Checks both the answers of getStatus and the order of its checks. The base is a frame that
 * plays, and each case lays its facts over it; the cases pile up troubles, so a check moved out of
 * order changes a result.
 */
import { getStatus, type StatusFacts } from './getStatus';

const playing: StatusFacts = {
  frameState: { power: { value: 'on' } },
  frameStatus: { online: true },
  frameNeedUpdate: false,
  thumbs: [{}],
  isWelcome: false,
  playingPlaylistCount: 1,
};

// Each case has the troubles of all those below it too, so that the order is tested with them.
const asleep = { frameState: { power: { value: 'screenSaver' } } } as const;
/**
 * This one is asleep as well, yet the missing photos have to win.
 */
const noPhotos = { ...asleep, thumbs: [] };
const noPlaylist = { ...noPhotos, playingPlaylistCount: 0 };
const outdated = { ...noPlaylist, frameNeedUpdate: true };
/**
 * Carries five troubles at once: offline, outdated, no playlist, no photos and asleep.
 */
const offline = { ...outdated, frameStatus: { online: false } };

test.each([
  ['the welcome picture', { ...offline, isWelcome: true }, false, undefined],
  ['an offline frame', offline, true, 'plug'],
  ['an unknown status', { ...outdated, frameStatus: undefined }, true, undefined],
  ['old software', outdated, true, 'invalid'],
  ['no album', noPlaylist, true, 'playlist'],
  ['an unknown album', { ...noPhotos, playingPlaylistCount: undefined }, true, 'playlist'],
  ['no photos', noPhotos, true, 'photo-broken'],
  ['the screen saver', asleep, true, 'sleep'],
  ['a frame that plays', {}, false, undefined],
])('the status for %s', (_, facts, showStatus, statusIcon) => {
  // toEqual ignores undefined properties, so an expected icon of undefined also matches a result
  // without that key.
  expect(getStatus({ ...playing, ...facts })).toEqual({ showStatus, statusIcon });
});
