import type { CrashReports } from './types';

export const crashReports = {} as CrashReports;
