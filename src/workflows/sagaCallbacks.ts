interface MaybeCallbacks {
  payload?: unknown;
}

function callback(action: MaybeCallbacks | undefined, name: 'resolve' | 'reject') {
  const payload = action?.payload as Record<string, unknown> | null | undefined;
  const found = payload?.[name];
  return typeof found === 'function' ? found : undefined;
}

export function resolveCallback(action: MaybeCallbacks | undefined, ...value: [unknown?]) {
  callback(action, 'resolve')?.(...value);
}

export function resolveCallbackWithParams(action: MaybeCallbacks | undefined, ...values: unknown[]) {
  callback(action, 'resolve')?.(...values);
}

export function rejectCallback(action: MaybeCallbacks | undefined, ...reason: [unknown?]) {
  callback(action, 'reject')?.(...reason);
}
