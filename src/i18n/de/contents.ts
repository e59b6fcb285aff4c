/*
 * Supplies the German wording around photos and videos: picking them, captioning, uploading,
 * downloading, and the alerts for account, storage and permission problems. The object holds text
 * and no logic, so choosing a plural form and filling the double-brace slots is left to whoever
 * reads it. Entries that depend on a number are nested objects with keys such as zero, one and
 * other, while the rest are single strings. german.ts imports the object and places it under the
 * same name in the full translation. The type import is erased at build time, so textKeys is not
 * loaded at run time on account of it.
 */
import type { Translation } from '../textKeys';

/**
 * Some limits are written into the text (160 characters, 2000 entries, 15 seconds, 1000 photos)
 * and must be edited here when they change; captionMaxLinesError and videoSelectionLimit take
 * theirs through lines and count. In imageSelectionLimit, one spells out the 1, while other with
 * count 5 reads "bis zu 5 Mediendateien". The forms of deleteConfirmation and itemRemoved differ
 * in grammar alone and show no number. With elapsed 3 and total 10, uploadProgressHeader gives "3
 * von 10 hochgeladen". Keys are case-sensitive: Photos and photos are separate entries. sentBy
 * ends in a space, so a name can follow directly; trimming it would join the words.
 */
export const contents: Translation['contents'] = {
  addAlbum: 'Add album',
  addCaption: 'Bildunterschrift hinzufügen',
  addNMoreToContinue: 'Zum Fortfahren {{count}} mehr hinzufügen',
  addPhotosAndVideos: 'Fotos und Videos hinzufügen',
  alertMsgAppNeverLaunch:
    'Bitte starten Sie die Lumora-App das erste Mal, um sich auf Ihren Lumora-Konto einzuloggen.',
  alertMsgNoAccount:
    'Es wurde kein Lumora-Konto konfiguriert. Sie können sich auf die Lumora-App in Ihrem Lumora-Konto einloggen.',
  alertMsgSignInAgain:
    'Sie haben sich eine Weile nicht in Ihrem Lumora-Konto eingeloggt. Bitte nutzen Sie die Lumora-App, um sich wieder einzuloggen.',
  alertMsgUploadInProgress:
    'Deine Fotos werden noch hochgeladen. Bitte warte, bis das erledigt ist, bevor du weitere hinzufügst.',
  alertNoAccount: 'Kein Lumora-Konto',
  alertStorageFull: 'Speicher voll',
  alertNoFriendPlaylist: 'Du hast keine Freunde oder Alben in deinem Lumora-Konto.',
  alertTitleUploadInProgress: 'Upload läuft',
  allowLumoraToAccessYourCameraRoll:
    'Erlaube Lumora, deine Fotos aus deiner Bibliothek freizugeben und speichere Fotos in deiner Kamerarolle.',
  allowLumoraToAccessYourNotification:
    'Erlauben Sie Lumora, Ihnen Benachrichtigungen zu senden. Dazu können Warnungen, Klänge und Symbolabzeichen gehören. Diese können in den Einstellungen konfiguriert werden.',
  allUploadingItemsWillBeCancelled: 'Alle laufenden Uploads werden abgebrochen',
  cameraRoll: 'Kamerarolle',
  caption: 'Bildtitel',
  captionAdded: 'Bildunterschrift hinzugefügt',
  captionMaxLinesError: 'Bildunterschriften dürfen max. {{lines}} Zeilen umfassen',
  captionPlaceholder: 'Bildunterschrift hinzufügen (max. 160)',
  captionUpdated: 'Bildunterschrift geändert',
  checkoutNPhotos: {
    zero: 'Kein Foto ausgewählt',
  },
  comment: 'Kommentar',
  deleteConfirmation: {
    one: 'Dieses Element wird auf all Ihren Geräten aus der Lumora-Fotobibliothek gelöscht.',
    other: 'Diese Elemente werden auf all Ihren Geräten aus der Lumora-Fotobibliothek gelöscht.',
  },
  download: 'Herunterladen',
  downloadingFromICloud: 'Herunterladen von iCloud',
  editCaption: 'Bildunterschrift Bearbeiten',
  facebook: 'Facebook',
  googlePhotos: 'Google Fotos',
  imageSelectionLimit: {
    one: 'Du kannst nur 1 Mediendatei auswählen',
    other: 'Sie dürfen nur bis zu {{count}} Mediendateien auswählen',
  },
  instagram: 'Instagram',
  itemRemoved: {
    one: 'Element entfernt.',
    other: 'Elemente entfernt.',
  },
  limitedPhotoPermissionBody:
    'Du hast Lumora nur Zugriff auf eine bestimmte Anzahl von Fotos gewährt. Um mehr Fotos in der App zu sehen, gib den Zugriff auf alle Fotos frei.',
  maxPlaylistPhotosSupported: 'Maximal 2000 Einträge pro Album.',
  maxVideoTimeSupported: 'Unterstützt Videos mit einer Länge von bis zu 15 Sekunden.',
  nItems: {
    other: '{{count}} Fotos',
  },
  nItemsUploaded: {
    one: '1 Element hochgeladen.',
    other: '{{count}} Elemente hochgeladen.',
  },
  noPhotosInGoogle:
    'Es scheint, dass Sie keine Fotos auf diesem Google-Konto haben. Fügen Sie zuerst Fotos hinzu oder wechseln Sie auf Ihrer Kontoeinstellungsseite zu einem anderen Google-Konto.',
  noPhotosInFacebook:
    'Es scheint, dass Sie keine Fotos auf diesem Facebook-Konto haben. Fügen Sie zuerst Fotos hinzu oder wechseln Sie auf Ihrer Kontoeinstellungsseite zu einem anderen Facebook-Konto.',
  notificationPermission: 'Benachrichtigung über Lumora',
  partnerWithFujifilm: '- Partner von Fujifilm',
  pauseVideo: 'Video anhalten',
  permissionStorage: 'Bitte erlauben Sie der Lumora-App den Zugriff auf Ihre Fotos.',
  Photo: 'Foto',
  photoGallery: 'Fotogalerie',
  photoIsBeingDownloaded: 'Bitte warte, bis deine Fotos geladen sind.',
  photos: 'fotos',
  Photos: 'Fotos',
  photoSettings: 'Fotoeinstellungen',
  pickupToday: "Abholung heute bei Walmart, CVS Photo, Sam's Club oder Fujifilm Wonder Photo Shop",
  playVideo: 'Video abspielen',
  printNPhotosAllowed: 'Fortsetzen (✓)',
  printYourFavoritePhotos: 'Print your favorite photos',
  removeSelectedItemConfirm: 'Möchten Sie das ausgewählte Element wirklich entfernen?',
  removeSelectedItemsConfirm: 'Möchten Sie das ausgewählte Element wirklich entfernen?',
  sentBy: 'Gesendet von ',
  shareOnLumora: 'auf Lumora teilen',
  tableHeaderSelectAllFriend: 'MEINE FREUNDE',
  trim: 'Trim',
  unshareFriend: 'Sie haben "{{name}}" entfernt.',
  uploadCancelled: 'Upload abgebrochen.',
  uploaded: 'Hochgeladen.',
  uploadFailed: 'Upload fehlgeschlagen.',
  uploadProgress: '{{total}} Elemente werden hochgeladen ...',
  uploadProgressHeader: '{{elapsed}} von {{total}} hochgeladen',
  upToMostRecentWillBeSynced:
    'Maximal die 1000 neuesten oder in Alben sortierte Fotos werden synchronisiert.',
  videoSelectionLimit: 'Sie dürfen nur bis zu {{count}} Mediendateien auswählen',
  standardAlbum: 'Standard album',
  googleConnectedAlbum: 'Google connected album',
  sharedAlbum: 'Shared album',
  contentUploading: 'Inhalte werden hochgeladen ...',
  videoStoreReach: 'Videospeicher voll.',
  uploadFrom: 'Hochladen aus',
};
