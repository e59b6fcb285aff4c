import { reportFault } from '@/platform/reportFault';

type Callback = (...values: unknown[]) => void;

export interface Request {
  type: string;
  key?: string;
  joins?: boolean;
  payload?: unknown;
}

export interface WaitingRequest {
  action: Request;
  refuse: (reason: unknown) => void;
  /** Lets the caller of another request hear the same outcome; false when it is out already. */
  join: (other: Request) => boolean;
}

const callersPart = ({ payload }: Request) => (payload ?? {}) as Record<string, unknown>;

const isCallback = (value: unknown): value is Callback => typeof value === 'function';

/** A caller who fails must not end the workflow, nor keep the others from hearing. */
function tell(callback: unknown, values: unknown[]) {
  try {
    if (isCallback(callback)) callback(...values);
  } catch (error) {
    reportFault(error);
  }
}

/**
 * An action of which the caller hears exactly one outcome, the first: a handler that is ended after its response has
 * nothing more to say. `refuse` answers whoever still waits.
 */
export function answerOnce(action: Request): WaitingRequest {
  const payload = callersPart(action);
  const callers = [payload];
  const isAwaited = action.joins || isCallback(payload.resolve) || isCallback(payload.reject);
  if (!isAwaited) return { action, refuse() {}, join: () => false };
  let isAnswered = false;
  const once =
    (outcome: 'resolve' | 'reject'): Callback =>
    (...values) => {
      if (isAnswered) return;
      isAnswered = true;
      for (const { [outcome]: callback } of callers) tell(callback, values);
    };
  const callbacks = { resolve: once('resolve'), reject: once('reject') };
  function join(other: Request) {
    if (!isAnswered) callers.push(callersPart(other));
    return !isAnswered;
  }
  return { action: { ...action, payload: { ...payload, ...callbacks } }, refuse: callbacks.reject, join };
}
