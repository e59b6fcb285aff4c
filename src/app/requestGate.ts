import { type END, stdChannel } from 'redux-saga';
import type { Action } from '@/core/action';

/**
 * Leads actions to the workflows. While it is closed they wait, and then follow in the order in which they came. The
 * store opens it when the first screen is rendered.
 */
export function createRequestGate() {
  const channel = stdChannel<Action>();
  const { put } = channel;
  let held: (Action | END)[] | undefined;
  channel.put = action => {
    if (held) held.push(action);
    else put(action);
  };
  return {
    channel,
    close() {
      held ??= [];
    },
    open() {
      const waiting = held ?? [];
      held = undefined;
      for (const action of waiting) put(action);
    },
  };
}
