import { withoutCallbacks } from './sagaCallbacks';

/** A request that comes back with what went wrong, so that its result tells which one it was. */
export const failedRequest = <Payload extends object>(error: unknown, { payload }: { payload: Payload }) => ({
  ...withoutCallbacks(payload),
  error,
});
