let last: Promise<unknown> = Promise.resolve();

/** Callers do not wait for the store; without a queue a removal could overtake the token written after it. */
export function inOrder<Result>(action: () => Promise<Result>): Promise<Result> {
  const result = last.then(action);
  last = result.catch(() => undefined);
  return result;
}

/** Reading waits for what was asked for before it, and nothing waits for a reading. */
export const afterChanges = <Result>(read: () => Promise<Result>): Promise<Result> => last.then(read);
