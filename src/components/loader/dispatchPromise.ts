import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';

interface Payload {
  resolve?: (...values: unknown[]) => void;
  reject?: (...values: unknown[]) => void;
}

/** Turns a request action into a promise of its answer; callbacks that the action brings along hear it first. */
export function dispatchPromise<Answer = unknown>(
  action: Action,
  dispatch: Dispatch<Action>,
): Promise<Answer> {
  const own = (action.payload ?? {}) as Payload;
  return new Promise((resolve, reject) => {
    const payload: Payload = {
      ...own,
      resolve(...values) {
        own.resolve?.(...values);
        resolve(values[0] as Answer);
      },
      reject(...values) {
        own.reject?.(...values);
        reject(values[0]);
      },
    };
    dispatch({ ...action, payload } as Action);
  });
}
