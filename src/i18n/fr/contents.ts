/*
 * Collects the French texts for working with photos and videos: picking, captioning, uploading,
 * downloading, sorting and removing them, along with the related permission, storage and account
 * alerts. It is data without logic, so choosing between singular and plural and filling the
 * double-brace tokens are left to the reader of the texts. Most entries are single strings, while
 * those that depend on a quantity are small groups keyed by form. The import is type-only and
 * vanishes when compiled, so loading these texts does not load textKeys.
 */
import type { Translation } from '../textKeys';

/**
 * In nItems, one has the digit 1 written out and needs no value, while other needs count: 3 gives
 * "3 éléments". uploadProgress takes completed and total, so 3 and 10 give "3 éléments chargés sur
 * 10.", but uploadProgressHeader takes elapsed in place of completed. Some limits are fixed in the
 * wording (160 for a caption, 2000 items per album, 15 seconds of video, 1000 synced photos) and
 * must be edited here if they change; captionMaxLinesError and the selection limits for several
 * files receive theirs. sentBy ends in a space so that a name can follow directly.
 */
export const contents: Translation['contents'] = {
  addAlbum: 'Add album',
  addCaption: 'Ajouter Titre',
  addPhotosAndVideos: 'Ajouter des photos et des vidéos',
  alertMsgAppNeverLaunch:
    "Veuillez lancer l'application Lumora pour la première fois pour vous connecter à votre compte Lumora.",
  alertMsgNoAccount:
    "Aucun compte Lumora n'est configuré. Vous pouvez vous connecter à votre compte Lumora sur l'application Lumora.",
  alertMsgSignInAgain:
    "Cela fait un moment que vous ne vous êtes pas connecté à votre compte Lumora. Veuillez vous reconnecter avec l'application Lumora.",
  alertMsgUploadInProgress:
    'Vos photos sont en cours d’envoi. Attendez la fin de l’envoi avant d’en ajouter d’autres.',
  alertNoAccount: 'Aucun compte Lumora',
  alertStorageFull: 'Stockage complet',
  alertNoFriendPlaylist: "Vous n'avez pas d'amis ou de albums dans votre compte Lumora.",
  alertTitleUploadInProgress: 'Chargement en cours',
  allowLumoraToAccessYourCameraRoll:
    "Autorisez Lumora à partager vos photos depuis votre bibliothèque et à enregistrer des photos dans votre rouleau d'appareil photo.",
  allowLumoraToAccessYourNotification:
    "Autorisez Lumora à vous envoyer des notifications. Elles comprennent notamment des alertes, des sons et des badges d'icônes. Elles peuvent être configurées dans les paramètres.",
  allUploadingItemsWillBeCancelled: 'Tous les envois en cours seront annulés',
  cameraRoll: "rouleau d'appareil photo",
  caption: 'Légende',
  captionAdded: 'Légende ajoutée',
  captionMaxLinesError: 'La légende ne peut contenir que {{lines}}\u00a0lignes maximum',
  captionPlaceholder: 'Ajouter Titre (160 max)',
  captionUpdated: 'Légende modifiée',
  checkoutNPhotos: {
    zero: '0 photo sélectionnée',
  },
  comment: 'Commentaire',
  deleteConfirmation: {
    one: 'Cet élément sera supprimé de la bibliothèque de photos Lumora sur tous vos appareils',
    other: 'Ces éléments seront supprimés de la bibliothèque de photos Lumora sur tous vos appareils',
  },
  download: 'Télécharger',
  downloadingFromICloud: 'Téléchargement depuis iCloud',
  editCaption: 'Éditer Titre',
  facebook: 'Facebook',
  googlePhotos: 'Google Photos',
  imageSelectionLimit: {
    one: 'Tu peux seulement sélectionner 1 fichier média',
    other: 'Vous ne pouvez sélectionner que {{count}} fichiers média maximum.',
  },
  instagram: 'Instagram',
  itemDeleted: {
    one: 'Élément supprimé.',
    other: 'Élément supprimé.',
  },
  itemRemoved: {
    one: 'Élément retiré.',
    other: 'Élément retiré.',
  },
  limitedPhotoPermissionBody:
    "Vous avez donné à Lumora l'accès à un nombre limité de photos. Pour voir plus de photos dans l'application, donnez l'accès à toutes les photos.",
  maxPlaylistPhotosSupported: 'Maximum 2000\u00a0éléments par album.',
  maxVideoTimeSupported: 'Vidéos de 15\u00a0secondes maximum prises en charge.',
  nItems: {
    one: '1\u00a0élément',
    other: '{{count}} éléments',
  },
  nItemsUploaded: {
    one: '1 élément envoyé.',
    other: '{{count}} éléments envoyés.',
  },
  noPhotosInGoogle:
    "Il semble que vous n'avez aucune photo dans ce compte Google. Essayez d'ajouter des photos d'abord ou de passer à un autre compte Google dans la page des paramètres de votre compte.",
  noPhotosInFacebook:
    "Il semble que vous n'avez aucune photo dans ce compte Facebook. Essayez d'ajouter des photos d'abord ou de passer à un autre compte Facebook dans la page des paramètres de votre compte.",
  notificationPermission: 'Notification sur Lumora',
  nPhotos: {
    one: '1 photo',
    other: '{{count}} photos',
  },
  pauseVideo: 'Mettre la vidéo en pause',
  permissionStorage: "Veuillez autoriser l'application Lumora à accéder à vos photos.",
  photoGallery: 'Galerie de photos',
  photoIsBeingDownloaded: 'Veuillez patienter pendant le chargement de vos photos.',
  Photos: 'Photos',
  pickupToday: "Retrait aujourd'hui à Walmart, CVS Photo, Sam's Club ou Fujifilm Wonder Photo Shop.",
  playVideo: 'Lire la vidéo',
  printYourFavoritePhotos: 'Print your favorite photos',
  removeSelectedItemConfirm: "Voulez-vous vraiment supprimer l'élément sélectionné\u00a0?",
  removeSelectedItemsConfirm: "Voulez-vous vraiment supprimer l'élément sélectionné ?",
  sentBy: 'Envoyé par ',
  shareOnLumora: 'Partager sur Lumora',
  tableHeaderSelectAllFriend: 'MES AMIS',
  trim: 'Trim',
  unshareFriend: 'Vous avez retiré {{name}}.',
  uploadCancelled: 'Envoi annulé.',
  uploaded: 'Envoyé.',
  uploadFailed: 'Échec de l’envoi.',
  uploadProgress: '{{completed}} éléments chargés sur {{total}}.',
  uploadProgressHeader: 'Chargement de {{elapsed}} sur {{total}}',
  upToMostRecentWillBeSynced:
    '1000\u00a0photos maximum, les plus récentes ou triées par album, seront synchronisées.',
  videoSelectionLimit: 'Vous ne pouvez sélectionner que {{count}} fichiers vidéo maximum.',
  standardAlbum: 'Standard album',
  googleConnectedAlbum: 'Google connected album',
  sharedAlbum: 'Shared album',
  contentUploading: 'Envoi du contenu...',
  videoStoreReach: 'Stockage vidéo plein.',
  uploadFrom: 'Importer depuis',
  Photo: 'Photo',
  arrangeError: 'L’ordre n’a pas été enregistré. Veuillez réessayer.',
  letsAddFirstPhoto: 'Ajoutez votre première photo !',
  noPhotos: 'Aucune photo',
  removeContent: 'Retirer du contenu',
  removeItem: 'Retirer l’élément',
  removeItems: 'Retirer les éléments',
  removeSelectedSharedPlaylistItem:
    'Vos amis ne verront plus non plus ce que vous retirez de cet album partagé.',
  sortPhotos: 'Trier les photos',
  uploadinProgress: 'Envoi de {{total}} éléments...',
};
