/*
 * Reads identity, archive status and storage use from the user state. The profile may be absent,
 * so a value read through it can be undefined.
 */
import { isArchived } from '@/core/account/archivedAccount';
import { MAX_STANDARD_STORAGE } from '@/core/frames/frameConstants';
import type { RootState } from '../rootState';

export const selectUserProfileId = (state: RootState) => state.user.userProfileId;
export const selectUserProfile = (state: RootState) => state.user.profile;
export const selectUserEmail = (state: RootState) => state.user.email;
export const selectUserLocation = (state: RootState) => state.user.profile?.country;

export const selectAccountArchiveStatus = (state: RootState) => state.user.archiveStatus;
export const selectIsAccountArchived = (state: RootState) => isArchived(state.user.archiveStatus);
export const selectLFAccountArchiveStatus = (state: RootState) => state.user.lastFetchArchiveStatus ?? '';

/** In gigabytes, as the quota. */
export const selectUserStorage = (state: RootState) => state.user.profile?.stats?.storage;
export const selectUserMaxStorage = (state: RootState) => state.user.profile?.permissions?.max_storage;
/**
 * A missing or zero quota falls back to the standard one. Unknown usage becomes NaN, which
 * compares as false, so storage does not count as full until the usage is known.
 */
export const selectIsStorageFull = (state: RootState) =>
  Number(selectUserStorage(state)) >= Number(selectUserMaxStorage(state) || MAX_STANDARD_STORAGE);
