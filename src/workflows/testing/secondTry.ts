import type { Action } from '@/core/action';
import type { RootState } from '@/state/rootState';
import type { Binding } from '../binding';
import { runHandler } from './runHandler';

/** Runs one request to its end; the result is what its caller hears and the state that it leaves. */
export async function press(bindings: Binding[], action: Action, state: Partial<RootState>) {
  const handler = bindings.find(({ type }) => type === action.type)?.handler;
  if (!handler) throw new Error(`${action.type} is not bound`);
  let outcome = 'nothing';
  const payload = {
    ...(action.payload as object),
    resolve: () => {
      outcome = 'done';
    },
    reject: () => {
      outcome = 'refused';
    },
  };
  const run = runHandler(handler as never, { ...action, payload }, state);
  await run.task.toPromise();
  return { outcome, state: run.getState() };
}

/** Presses the button once more after a first response that was lost; what each press came to. */
export async function pressTwice(bindings: Binding[], action: Action, state: Partial<RootState>) {
  const first = await press(bindings, action, state);
  const second = await press(bindings, action, first.state);
  return [first.outcome, second.outcome];
}
