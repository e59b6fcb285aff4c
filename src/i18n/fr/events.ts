/*
 * Names the states of an event album in French and labels the actions that edit, open, close or
 * delete it.
 */
import type { Translation } from '../textKeys';

/**
 * The two display texts take date and print it as given. confirmBodyOpenEvent brings its own
 * guillemets, so title must come without quotes.
 */
export const events: Translation['events'] = {
  eventPlaylist: 'Événement',
  statusClosed: 'Événement terminé',
  statusEndDisplay: 'Fin : {{date}}',
  statusOngoing: 'Événement en cours',
  statusOpenDisplay: 'Début : {{date}}',
  statusPending: 'Événement à venir',
  confirmBodyOpenEvent: 'Voulez-vous ouvrir maintenant l’album « {{title}} » aux invités ?',
  editCoverDetails: 'Modifier la couverture',
  editDetails: 'Modifier l’événement',
  eventClose: 'Clore l’événement',
  eventDelete: 'Supprimer l’événement',
  eventOpen: 'Ouvrir l’événement',
  qrCodePassword: 'QR code et mot de passe',
  toastClosed: 'L’événement est clos',
  toastOpen: 'L’événement est ouvert',
};
