/*
 * Holds the Italian wording for picking, captioning, uploading, sharing, printing and removing
 * photos and videos. An entry is either a plain string or a group of plural forms, and callers
 * read both in the same way, by passing the key of the entry. For a group, `t` uses the option
 * `count` to choose a form and then fills the placeholders of that form. Plain strings may contain
 * `{{count}}` too, but there the number is merely inserted and the wording stays the same.
 */
import type { Translation } from '../textKeys';

/**
 * A plural group must have both `one` and `other`, even when they are identical as in
 * `printNPhotos`; otherwise `t` returns the object itself instead of a text. `zero` is optional:
 * count 0 gives "Carrello di stampa" for `printBasketNItem`, but "0 voci" for `nItems`, which
 * falls back to `other`. Some groups need a second option: `printNNPhotos` with `count` 3 and
 * `max` 10 gives "Continua (3/10)", and `notificationNPhotosUploaded` chooses by `count` but
 * prints `imageCount`. The space ending `sentBy` separates it from the name that follows.
 */
export const contents: Translation['contents'] = {
  letsGetStarted: 'Primi passi',
  selectMorePhotos: 'Seleziona altre foto...',
  limitedPhotoPermission: 'Accesso limitato alle foto',
  keepCurrentSelection: 'Mantieni la selezione attuale',
  enableLibraryAccess: "Consenti l'accesso a memoria e fotocamera",
  details: 'Dettagli',
  changeSettings: 'Modifica impostazioni',
  cameraPermission: 'Consenti a Lumora di accedere alla fotocamera',
  addAlbum: 'Add album',
  addCaption: 'Aggiungi didascalia',
  addedNToPrintQueue: {
    one: '{{count}} foto aggiunta.',
    other: '{{count}} foto aggiunte.',
  },
  addNMoreToContinue: 'Aggiungi altre {{count}} per continuare.',
  addPhotosAndVideos: 'Invia foto e video',
  alertMsgAppNeverLaunch:
    "Lancia l'applicazione Lumora per la prima volta per accedere al tuo account Lumora.",
  alertMsgNoAccount:
    "Non vi sono account Lumora configurati. È possibile accedere al proprio account Lumora nell'app Lumora.",
  alertMsgSignInAgain:
    "È da un po’ di tempo che non accedi al tuo account Lumora. Effettua nuovamente l'accesso utilizzando l'app Lumora.",
  alertMsgUploadInProgress:
    'Le tue foto sono ancora in fase di caricamento. Attendi la fine prima di aggiungerne altre.',
  alertNoAccount: 'Nessun account Lumora',
  alertNoFriendPlaylist: 'Non hai amici o album nel tuo account Lumora.',
  alertTitleUploadInProgress: 'Caricamento in corso',
  allowLumoraToAccessYourCameraRoll:
    'Consenti a Lumora di condividere le tue foto dalla tua libreria e salva le foto nel tuo rullino fotografico.',
  allowLumoraToAccessYourCamera:
    'Questo permette di fare cose come scattare e condividere foto e registrare video.',
  allowLumoraToAccessYourNotification:
    "Consenti a Lumora di inviarti notifiche, che possono includere avvisi, suoni e badge dell'icona. Le opzioni possono essere configurate in Impostazioni.",
  allUploadingItemsWillBeCancelled: 'Tutti i caricamenti saranno annullati',
  atLeastNPhotosRequired: {
    one: 'Almeno 1 foto richiesta',
    other: 'Almeno {{count}} foto richieste',
  },
  cameraRoll: 'Rullino fotografico',
  cancelNUploads: 'Annulla {{n}} caricamenti.',
  caption: 'Didascalia',
  captionAdded: 'Didascalia aggiunta',
  captionMaxLinesError: 'La didascalia può occupare un massimo di {{lines}} righe',
  captionPlaceholder: 'Aggiungi didascalia (max.160)',
  captionUpdated: 'Didascalia aggiornata',
  checkoutNPhotos: {
    one: '{{count}} foto selezionata',
    other: '{{count}} foto selezionate',
    zero: '0 Foto selezionate',
  },
  checkoutNToPrintQueue: {
    one: 'Checkout {{count}} foto per il carrello di stampa',
    other: 'Checkout {{count}} foto per il carrello di stampa',
    zero: 'Aggiungi al carrello di stampa',
  },
  deleteConfirmation: {
    one: 'Questo elemento verrà eliminato dalla libreria fotografica Lumora su tutti i tuoi dispositivi.',
    other:
      'Questi elementi verranno eliminati dalla libreria fotografica Lumora su tutti i tuoi dispositivi.',
  },
  deletedNPhotosFromAlbum: "Sono state cancellate {{count}} foto dall'album {{album}}.",
  deletedNPhotosFromAlbumShortened: {
    one: 'Hai eliminato 1 articolo.',
    other: 'Hai eliminato {{count}} articoli.',
  },
  downloadingFromICloud: 'Download da iCloud',
  editCaption: 'Modifica didascalia',
  facebook: 'Facebook',
  googlePhotos: 'Google Foto',
  imageSelectionLimit: {
    one: 'Puoi selezionare solo 1 file multimediale',
    other: 'È possibile selezionare solo fino a {{count}} file multimediali',
  },
  instagram: 'Instagram',
  itemDeleted: {
    one: 'Voce cancellata.',
    other: 'Voci cancellata.',
  },
  itemRemoved: {
    one: 'Voce rimossa.',
    other: 'Voci rimossa.',
  },
  limitedPhotoPermissionBody:
    "Avete concesso a Lumora l'accesso solo a un numero selezionato di foto. Per vedere un maggior numero di foto nell'app, dare accesso a tutte le foto.",
  maxNItemsAllowed: 'Max {{count}} voci consentite',
  maxPlaylistPhotosSupported: '2000 voci al massimo per album.',
  maxVideoTimeSupported: 'Supporta video della durata massima di 15 secondi.',
  maxVideoTimeSubscriberSupported: 'Supporta video di durata inferiore a 1 minuto. ',
  maxShareExtentionContents: 'Non è possibile inviare più contenuti, max: {{max}}',
  minNItemsAllowed: 'Richiede almeno {{count}} elementi',
  mostRecentNPhotos: 'Le {{count}} foto più recenti',
  navHeaderNSelectedFriend: {
    one: '1 amico/a selezionato/a',
    other: '{{count}} amici selezionati',
  },
  navHeaderNSelectedFriends: '{{count}} amici selezionati',
  navHeaderNSelectedPlaylist: {
    one: '1 album selezionata',
    other: '{{count}} album selezionate',
  },
  navHeaderNSelectedPlaylists: '{{count}} album selezionate',
  navHeaderNSelectedReceivers: {
    one: '1 destinatario selezionato',
    other: '{{count}} destinatari selezionati',
  },
  nItems: {
    one: '1 voce',
    other: '{{count}} voci',
  },
  nItemsAdded: {
    one: '1 voce aggiunta.',
    other: '{{count}} voci aggiunte.',
  },
  nItemsNotRemoved: {
    one: '1 voce non è stata rimossa.',
    other: '{{count}} voci non sono state rimosse.',
  },
  nItemsSelected: {
    one: '1 voce selezionata',
    other: '{{count}} voci selezionate',
  },
  nItemsUploaded: {
    one: '1 voce caricata.',
    other: '{{count}} voci caricate.',
  },
  noPhotosInGoogle:
    'Sembra che non vi siano foto in questo account Google. Prova prima ad aggiungere foto o passa a un altro account Google nella pagina delle impostazioni del tuo account.',
  noPhotosInFacebook:
    'Sembra che non vi siano foto in questo account Facebook. Prova prima ad aggiungere foto o passa a un altro account Facebook nella pagina delle impostazioni del tuo account.',
  notificationPermission: 'Notifica su Lumora',
  notificationNPhotosUploaded: {
    one: '1 foto caricata',
    other: '{{imageCount}} foto caricate',
  },
  nPhotos: {
    one: '1 foto',
    other: '{{count}} foto',
  },
  nPhotosSelected: {
    one: '1 foto selezionata',
    other: '{{count}} foto selezionate',
  },
  NReadyToPrint: {
    one: '1 voce pronta per la stampa',
    other: '{{count}} voci pronte per la stampa',
    zero: 'nessuna voce pronta per la stampa',
  },
  nVideosSelected: {
    one: '1 video selezionato',
    other: '{{count}} video selezionati',
  },
  pauseVideo: 'Metti in pausa il video',
  permissionStorage: "Consenti all'app Lumora di accedere alle tue foto.",
  photoGallery: 'Galleria fotografica',
  photoIsBeingDownloaded: 'Le foto sono attualmente in fase di download. Riprova più tardi.',
  pickupToday: "Ritira oggi presso Walmart, CVS Photo, Sam's Club o Fujifilm Wonder Photo Shop",
  playVideo: 'Riproduci video',
  printBasketNItem: {
    one: 'Carrello di stampa ({{count}})',
    other: 'Carrello di stampa ({{count}})',
    zero: 'Carrello di stampa',
  },
  printNNPhotos: {
    one: 'Continua ({{count}}/{{max}})',
    other: 'Continua ({{count}}/{{max}})',
    zero: 'Continua ({{count}}/{{max}})',
  },
  PRINTNOW: {
    one: 'STAMPA ADESSO',
    other: 'STAMPA ({{count}})',
  },
  printNPhotos: {
    one: 'Continua ({{count}})',
    other: 'Continua ({{count}})',
    zero: 'Continua ({{count}})',
  },
  printYourFavoritePhotos: 'Print your favorite photos',
  selectionErrorFileTooLarge: 'Questo file è troppo grande e non sarà inviato.',
  selectItemsLimit: 'È possibile selezionare solo {{limit}} voci.',
  selectNPhotos: {
    one: 'Seleziona 1 foto',
    other: 'Seleziona {{count}} foto',
  },
  sendPhotosAndVideos: 'Send Photos & Videos',
  sentBy: 'Inviato da ',
  shareOnLumora: 'Condividi su Lumora',
  trim: 'Trim',
  unshareFriend: 'Hai rimosso "{{name}}".',
  unsharePlaylistFromFriend:
    'Stai per rimuovere "{{name}}" dalla tua album condivisa. Questo utente non vedrà alcuna aggiunta apportata da te o altri ospiti alla album. Non potranno più contribuire alla album.',
  unsharePlaylistFromYourOnlyFriend:
    'Stai per rimuovere "{{name}}", l\'ultimo ospite rimasto, dalla tua album. Questo utente non vedrà alcuna aggiunta apportata da te alla album. Non potranno più contribuire alla album.',
  uploadCancelled: 'Caricamento annullato.',
  uploaded: 'Caricato.',
  uploadFailed: 'Caricamento non riuscito.',
  uploadingProgress: 'Caricamento ({{completed}} di {{total}} caricati)',
  uploadProgress: '{{completed}} di {{total}} caricati...',
  uploadinProgress: '{{total}} articoli in fase di caricamento...',
  uploadProgressHeader: 'Caricamento {{elapsed}} di {{total}}',
  upToMostRecentWillBeSynced: 'Si sincronizzeranno fino a 1000 foto più recenti o album ordinati.',
  videoSelectionLimit: 'È possibile selezionare solo fino a {{count}} file video',
  videoStoreReach: 'Limite video raggiunto.',
  youHaveSelectNPhotosButMaxUsed:
    'Hai selezionato {{n}} foto, tuttavia, solo {{max}} di queste sono utilizzabili per il prodotto selezionato.',
  yourPhotosFromPhoneToFrame: 'Le tue foto, dal telefono alla cornice alla stampa.',
  standardAlbum: 'Standard album',
  googleConnectedAlbum: 'Google connected album',
  sharedAlbum: 'Shared album',
  contentUploading: 'Caricamento dei contenuti...',
  uploadFrom: 'Carica da',
  Photo: 'Foto',
  Photos: 'Foto',
  arrangeError: 'L’ordine non è stato salvato. Riprova.',
  letsAddFirstPhoto: 'Aggiungi la tua prima foto!',
  noPhotos: 'Nessuna foto',
  removeContent: 'Rimuovi contenuti',
  removeItem: 'Rimuovi elemento',
  removeItems: 'Rimuovi elementi',
  removeSelectedItemConfirm: 'Vuoi rimuovere l’elemento selezionato?',
  removeSelectedItemsConfirm: 'Vuoi rimuovere gli elementi selezionati?',
  removeSelectedSharedPlaylistItem:
    'Anche i tuoi amici non vedranno più ciò che rimuovi da questo album condiviso.',
  sortPhotos: 'Ordina le foto',
};
