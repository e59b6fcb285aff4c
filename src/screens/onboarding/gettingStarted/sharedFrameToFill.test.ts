/*
 * Checks which frame sharedFrameToFill picks, or how it refuses, over a table of states. The
 * helper joined turns short tuples into frames laid over the reducer's initial state.
 */
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { sharedFrameToFill } from './sharedFrameToFill';

/**
 * Without the fourth element a frame has no albums, which the function treats as not filled.
 */
type Frame = [role: 'admin' | 'member', isOnline: boolean, power: 'on' | 'off', playlists?: number[]];

/** Frames 1, 2 … of other people; the first one is in front. */
function joined(...frames: Frame[]): RootState {
  const start = reducer(undefined, { type: 'start' } as never);
  // Ids start at 1 because sharedFrameToFill tests them for truthiness: an id of 0 would pass for
  // no frame.
  const byId = <Value>(pick: (frame: Frame) => Value) =>
    Object.fromEntries(frames.map((frame, index) => [index + 1, pick(frame)]));
  return {
    ...start,
    frames: {
      ...start.frames,
      lastAccessedFrame: 1,
      joinedSharedFrame: frames.map((_, index) => index + 1),
      frame: byId(([role]) => ({ sharing: { role } })),
      frameStatus: byId(([, online]) => ({ online })),
      frameState: byId(([, , value]) => ({ power: { value } })),
    },
    playlists: { ...start.playlists, framePlaylistIds: byId(([, , , playlists]) => playlists) },
  } as unknown as RootState;
}

/**
 * This is the refusal for the frame in front, which asks for no reload; the later refusal with the
 * same text does.
 */
const asleep = { reasonTl: 'onboarding.mobile.sharedFrameInvite.toastAsleepAdmin', needsReload: false };
const offline = { reasonTl: 'onboarding.mobile.sharedFrameInvite.toastOffline', needsReload: true };

// In the second case frame 1 sleeps with album 5 under an admin, so the refusal comes before frame
// 2 is considered. In the fourth it has no album and no frame is awake, so the last line of the
// function still returns frame 1.
test.each<[string, RootState, object]>([
  ['the frame in front plays', joined(['admin', true, 'on']), { frameId: 1 }],
  ['it sleeps and has albums', joined(['admin', true, 'off', [5]], ['admin', true, 'on']), asleep],
  [
    'it is offline, another one plays',
    joined(['admin', false, 'on'], ['member', true, 'on']),
    { frameId: 2 },
  ],
  ['it sleeps without an album', joined(['admin', true, 'off']), { frameId: 1 }],
  ['all are offline', joined(['admin', false, 'on'], ['admin', false, 'off']), offline],
  ['there is none', joined(), offline],
])('the frame for an album when %s', (_when, state, answer) => {
  expect(sharedFrameToFill(state)).toEqual(answer);
});
