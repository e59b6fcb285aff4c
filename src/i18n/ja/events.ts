import { events as englishEvents } from '../en/events';
import type { Translation } from '../textKeys';

/** Event albums are offered in English only. */
export const events: Translation['events'] = {
  ...englishEvents,
  errorSentInvite: '{{email}} has already sent invite',
};
