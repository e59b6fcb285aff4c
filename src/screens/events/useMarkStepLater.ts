import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useDispatchLater } from '@/state/useDispatchLater';

type Mark = ActionOf<'UPDATE_PENDING_EVENT'>['payload'];

/** Marks a step of the checklist after a pause, also when the screen has closed by then. */
export function useMarkStepLater() {
  const dispatchLater = useDispatchLater();
  return (payload: Mark, pauseMs = 1500) =>
    dispatchLater({ type: types.UPDATE_PENDING_EVENT, payload }, pauseMs);
}
