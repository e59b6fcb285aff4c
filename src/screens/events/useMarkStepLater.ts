import { useStore } from 'react-redux';
import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import { selectUserProfileId } from '@/state/selectors';

type Mark = ActionOf<'UPDATE_PENDING_EVENT'>['payload'];

/** Marks a step of the checklist after a pause, also when the screen has closed by then, but not for the next user. */
export function useMarkStepLater() {
  const { dispatch, getState } = useStore<RootState, Action>();
  return (payload: Mark, pauseMs = 1500) => {
    const host = selectUserProfileId(getState());
    setTimeout(() => {
      if (selectUserProfileId(getState()) === host) dispatch({ type: types.UPDATE_PENDING_EVENT, payload });
    }, pauseMs);
  };
}
