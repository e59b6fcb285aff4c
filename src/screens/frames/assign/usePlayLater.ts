import { useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import { getUserFrameRole, selectFrame } from '@/state/selectors';
import { useDispatchLater } from '@/state/useDispatchLater';

/** The assignment has to reach the frame before the command to play it. */
const ASSIGNMENT_MS = 1000;

/**
 * Tells a frame what to play after a change of its playlists, even if the user has left the screen by then. A plain
 * member may put albums on a frame, but not command it.
 */
export function usePlayLater() {
  const { getState } = useStore<RootState>();
  const dispatchLater = useDispatchLater();
  return (framePk: number, playlistId: number | undefined) => {
    const frame = selectFrame(getState())[framePk];
    if (playlistId === undefined || getUserFrameRole(frame) === 'member') return;
    const payload = { framePk, frameId: frame?.frameId, playlistId };
    dispatchLater({ type: types.SET_CURRENT_FRAME_PLAYLIST, payload }, ASSIGNMENT_MS);
  };
}
