import { call, type SagaGenerator } from 'typed-redux-saga';

/**
 * Waits for a change that the service makes once. When its response was lost, or somebody else was faster, the next
 * try is refused although nothing is left to do: what the service lists by then tells.
 */
export const unlessDone = <Result>(request: Promise<Result>, isDone: () => Promise<boolean>) =>
  request.catch(async (refusal: unknown): Promise<undefined> => {
    if (!(await isDone().catch(() => false))) throw refusal;
  });

/** Whether a membership or an invitation to one is gone. */
export const lacks = (list: readonly { memberId?: number }[], memberId: number | undefined) =>
  !list.some(entry => entry.memberId === memberId);

/** Reads lists anew after a change, which stands whether or not that succeeds. */
export function* refresh(read: () => SagaGenerator<unknown>): SagaGenerator<void> {
  try {
    yield* call(read);
  } catch {
    // The lists are read again when their screens come to the front.
  }
}
