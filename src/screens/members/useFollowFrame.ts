import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import { GET_FRAME_MEMBERS, GET_FRAMES } from '@/core/actionTypes';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import type { SharedThing } from './useMembership';

/** Keeps the list of a frame's members fresh, and closes it when the frame is taken from the user. */
export function useFollowFrame({ isSharedFrame, frameId }: SharedThing, isInviteMode: boolean) {
  const dispatch = useAppDispatch();
  const notifications = useSelector((state: RootState) => isSharedFrame && state.app.recvNotificationCtr);
  const isThere = useSelector((state: RootState) => !isSharedFrame || !!state.frames.frame[frameId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a notification may tell of a new member or role
  useEffect(() => {
    if (isSharedFrame && !isInviteMode) dispatch({ type: GET_FRAME_MEMBERS, payload: { frameId } });
  }, [dispatch, isSharedFrame, isInviteMode, frameId, notifications]);

  useCloseWhenGone(isThere, GET_FRAMES);
}
