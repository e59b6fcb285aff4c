import { maskSecrets } from '@/core/maskSecrets';
import type { CrashReports } from './types';

/** An error may quote a request or a response, and React's own messages quote what was being rendered. */
function maskedError({ name, message, stack }: Error): Error {
  const copy = new Error(maskSecrets(message));
  return Object.assign(copy, { name, ...(stack && { stack: maskSecrets(stack) }) });
}

/** The one place that every text passes on its way out, so that no caller has to think of it. */
export const masked = (reports: CrashReports): CrashReports => ({
  log: text => reports.log(maskSecrets(text)),
  setUserId: reports.setUserId,
  setAttributes: attributes =>
    reports.setAttributes(
      Object.fromEntries(Object.entries(attributes).map(([name, text]) => [name, maskSecrets(text)])),
    ),
  recordError: (error, name) => reports.recordError(maskedError(error), name),
});
