import type { Translation } from '../textKeys';

export const events: Translation['events'] = {
  errorSentInvite: '{{email}} has already sent invite',
};
