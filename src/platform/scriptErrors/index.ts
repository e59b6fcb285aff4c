import { asError } from './asError';
import type { ScriptErrors } from './types';

type Handler = (error: unknown, isFatal?: boolean) => void;

/** The runtime's global hook for errors; React Native declares no type for it. */
const { ErrorUtils: hook } = globalThis as {
  ErrorUtils?: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };
};

export const scriptErrors: ScriptErrors = {
  listen(listener) {
    const previous = hook?.getGlobalHandler();
    hook?.setGlobalHandler((error, isFatal = false) => {
      listener(asError(error), isFatal);
      previous?.(error, isFatal);
    });
  },
};
