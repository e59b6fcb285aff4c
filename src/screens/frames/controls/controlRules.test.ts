/*
 * Runs the three rules over one table, so that each row shows the label and both sets of buttons
 * that belong to the same state of a frame.
 */
import { defaultControlOf, noticeOf, onboardingControlsOf } from './controlRules';
import type { FrameFacts } from './frameFacts';

/**
 * The starting point of each row: an owner's frame that is online, on, up to date and filled. A
 * row names only what differs.
 */
const playing: FrameFacts = {
  isTutorial: false,
  online: true,
  power: 'on',
  needsUpdate: false,
  role: 'owner',
  ownsPlaylist: true,
  hasPlaylists: true,
  hasPhotos: true,
};
const bare = { hasPlaylists: false, hasPhotos: false };

// The columns are the title, the changes, the notice, the default control and the onboarding
// controls. The screen saver is neither on nor off: the default button offers to turn the frame
// on, the onboarding column doesn't.
test.each<[string, Partial<FrameFacts>, string | undefined, string | undefined, string[]]>([
  ['playing', {}, 'blank', 'playing', ['assign', 'playing']],
  ['the tutorial', { isTutorial: true }, undefined, undefined, []],
  ['power not loaded', { power: undefined }, undefined, undefined, []],
  ['status not loaded', { online: undefined }, undefined, undefined, ['assign']],
  ['models not loaded', { needsUpdate: undefined, power: 'off' }, 'blank', 'turnOn', ['assign', 'turnOn']],
  ['offline', { online: false }, 'offline', 'cannotTurnOn', []],
  ['old software, offline', { needsUpdate: true, online: false }, 'update', 'cannotTurnOn', []],
  ['old software, off', { needsUpdate: true, power: 'off' }, 'update', 'cannotTurnOn', ['assign']],
  ['off, for an admin', { power: 'off', role: 'admin' }, 'off', 'turnOn', ['assign', 'turnOn']],
  ['off, for a member', { power: 'off', role: 'member' }, 'off', 'assign', ['assign']],
  ['the screen saver', { power: 'screenSaver' }, 'blank', 'turnOn', ['assign']],
  ['the screen saver, no photos', { power: 'screenSaver', hasPhotos: false }, 'off', 'turnOn', ['assign']],
  ['no photos', { hasPhotos: false }, 'noPhotos', 'playing', ['assign', 'playing']],
  ['no album assigned', bare, 'noPlaylist', 'assign', ['assign']],
  ['no album at all', { ...bare, ownsPlaylist: false }, 'blank', 'assign', ['assign', 'newPlaylist']],
])('under the frame: %s', (_, changes, notice, control, onboardingControls) => {
  // An explicit undefined in the changes overrides the base value, which is how the rows for
  // unloaded facts work.
  const facts = { ...playing, ...changes };
  expect(noticeOf(facts)).toBe(notice);
  expect(defaultControlOf(facts)).toBe(control);
  expect(onboardingControlsOf(facts)).toEqual(onboardingControls);
});
