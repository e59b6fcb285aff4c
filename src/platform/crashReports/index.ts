import type { CrashReports } from './types';

let sdk: CrashReports | undefined;

/**
 * The SDK needs project files that only its owner may hold, so this code builds without it. A build that
 * has them calls this once before the application starts; until then nothing is reported.
 */
export function plugCrashReports(service: CrashReports): void {
  sdk = service;
}

export const crashReports: CrashReports = {
  log: text => sdk?.log(text),
  setUserId: id => sdk?.setUserId(id),
  setAttributes: attributes => sdk?.setAttributes(attributes),
  recordError: (error, name) => sdk?.recordError(error, name),
};
