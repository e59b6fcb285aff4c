import type { Dispatch } from 'redux';
import type { Action, ResponseOf } from '@/core/action';

interface Payload {
  resolve?: (...values: unknown[]) => void;
  reject?: (...values: unknown[]) => void;
}

/**
 * Turns a request action into a promise of its response, whose type the action's payload declares. It rejects with
 * `Replaced` when a newer request takes its place, and stays open only when the session ends, with all screens.
 * Callbacks that the action brings along hear it first.
 */
export function dispatchPromise<Request extends Action>(
  action: Request,
  dispatch: Dispatch<Action>,
): Promise<ResponseOf<Request['type']>> {
  const own = (action.payload ?? {}) as Payload;
  return new Promise((resolve, reject) => {
    const payload: Payload = {
      ...own,
      resolve(...values) {
        own.resolve?.(...values);
        resolve(values[0] as ResponseOf<Request['type']>);
      },
      reject(...values) {
        own.reject?.(...values);
        reject(values[0]);
      },
    };
    dispatch({ ...action, payload } as Action);
  });
}
