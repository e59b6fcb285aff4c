/*
 * Keeps one live subscription open for the current frame and dispatches each readable change to
 * the store. A failure leads to a new attempt after a pause, and a change of user or frame closes
 * the old subscription before the next one opens.
 */
import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { type FrameChangeMessage, FrameGQL, readFrameChange } from '@/core/frames/frameChanges';
import { createClient } from '@/platform/graphqlClient';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrame, selectIsConnected, selectUserToken } from '@/state/selectors';

const RETRY_MS = 5000;

/** Brings what happens on the current frame into the state, for as long as the caller is mounted. */
export function useFrameStateSubscriber() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const token = useSelector(selectUserToken);
  // The two ids are selected singly, so other changes to the entry do not restart the
  // subscription.
  const id = useSelector((state: RootState) => selectCurrentFrame(state)?.id);
  const frameId = useSelector((state: RootState) => selectCurrentFrame(state)?.frameId);

  useEffect(() => {
    if (!token || !id || !frameId) return;
    // Holds whatever has to be ended now: the open subscription or, after a failure, the waiting
    // timer.
    let stop: () => void;
    const listen = () => {
      // What changed while nobody listened has to be read.
      if (selectIsConnected(getState())) dispatch({ type: types.GET_FRAME_STATE, payload: { id, frameId } });
      stop = createClient(token).subscribe<FrameChangeMessage>(FrameGQL(frameId), {
        next(message) {
          const frameState = readFrameChange(message);
          if (frameState) dispatch({ type: types.SYNC_FRAME_STATE, payload: { id, frameId, frameState } });
        },
        error() {
          // The retry runs listen as a whole, so the state is also read again if there is a
          // connection.
          const retry = setTimeout(listen, RETRY_MS);
          stop = () => clearTimeout(retry);
        },
      });
    };
    listen();
    // The arrow function looks up stop at cleanup; returning stop directly would keep the first
    // one and miss later retries.
    return () => stop();
  }, [token, id, frameId, dispatch, getState]);
}
