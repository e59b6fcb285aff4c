import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useDispatchLater } from '@/state/useDispatchLater';

type Mark = ActionOf<'UPDATE_PENDING_EVENT'>['payload'];

const PAUSE_MS = 1500;

/** Marks a step of the checklist after a pause, also when the screen has closed by then. */
export function useMarkStepLater() {
  const dispatchLater = useDispatchLater();
  return (payload: Mark) => dispatchLater({ type: types.UPDATE_PENDING_EVENT, payload }, PAUSE_MS);
}
