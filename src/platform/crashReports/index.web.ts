import { desk } from '@/platform/desk';
import { masked } from './masked';

export const crashReports = masked({
  log: text => void desk.log('crashReports', 'log', { text }),
  setUserId: id => void desk.log('crashReports', 'setUserId', { id }),
  setAttributes: attributes => void desk.log('crashReports', 'setAttributes', attributes),
  recordError: (error, name) =>
    void desk.log('crashReports', 'recordError', { name, message: error.message, stack: error.stack }),
});
