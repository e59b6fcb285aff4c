import type { Translation } from '../textKeys';

export const events: Translation['events'] = {
  eventPlaylist: 'Événement',
  statusClosed: 'Événement terminé',
  statusEndDisplay: 'Fin : {{date}}',
  statusOngoing: 'Événement en cours',
  statusOpenDisplay: 'Début : {{date}}',
  statusPending: 'Événement à venir',
};
