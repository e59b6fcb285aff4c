import type { Translation } from '../textKeys';

export const events: Translation['events'] = {
  eventPlaylist: 'Evento',
  statusClosed: 'Evento cerrado',
  statusEndDisplay: 'Termina: {{date}}',
  statusOngoing: 'Evento abierto',
  statusOpenDisplay: 'Empieza: {{date}}',
  statusPending: 'Próximo evento',
};
