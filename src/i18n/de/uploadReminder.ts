import type { Translation } from '../textKeys';

export const uploadReminder: Translation['uploadReminder'] = {
  actionableIgnore: 'Ignorieren',
  actionableRemindMeAnHour: 'Erinnern Sie mich in einer Stunde',
  actionableChangeReminderSettings: 'Einstellungen für Upload-Aufforderung ändern',
  daily: 'Täglich',
  day: 'Tag',
  friday: 'Freitag',
  introducing: 'Einführung der Upload-Erinnerung',
  invitationText:
    'Verpassen Sie nie wieder die schönsten Momente mit Ihrer Familie. Die Upload-Erinnerung fordert dich auf, Fotos nach deinem bevorzugten Zeitplan hochzuladen.\n\nDies ist die Einführungsfunktion nur für ausgewählte Lumora-Benutzer. Möchten Sie teilnehmen?',
  monday: 'Montag',
  lumoraWillRemind:
    'Lumora wird dich alle {{days}} um {{time}} daran erinnern, Fotos hochzuladen. Du kannst die Upload-Erinnerung in deinen Kontoeinstellungen ausschalten.',
  notificationTitle: 'Aufforderung zum Hochladen',
  notificationBody: 'Fügen Sie jetzt Fotos hinzu und teilen Sie sie mit dem Rahmen.',
  remindMe: 'Erinnern Sie mich an',
  saturday: 'Samstag',
  setupNow: 'Ja, jetzt einrichten',
  sunday: 'Sonntag',
  thursday: 'Donnerstag',
  tuesday: 'Dienstag',
  uploadIsOn: 'Upload-Erinnerung ist eingeschaltet',
  uploadReminder: 'Hochladen Erinnerung',
  wednesday: 'Mittwoch',
  weekly: 'Wöchentlich',
  uploadTo: 'Hochladen zu',
};
