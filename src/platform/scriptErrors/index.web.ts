import { asError } from './asError';
import type { ScriptErrors } from './types';

export const scriptErrors: ScriptErrors = {
  listen(listener) {
    globalThis.addEventListener?.('error', ({ error, message }) => listener(asError(error ?? message), true));
    globalThis.addEventListener?.('unhandledrejection', ({ reason }) => listener(asError(reason), false));
  },
};
