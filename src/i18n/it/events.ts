import type { Translation } from '../textKeys';

export const events: Translation['events'] = {
  eventPlaylist: 'Evento',
  statusClosed: 'Evento chiuso',
  statusEndDisplay: 'Termina: {{date}}',
  statusOngoing: 'Evento aperto',
  statusOpenDisplay: 'Inizia: {{date}}',
  statusPending: 'Evento in arrivo',
};
