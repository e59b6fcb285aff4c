import { reportFault } from '@/platform/reportFault';

interface MaybeCallbacks {
  payload?: unknown;
}

function callback(action: MaybeCallbacks | undefined, name: 'resolve' | 'reject') {
  const payload = action?.payload as Record<string, unknown> | null | undefined;
  const found = payload?.[name];
  return typeof found === 'function' ? found : undefined;
}

/** What a result action may repeat of its request: the state must not come to hold the caller's functions. */
export function withoutCallbacks<Payload extends object>(
  payload: Payload,
): Omit<Payload, 'resolve' | 'reject'> {
  const { resolve: _resolve, reject: _reject, ...fields } = payload as Payload & Record<string, unknown>;
  return fields as Omit<Payload, 'resolve' | 'reject'>;
}

export function resolveCallback(action: MaybeCallbacks | undefined, ...value: [unknown?]) {
  callback(action, 'resolve')?.(...value);
}

export function resolveCallbackWithParams(action: MaybeCallbacks | undefined, ...values: unknown[]) {
  callback(action, 'resolve')?.(...values);
}

/** A fault of the program is reported here, so that no handler has to think of it. */
export function rejectCallback(action: MaybeCallbacks | undefined, ...reason: [unknown?]) {
  reportFault(reason[0]);
  callback(action, 'reject')?.(...reason);
}
