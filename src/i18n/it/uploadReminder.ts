/*
 * Contains the Italian texts for a reminder to upload photos: the invitation to try it, the choice
 * of day and time, and the notification itself. Its strings are separate labels and sentences, and
 * only the confirmation text takes values.
 */
import type { Translation } from '../textKeys';

/**
 * The confirmation in lumoraWillRemind needs both days and time filled in. The escaped line breaks
 * in invitationText leave a blank line between its two paragraphs and must survive editing.
 */
export const uploadReminder: Translation['uploadReminder'] = {
  actionableIgnore: 'Ignora',
  actionableRemindMeAnHour: "Ricordami tra un'ora",
  actionableChangeReminderSettings: 'Cambia le impostazioni del prompt di caricamento',
  daily: 'Quotidiano',
  day: 'giorno',
  friday: 'Venerdì',
  introducing: 'Introduzione di Upload Reminder',
  invitationText:
    'Non mancare mai di condividere i momenti più belli con la tua famiglia. Il Promemoria di caricamento ti chiederà di caricare le foto secondo il tuo programma preferito.\n\nQuesta è una funzione introduttiva solo per utenti Lumora selezionati. Vuoi partecipare?',
  monday: 'Lunedì',
  lumoraWillRemind:
    "Lumora ti ricorderà ogni {{days}} all' {{time}} di caricare le foto. Puoi disattivare il promemoria di caricamento nelle impostazioni dell'account.",
  notificationTitle: 'Prompt di caricamento',
  notificationBody: 'Aggiungi le foto e condividile sulla cornice ora.',
  remindMe: 'Ricordami a',
  saturday: 'Sabato',
  setupNow: 'Sì, Imposta ora',
  sunday: 'Domenica',
  thursday: 'Giovedì',
  tuesday: 'Martedì',
  uploadIsOn: 'Il promemoria di caricamento è attivo',
  uploadReminder: 'Carica promemoria',
  wednesday: 'Mercoledì',
  weekly: 'Settimanale',
  uploadTo: 'Carica a',
};
