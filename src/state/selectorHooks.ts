import { useMemo } from 'react';
import { TODO_SKIPPED_SUFFIX } from '@/core/featureConstants';
import {
  getUserFrameRole,
  selectFrame,
  selectFrameMember,
  selectFramePlaylist,
  selectFramePlaylistIds,
} from './frames/frameSelectors';
import {
  selectPlaylist,
  selectPlaylistContent,
  selectPlaylistContentCount,
  selectPlaylistMember,
  selectPlaylistSharing,
} from './playlists/playlistSelectors';
import type { RootState } from './rootState';

// Each hook gives a screen instance its own selector for the one entity that it shows; hand it to the store's hook.

const forPlaylist =
  <Value>(selectMap: (state: RootState) => Record<number, Value>) =>
  ({ playlistId }: { playlistId: number }) =>
    useMemo(
      () =>
        (state: RootState): Value | undefined =>
          selectMap(state)[playlistId],
      [playlistId],
    );

export const useCreateSelectPlaylistById = forPlaylist(selectPlaylist);
export const useCreateSelectPlaylistContentById = forPlaylist(selectPlaylistContent);
export const useCreateSelectPlaylistContentCountById = forPlaylist(selectPlaylistContentCount);
export const useCreateSelectPlaylistSharingById = forPlaylist(selectPlaylistSharing);
export const useCreateSelectPlaylistMemberByPlaylistId = forPlaylist(selectPlaylistMember);

const forFrame =
  <Value>(selectMap: (state: RootState) => Record<number, Value>) =>
  ({ frameId }: { frameId: number }) =>
    useMemo(
      () =>
        (state: RootState): Value | undefined =>
          selectMap(state)[frameId],
      [frameId],
    );

export const useCreateSelectFramePlaylistIdsById = forFrame(selectFramePlaylistIds);
export const useCreateSelectFrameById = forFrame(selectFrame);
export const useCreateSelectFrameMemberByFrameId = forFrame(selectFrameMember);

/** A shared frame has its own copy of the playlists that other people assigned to it. */
export const useCreateSelectFramePlaylistById = ({
  frameId,
  playlistId,
}: {
  frameId: number;
  playlistId: number;
}) =>
  useMemo(
    () => (state: RootState) =>
      selectFramePlaylist(state)[frameId]?.[playlistId] ?? selectPlaylist(state)[playlistId],
    [frameId, playlistId],
  );

export const useCreateSelectUserFrameRoleByFrameId = ({ frameId }: { frameId: number }) =>
  useMemo(() => (state: RootState) => getUserFrameRole(selectFrame(state)[frameId]), [frameId]);

export const useCreateSelectIsOnboardingTodoSkipped = (todo: string) =>
  useMemo(
    () => (state: RootState) =>
      state.onboarding.mobile?.[todo + TODO_SKIPPED_SUFFIX]?.[state.user.username ?? ''] === true,
    [todo],
  );
