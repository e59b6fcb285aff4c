/*
 * Provides the Italian labels, status lines and confirmations for an event album that can be
 * pending, open or closed.
 */
import type { Translation } from '../textKeys';

/**
 * Dates are inserted as passed, so they must arrive already formatted. The curly apostrophes need
 * no escaping inside single quotes, unlike straight ones.
 */
export const events: Translation['events'] = {
  eventPlaylist: 'Evento',
  statusClosed: 'Evento chiuso',
  statusEndDisplay: 'Termina: {{date}}',
  statusOngoing: 'Evento aperto',
  statusOpenDisplay: 'Inizia: {{date}}',
  statusPending: 'Evento in arrivo',
  confirmBodyOpenEvent: 'Vuoi aprire ora l’album "{{title}}" agli ospiti?',
  editCoverDetails: 'Modifica la copertina',
  editDetails: 'Modifica l’evento',
  eventClose: 'Chiudi l’evento',
  eventDelete: 'Elimina l’evento',
  eventOpen: 'Apri l’evento',
  qrCodePassword: 'Codice QR e password',
  toastClosed: 'L’evento è chiuso',
  toastOpen: 'L’evento è aperto',
};
