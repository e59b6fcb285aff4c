import { desk } from '@/platform/desk';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  log: text => void desk.log('crashReports', 'log', { text }),
  setUserId: id => void desk.log('crashReports', 'setUserId', { id }),
  setAttributes: attributes => void desk.log('crashReports', 'setAttributes', attributes),
  recordError: (error, name) =>
    void desk.log('crashReports', 'recordError', { name, message: error.message, stack: error.stack }),
};
