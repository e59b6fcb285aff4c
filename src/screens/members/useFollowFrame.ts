import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { GET_FRAME_MEMBERS, SET_CURRENT_FRAME } from '@/core/actionTypes';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrameId } from '@/state/selectors';
import type { SharedThing } from './useMembership';

/** Requests about members go to the current frame, whichever they name. */
function selectIsOutOfReach(state: RootState, frameId: number) {
  const { frame, unsharedFrame } = state.frames;
  const currentId = selectCurrentFrameId(state);
  return (!!currentId && Number(currentId) !== frameId) || (!frame[frameId] && !!unsharedFrame[frameId]);
}

/** Keeps the list of a frame's members fresh, and closes it when the frame is taken from the user. */
export function useFollowFrame({ isSharedFrame, frameId }: SharedThing, isInviteMode: boolean) {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const notifications = useSelector((state: RootState) => isSharedFrame && state.app.recvNotificationCtr);
  const isOutOfReach = useSelector((state: RootState) => isSharedFrame && selectIsOutOfReach(state, frameId));
  const isKnown = useSelector((state: RootState) => isSharedFrame && !!state.frames.frame[frameId]);
  const store = useStore<RootState>();

  // A link may name another frame than the current one.
  useEffect(() => {
    if (isKnown && selectIsOutOfReach(store.getState(), frameId))
      dispatch({ type: SET_CURRENT_FRAME, payload: { id: frameId } });
  }, [dispatch, store, isKnown, frameId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a notification may tell of a new member or role
  useEffect(() => {
    if (isSharedFrame && !isInviteMode) dispatch({ type: GET_FRAME_MEMBERS, payload: { frameId } });
  }, [dispatch, isSharedFrame, isInviteMode, frameId, notifications]);

  useEffect(() => {
    if (isOutOfReach && selectIsOutOfReach(store.getState(), frameId)) close();
  }, [isOutOfReach, store, frameId, close]);
}
