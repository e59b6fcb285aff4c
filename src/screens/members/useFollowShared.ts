import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import { GET_FRAME_MEMBERS, GET_FRAMES, GET_PLAYLISTS, SHARED_PLAYLIST_MEMBERS } from '@/core/actionTypes';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectFrame, selectFramePlaylist, selectPlaylist } from '@/state/selectors';
import type { SharedThing } from './useMembership';

/** An album that is shown for a frame may be somebody else's. */
const selectIsThere = (state: RootState, { isSharedFrame, playlistId, frameId }: SharedThing) =>
  isSharedFrame
    ? !!selectFrame(state)[frameId]
    : !!(selectPlaylist(state)[playlistId] ?? selectFramePlaylist(state)[frameId]?.[playlistId]);

/** Keeps the list of members fresh, and closes it when the frame or album is taken from the user. */
export function useFollowShared(thing: SharedThing, isInviteMode: boolean) {
  const { isSharedFrame, playlistId, frameId } = thing;
  const dispatch = useAppDispatch();
  const notifications = useSelector((state: RootState) => state.app.recvNotificationCtr);
  const isThere = useSelector((state: RootState) => selectIsThere(state, thing));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a notification and the end of inviting may tell of who has come, gone or risen
  useEffect(() => {
    if (isSharedFrame) dispatch({ type: GET_FRAME_MEMBERS, payload: { frameId } });
    else dispatch({ type: SHARED_PLAYLIST_MEMBERS, payload: { playlistId } });
    // Tells whether the frame or album is still there.
    dispatch({ type: isSharedFrame ? GET_FRAMES : GET_PLAYLISTS });
  }, [dispatch, isSharedFrame, isInviteMode, playlistId, frameId, notifications]);

  useCloseWhenGone(
    isThere,
    { type: isSharedFrame ? GET_FRAMES : GET_PLAYLISTS },
    isSharedFrame ? undefined : 'playlists.playlistNoLongerExists',
  );
}
