/*
 * Reads the friend list and its loading flag, false without meta.
 */
import type { RootState } from '../rootState';

export const selectFriends = (state: RootState) => state.friends.friends;
export const selectFriendsLoading = (state: RootState) => state.friends.meta?.loading ?? false;
