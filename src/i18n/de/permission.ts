/*
 * Supplies the German wording for asking for access to photos, storage, camera and notifications,
 * and for leading the user to the system settings once access was refused. The android and ios
 * branches are separate because the two platforms use different settings paths and choices; texts
 * that do not depend on the platform sit beside them. Inside a branch, the allow texts make the
 * request, the grantGuide texts describe the way through the settings, and download covers saving
 * photos to the phone. german.ts places the object in the full translation.
 */
import type { Translation } from '../textKeys';

/**
 * The branches do not hold the same keys: grantGuideStorage and grantGuidePhotoVideo exist under
 * android alone, the option to select photos under ios alone, so a lookup must match the platform.
 * Keys containing & need quotes. The b tags must stay paired, while a > between them is ordinary
 * text separating menu levels. Some ios guides quote option labels word for word, such as "Alle
 * Fotos" from optionAllPhotos, so a changed label has to be changed in the guides too. qos exists
 * at the top level and under ios with different wording. download.descriptionBlocked is for access
 * already refused and points to the settings, unlike description.
 */
export const permission: Translation['permission'] = {
  android: {
    allowAccess: 'Zugriff auf Speicher erlauben',
    allowAccessAllPhotos: 'Zugriff auf Fotos zulassen',
    grantGuide:
      'Der Zugriff wurde zuvor verweigert. Bitte gewähren Sie den Zugriff unter <b>Einstellungen</b> > <b>Apps</b> > <b>Lumora</b> > <b>Berechtigungen</b>. Tippen Sie auf <b>Dateien und Medien</b>, um nur den <b>Zugriff nur auf Mediendateien zulassen</b>.',
    grantGuideStorage:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Storage</b> permission.',
    grantGuidePhotoVideo:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Photos and Videos</b> permission.',
    grantGuideCamera:
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> permission.',
    'grantGuideCamera&Storage':
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> and <b>Storage</b> permissions.',
    'grantGuideCamera&PhotoVideo':
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> and <b>Photos and Videos</b> permissions.',
    optionNone: 'Keine',
    download: {
      description:
        'Um Fotos von Ihren Alben zu Ihrem Handy zu speichern, muss Lumora auf Ihre Speicherung zugreifen',
      descriptionBlocked:
        'Lumora hat keinen Zugriff auf Ihre Speicherung. Um den Zugriff zu ermöglichen, gehen Sie bitte zu Einstellungen und schalten Sie Genehmigung von In-App Speicherzugriff ein',
      title: 'Zugriff auf Speicher',
    },
    goToSettings: 'Zu den Einstellungen',
  },
  ios: {
    allowAccess: 'Zugriff auf Fotobibliothek erlauben',
    allowAccessAllPhotos: 'Zugriff auf alle Fotos zulassen',
    'allowAccessAllPhotos&Camera': 'Zugriff erlauben, um Fotos von Ihrer Kamera hochzuladen',
    instruction:
      'Um die volle Funktionalität der App zu erhalten, wählen Sie <b>Zugriff auf alle Fotos zulassen</b> aus.\nMit dieser Zugriffsoption können Sie Ihre gesamte Fotobibliothek anzeigen.',
    instructionCamera:
      'Um die volle Funktionalität der App zu nutzen, wählen Sie <b>Zugriff auf alle Fotos zulassen</b> aus und aktivieren Sie die Option <b>Kamerazugriff</b>. Sie können dies jederzeit in Ihren Geräteeinstellungen ändern.',
    grantGuide:
      'Der Zugriff wurde zuvor verweigert. Bitte gewähren Sie den Zugriff unter <b>Einstellungen > Lumora > Fotos</b>. Um die volle Funktionalität der App zu erhalten, wählen Sie <b>Alle Fotos</b> aus.',
    grantGuideCamera:
      'Der Zugriff wurde zuvor verweigert. Bitte gewähren Sie den Zugriff unter <b>Einstellungen</b> > <b>Lumora</b> > <b>Kamera</b>.',
    'grantGuideCamera&Storage':
      'Der Zugriff wurde zuvor verweigert. Bitte gewähren Sie den Zugriff unter <b>Einstellungen</b> > <b>Lumora</b> > <b>Fotos</b>. Um die volle Funktionalität der App zu nutzen, wählen Sie <b>Alle Fotos</b> aus und aktivieren Sie die Option <b>Kamerazugriff</b>.',
    optionSelectPhotos: 'Fotos auswählen...',
    optionAllowAccessAll: 'Zugriff auf alle Fotos zulassen',
    optionDontAllow: 'Nicht zulassen',
    optionSelectedPhotos: 'Ausgewählte Fotos',
    optionAllPhotos: 'Alle Fotos',
    optionNone: 'Keine',
    qos: 'Wir respektieren Ihre Privatsphäre.',
    download: {
      description:
        'Um Fotos von Ihren Alben zu Ihrem Handy zu speichern, muss Lumora auf Ihre Fotobibliothek zugreifen',
      descriptionBlocked:
        'Lumora hat keinen Zugriff auf Ihre Fotos oder Videos. Um den Zugriff zu ermöglichen, gehen Sie bitte zu Einstellungen und schalten Sie Fotos ein',
      title: 'Zugriff auf Fotos',
    },
    goToSettings: 'Zu den Einstellungen',
  },
  doItLater: 'Später',
  qos: 'Wir respektieren Ihre Privatsphäre. Niemand sonst erhält dadurch Zugriff auf Ihre Fotos.',
  qosCamera: 'Wir respektieren Ihre Privatsphäre. Niemand sonst erhält dadurch Zugriff auf Ihre Kamera.',
  openSettings: 'Einstellungen öffnen',
  gotoAppInfo: 'App-Info aufrufen',
  chooseAccess: 'Zugriff auswählen',
  limitedText: 'Eingeschränkter Zugriff auf Fotos',
  limitedButtonText: 'Jetzt ändern',
  notificationBlockedTitle: 'Bitte Benachrichtigung aktivieren',
  notificationBlockedDescription:
    'Sie erhalten dann Benachrichtigungen über neue Fotos und Likes von anderen.',
  turnOnCamera: 'Kamerazugriff einschalten, um Fotos und Videos aufzunehmen',
  turnOnNow: 'Jetzt aktivieren',
};
