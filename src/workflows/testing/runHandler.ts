import { runSaga, type SagaIterator, stdChannel, type Task } from 'redux-saga';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';

type Slices = { [Key in keyof RootState]?: Partial<RootState[Key]> };

/** Runs one handler over a state, which its actions change, and keeps what it sends. */
export function runHandler<Handled>(
  handler: (action: Handled) => SagaIterator,
  action: NoInfer<Handled>,
  slices: Slices = {},
) {
  let state = reducer(undefined, { type: 'start' } as never);
  for (const [name, fields] of Object.entries(slices)) {
    state = { ...state, [name]: { ...state[name as keyof RootState], ...fields } };
  }
  const sent: Action[] = [];
  const channel = stdChannel();
  const dispatch = (next: Action) => {
    sent.push(next);
    state = reducer(state, next);
    channel.put(next);
    // As in the application, a sign-out ends whatever still runs.
    if (next.type === types.LOGOUT_SUCCESS) task?.cancel();
  };
  let task: Task | undefined;
  task = runSaga({ channel, dispatch, getState: () => state }, handler, action as Handled);
  return { sent, dispatch, task, getState: () => state };
}
