import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { SET_CURRENT_FRAME } from '@/core/actionTypes';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrame, selectCurrentFrameId } from '@/state/selectors';

/**
 * For a sheet that acts on the current frame: it keeps the frame that it was opened for, although an invitation may
 * take the first place of the list meanwhile, and closes when that frame is gone. Gives whether it is there.
 */
export function useFrameAtOpening(): boolean {
  const { dispatch, getState } = useStore<RootState, Action>();
  const close = useCloseScreen();
  const [id] = useState(() => selectCurrentFrameId(getState()));
  const isThere = useSelector(
    (state: RootState) => selectCurrentFrameId(state) === id && !!selectCurrentFrame(state),
  );
  useEffect(() => {
    if (id) dispatch({ type: SET_CURRENT_FRAME, payload: { id } });
  }, [dispatch, id]);
  useEffect(() => {
    if (!isThere) close();
  }, [isThere, close]);
  return isThere;
}
