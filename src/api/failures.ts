/** The message of whatever a request failed with; undefined when it carries none. */
export function messageOf(failure: unknown): string | undefined {
  if (typeof failure === 'object' && failure !== null && 'message' in failure) {
    return failure.message as string | undefined;
  }
  return undefined;
}

/** Most members fail with a new error that carries only the message of the failure. */
export function wrapped(failure: unknown): never {
  throw new Error(messageOf(failure) ?? '');
}

/** A few fail with that message itself, as their callers show it directly. */
export function messageText(failure: unknown): never {
  throw messageOf(failure);
}
