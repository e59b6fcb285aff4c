/*
 * Holds German wording for an event album: its status, the actions that open, close, edit or
 * delete it, and the messages shown afterwards.
 */
import type { Translation } from '../textKeys';

/**
 * The date slots follow the verb with no preposition, so the value must read well by itself: "12.
 * Juni" gives "Endet 12. Juni".
 */
export const events: Translation['events'] = {
  eventPlaylist: 'Veranstaltung',
  statusClosed: 'Veranstaltung beendet',
  statusEndDisplay: 'Endet {{date}}',
  statusOngoing: 'Veranstaltung läuft',
  statusOpenDisplay: 'Beginnt {{date}}',
  statusPending: 'Veranstaltung geplant',
  confirmBodyOpenEvent: 'Möchten Sie das Album „{{title}}“ jetzt für Gäste öffnen?',
  editCoverDetails: 'Titelbild bearbeiten',
  editDetails: 'Veranstaltung bearbeiten',
  eventClose: 'Veranstaltung beenden',
  eventDelete: 'Veranstaltung löschen',
  eventOpen: 'Veranstaltung eröffnen',
  qrCodePassword: 'QR-Code und Passwort',
  toastClosed: 'Die Veranstaltung ist beendet',
  toastOpen: 'Die Veranstaltung ist eröffnet',
};
