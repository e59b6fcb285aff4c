/*
 * Checks which getting-started list, badge count, tooltip and dialog follow from a user's
 * situation. Each case describes only what matters to it, and `stateOf` turns that into a full
 * root state built on the reducer's own initial state. The selectors then run against that state
 * unmocked, so switches, marks and counts are tested together.
 */
import { reducer } from '../reducer';
import type { RootState } from '../rootState';
import {
  selectActiveMobileOnboarding,
  selectFrameOwnerOnboardingBadgeCount,
  selectIsShowAssignPlaylistTooltip,
  selectIsTodoSharePlaylistDone,
} from './onboardingSelectors';
import { getTodoOnboardingData } from './todoOnboardingData';

interface Situation {
  /**
   * Names separated by spaces, each turned on as an A/B override.
   */
  switches?: string;
  /**
   * Marks of the 'mobile' feature by element name, written for the test user.
   */
  flags?: Record<string, unknown>;
  /** Paired frames, other people's frames and other people's playlists. */
  counts?: [paired: number | undefined, frames: number, playlists: number];
  features?: string[];
}

/**
 * An action no slice handles makes every slice return its initial state; the cast gets it past the
 * Action type.
 */
const start = reducer(undefined, { type: 'start' } as never);

/**
 * By default all three switches are on, there are no frames or playlists, and the account has
 * shared frames.
 */
function stateOf({ switches = 'fo nfo nfo_invited', flags = {}, counts = [0, 0, 0], features }: Situation) {
  const [paired_frames, joinedSharedFrameCount, sharedPlaylistNotOwnedCount] = counts;
  // Marks are kept per user name: { firstFramePaired: true } becomes { firstFramePaired: { ann:
  // true } }, matching the `username` set below.
  const marks = Object.entries(flags).map(([name, value]) => [name, { ann: value }]);
  // 'fo nfo' becomes { fo_mobile_onboarding: 1, nfo_mobile_onboarding: 1 }.
  const override = Object.fromEntries(switches.split(' ').map(name => [`${name}_mobile_onboarding`, 1]));
  return {
    ...start,
    user: {
      ...start.user,
      username: 'ann',
      profile: { stats: { paired_frames } },
      config: { features: features ?? ['shared_frame'] },
    },
    frames: { ...start.frames, joinedSharedFrameCount },
    playlists: { ...start.playlists, sharedPlaylistNotOwnedCount },
    abtesting: { ...start.abtesting, override },
    onboarding: {
      ...start.onboarding,
      mobile: { ...start.onboarding.mobile, ...Object.fromEntries(marks) },
    },
  } as RootState;
}

const paired = { firstFramePaired: true };
/**
 * An explicit false, which differs from a missing mark: the list for users without a frame opens
 * only on the former.
 */
const open = { nfoDoneWithOnboarding: false };
const playlist = { spSharedPlaylistJoin: true };
const frame = { sfSharedFrameJoin: true };
/**
 * The mixed list needs its own join mark on top of the two single ones.
 */
const both = { ...playlist, ...frame, mixSharedJoin: true };

test.each<[string, Situation, string | undefined]>([
  ['a first frame', { flags: paired, counts: [1, 0, 0] }, 'fo_onboarding'],
  ['before the invitations', { flags: { ...paired, ...both }, counts: [1, 1, 1] }, 'fo_onboarding'],
  ['a finished list', { flags: { ...paired, foDoneWithOnboarding: true }, counts: [1, 0, 0] }, undefined],
  ['no frame', { flags: open }, 'nfo_onboarding'],
  ['no frame and no mark yet', {}, undefined],
  ['an unknown number of frames', { flags: open, counts: [undefined, 0, 0] }, undefined],
  ['both invitations', { flags: both, counts: [0, 1, 1] }, 'mix_invited_onboarding'],
  ['a shared frame', { flags: frame, counts: [0, 1, 0] }, 'sf_invited_onboarding'],
  ['no shared frames for the account', { flags: frame, counts: [0, 1, 0], features: [] }, undefined],
  ['a shared playlist', { flags: playlist, counts: [0, 0, 1] }, 'sp_invited_onboarding'],
  [
    'a finished invitation',
    { flags: { ...playlist, spInvitedDoneWithOnboarding: true }, counts: [0, 0, 1] },
    undefined,
  ],
  ['the switch off', { switches: 'fo', flags: playlist, counts: [0, 0, 1] }, undefined],
])('the list offered with %s', (_name, situation, kind) => {
  // In 'before the invitations' a paired frame and both invitations qualify at once, and the frame
  // owner's list must win. An undefined number of frames must not pass for zero.
  expect(selectActiveMobileOnboarding(stateOf(situation))).toBe(kind);
});

test('a skipped step is done in the list but still counts on the badge', () => {
  const flags = { sharePlaylistTodo_skipped: true, facebookImportTodo: 3 };
  const features = ['mobile_social_media_integration'];
  const state = stateOf({ flags, features, counts: [1, 0, 0] });
  expect(selectIsTodoSharePlaylistDone(state)).toBe(true);
  // Of five steps, the paired frame and the three imported photos are evidence, so two are done
  // and three stay open. The skipped playlist step is among the open ones, although the check
  // above calls it done.
  expect(selectFrameOwnerOnboardingBadgeCount(state)).toEqual({ count: 3, total: 5 });
});

test('no tooltip shows before its marks are known', () => {
  const state = stateOf({});
  // `toBe(false)` also insists on a real boolean: a missing role must not come through as
  // undefined.
  expect(selectIsShowAssignPlaylistTooltip(state)).toBe(false);
});

/**
 * The tuple type is spelled out because a bare array literal would be inferred as number[] and not
 * fit `counts`.
 */
const owner = { flags: paired, counts: [1, 0, 0] as [number, number, number] };
// Each row gives the state before the step and the step just carried out. The dialog is expected
// only for a first time, so a frame paired before or an earlier import suppresses it.
test.each<[when: string, Situation, todo: string, [isShown: boolean, type?: string, key?: string]]>([
  ['the first frame is being paired', {}, 'pairFrameTodo', [true, 'fo_onboarding']],
  ['a frame was paired before', owner, 'pairFrameTodo', [false]],
  ['the first photos are in', owner, 'addPhotoTodo', [true, 'fo_onboarding']],
  ['nothing is on offer', {}, 'addPhotoTodo', [false]],
  [
    'photos were sent to the first shared playlist before',
    { flags: { ...playlist, nfoSharedPlaylistUpload: true }, counts: [0, 0, 1] },
    'sharedPlaylistAddPhotoTodo',
    [false],
  ],
  [
    'an import is not the first one',
    { ...owner, flags: { ...paired, facebookImportTodo: 3 } },
    'facebookImportTodo',
    [false, 'fo_onboarding'],
  ],
  ['a first playlist is joined', {}, 'joinPlaylistTodo', [true, 'sp_invited_onboarding']],
  [
    'a playlist is joined after a frame',
    { counts: [0, 1, 0] },
    'joinPlaylistTodo',
    [true, 'mix_invited_onboarding', 'joinFrameTodo'],
  ],
  ['invited people get no list', { switches: 'fo' }, 'joinFrameTodo', [false]],
])('the getting-started dialog when %s', (_when, situation, todo, [isShown, type, key = todo]) => {
  // `key` defaults to the step itself. Only the playlist joined after a frame expects another one,
  // since the dialog then switches to the mixed list and its joinFrameTodo step.
  expect(getTodoOnboardingData(stateOf(situation), todo)).toMatchObject({
    isShowMobileOnboardingDialog: isShown,
    mobileOnboardingType: type,
    mobileOnboardingKey: key,
  });
});
