import type { ScriptErrors } from './types';

const asError = (value: unknown) => (value instanceof Error ? value : new Error(String(value)));

export const scriptErrors: ScriptErrors = {
  listen(listener) {
    globalThis.addEventListener?.('error', ({ error, message }) => listener(asError(error ?? message), true));
    globalThis.addEventListener?.('unhandledrejection', ({ reason }) => listener(asError(reason), false));
  },
};
