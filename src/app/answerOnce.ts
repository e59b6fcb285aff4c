import { reportFault } from '@/platform/reportFault';

type Callback = (...values: unknown[]) => void;

export interface Request {
  type: string;
  key?: string;
  payload?: unknown;
}

export interface WaitingRequest {
  action: Request;
  refuse: (reason: unknown) => void;
}

const isCallback = (value: unknown): value is Callback => typeof value === 'function';

/**
 * An action of which the caller hears exactly one outcome, the first: a handler that is ended after its response has
 * nothing more to say. `refuse` answers whoever still waits, and never fails: an error would end all workflows.
 */
export function answerOnce(action: Request): WaitingRequest {
  const payload = (action.payload ?? {}) as Record<string, unknown>;
  const { resolve, reject } = payload;
  if (!isCallback(resolve) && !isCallback(reject)) return { action, refuse() {} };
  let isAnswered = false;
  const once =
    (callback: unknown): Callback =>
    (...values) => {
      if (isAnswered) return;
      isAnswered = true;
      if (isCallback(callback)) callback(...values);
    };
  const callbacks = { resolve: once(resolve), reject: once(reject) };
  function refuse(reason: unknown) {
    try {
      callbacks.reject(reason);
    } catch (error) {
      reportFault(error);
    }
  }
  return { action: { ...action, payload: { ...payload, ...callbacks } }, refuse };
}
