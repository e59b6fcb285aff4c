/*
 * Runs the selectors on whole root states, made from the reducer's initial state with only the
 * fields replaced that a case needs. The cases follow the current entry from the order of the list
 * to the user's role, the playlists that play and the owner.
 */
import { RESET_REQUEST_STATE } from '@/core/actionTypes';
import type { FrameRecord } from '@/core/records/frameRecords';
import { reducer } from '../reducer';
import type { RootState } from '../rootState';
import * as selectors from './frameSelectors';

const blank = reducer(undefined, { type: RESET_REQUEST_STATE });

/**
 * `frames` is merged into the blank slice, while the slices in `rest` replace theirs whole;
 * callers therefore spread the blank slice themselves.
 */
function stateWith(frames: Partial<RootState['frames']>, rest: Partial<RootState> = {}): RootState {
  return { ...blank, ...rest, frames: { ...blank.frames, ...frames } };
}

const frame = (id: number, sharing?: FrameRecord['sharing']) => ({
  id,
  name: '',
  frameId: '',
  model: '',
  sharing,
});

describe('the current entry', () => {
  // One entry in each of three lists, each with its own id, so the order of the ids shows the
  // order of the lists. The gift is stored from the start, although only `withGifting` may list
  // it.
  const state = stateWith(
    {
      frameIds: [1],
      frame: { 1: frame(1) },
      frameInviteIds: [2],
      frameInvite: { 2: { framePk: 2, memberId: 20 } },
    },
    { gifting: { ...blank.gifting, giftIds: [3], gift: { 3: { id: 3 } } } },
  );
  const withGifting = { ...state, user: { ...state.user, config: { features: ['gifting'] } } };

  test('is the first of the list until one was chosen; gifts lead it where the account has them', () => {
    expect(selectors.selectFrameListIds(state)).toEqual([2, 1]);
    expect(selectors.selectCurrentFrame(state)).toEqual({ framePk: 2, memberId: 20 });
    // Frame 1 carries no `sharing`, which makes the user its owner.
    const chosen = { ...state, frames: { ...state.frames, lastAccessedFrame: 1 } };
    expect(selectors.selectUserCurrentFrameRole(chosen)).toBe('owner');
    expect(selectors.selectFrameListIds(withGifting)).toEqual([3, 2, 1]);
  });

  // Frame 1 is among the user's frames in each row. Frame 9 is first only removed, then also
  // invited to and listed as an invitation; in the last row frame 1 is removed and joined again,
  // and stays in its place among the frames.
  test.each([
    [[], [1, 9], [9, 1]],
    [[9], [9], [9, 1]],
    [[9], [9, 1], [9, 1]],
  ])(
    'a frame of which the user was removed stands once: invited to %j, removed from %j',
    (invited, removed, ids) => {
      const frames = { ...state.frames, frameInviteIds: invited, unsharedFrameIds: removed };
      expect(selectors.selectFrameListIds({ ...state, frames })).toEqual(ids);
    },
  );

  test('the list keeps its instance while nothing changed', () => {
    // A change in another slice makes a new root state, but leaves the inputs of the selector as
    // they were.
    const other = { ...state, network: { ...state.network, isConnected: false } };
    expect(selectors.selectFrameListIds(other)).toBe(selectors.selectFrameListIds(state));
  });
});

test.each([
  [undefined, undefined],
  [{}, 'owner'],
  [{ sharing: { role: 'owner' as const } }, 'owner'],
  [{ sharing: { role: 'admin' as const } }, 'admin'],
  [{ memberId: 4 }, undefined],
  [{ ownerUsername: 'ann' }, undefined],
])('the role on %p is %p', (entry, role) => {
  expect(selectors.getUserFrameRole(entry)).toBe(role);
});

// A single assigned playlist plays whatever the frame reports. With two, a negative value means
// both, 6 only itself, and the unassigned 9 both again. Without a report, or with nothing
// assigned, the answer is undefined.
test.each([
  [[5], 9, [5]],
  [[5, 6], -1, [5, 6]],
  [[5, 6], 6, [6]],
  [[5, 6], 9, [5, 6]],
  [[5, 6], undefined, undefined],
  [[], 6, undefined],
])('with %p assigned and %p on the frame, %p play', (assigned, value, playing) => {
  const state = stateWith(
    {
      lastAccessedFrame: 1,
      frameState: { 1: value === undefined ? undefined : { slideshow: { value } } },
    },
    { playlists: { ...blank.playlists, framePlaylistIds: { 1: assigned } } },
  );
  expect(selectors.selectCurrentFramePlayingPlaylistIds(state)).toEqual(playing);
});

test('the owner of a removed frame is read from its prefixed fields', () => {
  // There is no `ownerFirstLastName`, so the full name has to be put together from its two parts.
  const state = stateWith({
    lastAccessedFrame: 1,
    unsharedFrame: { 1: { id: 1, ownerUsername: 'ann', ownerFirstName: 'Ann', ownerLastName: 'Lee' } },
  });
  expect(selectors.selectCurrentFrameOwner(state)).toMatchObject({
    username: 'ann',
    firstLastName: 'Ann Lee',
  });
});
