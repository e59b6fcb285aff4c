/*
 * Holds the French wording of the upload reminder: its introduction, the choice of rhythm, day and
 * time, and the notification itself. The entries are independent strings on one level. Only one of
 * them takes values from its caller; the others are shown exactly as written.
 */
import type { Translation } from '../textKeys';

/**
 * `lumoraWillRemind` needs both `days` and `time`, and inserts them without translating or
 * inflecting them. Its wording "tous les {{days}}" calls for a plural: `days` "lundis" with `time`
 * "18:00" gives "tous les lundis à 18:00". The weekday entries here are singular and capitalised,
 * so passing one in directly would not fit that sentence. Without `time`, the text would keep its
 * "à" followed by nothing.
 */
export const uploadReminder: Translation['uploadReminder'] = {
  actionableIgnore: 'Ignorer',
  actionableRemindMeAnHour: 'Rappelez-moi dans une heure',
  actionableChangeReminderSettings: "Modifier les paramètres de l'invite de téléchargement",
  daily: 'Quotidien',
  day: 'jour',
  friday: 'Vendredi',
  introducing: 'Présentation du rappel de téléchargement',
  invitationText:
    "Ne manquez jamais de partager les meilleurs moments avec votre famille. Le rappel de téléchargement vous invitera à télécharger des photos selon le calendrier de votre choix. Il s'agit d'une fonction de lancement réservée à certains utilisateurs Lumora. Voulez-vous participer ?",
  monday: 'Lundi',
  lumoraWillRemind:
    'Lumora vous rappellera tous les {{days}} à {{time}} de télécharger des photos. Vous pouvez désactiver le rappel de téléchargement dans les paramètres de votre compte.',
  notificationTitle: 'Invitation à télécharger',
  notificationBody: 'Ajoutez des photos et partagez-les sur le cadre maintenant.',
  remindMe: 'Rappelez-moi à',
  saturday: 'Samedi',
  setupNow: 'Oui, configurer maintenant',
  sunday: 'Dimanche',
  thursday: 'Jeudi',
  tuesday: 'Mardi',
  uploadIsOn: 'Le rappel de téléchargement est activé',
  uploadReminder: 'Télécharger un rappel',
  wednesday: 'Mercredi',
  weekly: 'Hebdomadaire',
  uploadTo: 'Télécharger vers',
};
