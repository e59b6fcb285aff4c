/*
 * Turns counts from the profile, the frames and the playlists into numbers for comparison, and
 * reads the notification answers of all users.
 */
import type { RootState } from '../rootState';

const stats = (state: RootState) => state.user.profile?.stats;

/** A count that is not known yet is not a number, so it is neither 0 nor above 0. */
export const selectUserPairedFramesCount = (state: RootState) => Number(stats(state)?.paired_frames);
export const selectUserStandardPlaylistsCount = (state: RootState) =>
  Number(stats(state)?.standard_playlists);
export const selectUserSharedPlaylistsCount = (state: RootState) =>
  Number(stats(state)?.shared_by_me_playlists);
export const selectUserSharedFrameCount = (state: RootState) => Number(state.frames.userSharedFrameCount);
export const selectJoinedSharedFrameCount = (state: RootState) => Number(state.frames.joinedSharedFrameCount);
export const selectCreatedGoogleDynamicPlaylistCount = (state: RootState) =>
  Number(state.playlists.googleDynamicPlaylistIds?.length);

/**
 * One shared object, so the selector returns the same reference while the state has no answers; a
 * new {} on each call would make useSelector re-render after every action.
 */
const neverAsked: RootState['user']['notificationPermission'] = {};
export const selectorUserNotificationPermission = (state: RootState) =>
  state.user.notificationPermission ?? neverAsked;
