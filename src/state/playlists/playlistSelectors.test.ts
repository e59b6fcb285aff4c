/*
 * Checks the selectors that decide what the Photos tab shows and which playlist counts as the
 * user's first. Each case builds a small root state, runs the real selectors on it and compares
 * ids, so the reducer takes no part.
 */
import type { RootState } from '../rootState';
import {
  selectFirstNormalPlaylistOwnedWithContent,
  selectFirstSPWithContent,
  selectIsEmptyPredefinedPlaylists,
  selectPlaylistItems,
} from './playlistSelectors';
import { initialState, type PlaylistsState } from './playlistsSlice';

interface Account {
  isIntroduced?: boolean;
  features?: string[];
}

/**
 * Holds just the branches these selectors read, hence the cast through `unknown`. Without an
 * account argument the user has no features and no introduction on record.
 */
const stateWith = (playlists: Partial<PlaylistsState>, { isIntroduced, features = [] }: Account = {}) =>
  ({
    playlists: { ...initialState, ...playlists },
    user: { username: 'ann', config: { features } },
    onboarding: { emailShield: { initialized: { ann: isIntroduced } } },
    abtesting: { override: {} },
  }) as unknown as RootState;

const mail = ['email_playlist'];

test.each<[string, number[] | undefined, Account, number[] | undefined]>([
  ['before the first list', undefined, { features: mail }, undefined],
  ['introduced', [1, 2, 3], { isIntroduced: true }, [90, 91, 1, 2, 3]],
  ['not introduced', [1, 2, 3], { features: mail }, [90, 91, 2, 1, 3]],
  ['not introduced, with one other playlist', [1, 2], { features: mail }, [90, 91, 1, 2]],
  ['not in the account', [1, 2, 3], {}, [90, 91, 1, 3]],
])('the e-mail playlist (2) in the Photos tab: %s', (_case, playlistIds, account, expected) => {
  // Index 1 points at id 2. Not yet introduced, [1, 2, 3] becomes [2, 1, 3], and the invitations
  // 90 and 91 go in front.
  const state = stateWith({ playlistIds, playlistInviteIds: [90, 91], emailPlaylistIndex: 1 }, account);
  expect(selectPlaylistItems(state)).toEqual(expected);
  // The copied root makes the input selectors run again, yet their unchanged results must give
  // back the same array.
  expect(selectPlaylistItems({ ...state })).toBe(selectPlaylistItems(state));
});

test('a playlist that someone else shares is never the user’s own first one', () => {
  const state = stateWith({
    normalPlaylistIds: [1, 2, 3],
    playlist: { 2: { id: 2, name: 'Theirs', sharing: { is_owner: false } }, 3: { id: 3, name: 'Mine' } },
    playlistContentCount: { 1: 0, 2: 4, 3: 5 },
  });
  expect(selectFirstSPWithContent(state)).toBe(2);
  expect(selectFirstNormalPlaylistOwnedWithContent(state)).toBe(3);
});

// A missing count is not zero, so the fourth case is false; in the fifth, 5 is not a predefined
// playlist.
test.each([
  [[], {}, true],
  [[1, 2], { 1: 0, 2: 0 }, true],
  [[1, 2], { 1: 0, 2: 1 }, false],
  [[1, 2], { 1: 0 }, false],
  [[1, 5], { 1: 0, 5: 0 }, false],
])(
  'playlists %j with %j pictures: only the predefined ones and empty is %s',
  (playlistIds, count, expected) => {
    const state = stateWith({
      playlistIds,
      playlistContentCount: count,
      favoritePlaylistId: 1,
      emailPlaylistId: 2,
    });
    expect(selectIsEmptyPredefinedPlaylists(state)).toBe(expected);
  },
);
