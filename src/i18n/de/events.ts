import type { Translation } from '../textKeys';

export const events: Translation['events'] = {
  eventPlaylist: 'Veranstaltung',
  statusClosed: 'Veranstaltung beendet',
  statusEndDisplay: 'Endet {{date}}',
  statusOngoing: 'Veranstaltung läuft',
  statusOpenDisplay: 'Beginnt {{date}}',
  statusPending: 'Veranstaltung geplant',
};
