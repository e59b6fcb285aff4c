/*
 * Supplies the Spanish texts of the reminder to upload photos: its introduction, its schedule and
 * the notification with its actions.
 */
import type { Translation } from '../textKeys';

/**
 * The value of day is in lower case because it fits inside lumoraWillRemind, after "cada": with
 * days "día" the text reads "te recordará cada día". The weekday names are capitalised to stand
 * alone as labels. Both days and time must be supplied by the caller.
 */
export const uploadReminder: Translation['uploadReminder'] = {
  actionableIgnore: 'Ignorar',
  actionableRemindMeAnHour: 'Recordármelo en una hora',
  actionableChangeReminderSettings: 'Cambiar la configuración de la solicitud de carga',
  daily: 'Diario',
  day: 'día',
  friday: 'Viernes',
  introducing: 'Presentamos el recordatorio de subida de fotos',
  invitationText:
    'No dejes de compartir los mejores momentos con tu familia. Upload Reminder te pedirá que subas las fotos en el horario que prefieras.\n\nEsta es la función introductoria sólo para usuarios seleccionados de Lumora. ¿Quieres participar?',
  monday: 'Lunes',
  lumoraWillRemind:
    'Lumora te recordará cada {{days}} a la {{time}} que subas las fotos. Puedes desactivar el recordatorio de subida en la configuración de tu cuenta.',
  notificationTitle: 'Recordatorio de subida',
  notificationBody: 'Añade fotos y compártelas en el marco ahora.',
  remindMe: 'Recuérdame en',
  saturday: 'Sábado',
  setupNow: 'Sí, configurar ahora',
  sunday: 'Domingo',
  thursday: 'Jueves',
  tuesday: 'Martes',
  uploadIsOn: 'El recordatorio de subida está activado',
  uploadReminder: 'Cargar recordatorio',
  wednesday: 'Miércoles',
  weekly: 'Semanal',
  uploadTo: 'Subir a',
};
