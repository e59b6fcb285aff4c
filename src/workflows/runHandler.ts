/*
 * Builds a small store around one saga from the real reducer, a channel and a list of dispatched
 * actions, so that a test can inspect state and actions afterwards.
 */
import { runSaga, type SagaIterator, stdChannel } from 'redux-saga';
import type { Action } from '@/core/action';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';

type Slices = { [Key in keyof RootState]?: Partial<RootState[Key]> };

/** For tests: runs one handler over a state, which its actions change, and keeps what it sends. */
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
  // The reducer runs before the channel, so a saga woken by an action already reads the state it
  // produced.
  const dispatch = (next: Action) => {
    sent.push(next);
    state = reducer(state, next);
    channel.put(next);
  };
  const task = runSaga({ channel, dispatch, getState: () => state }, handler, action as Handled);
  return { sent, dispatch, task, getState: () => state };
}
