/*
 * Collects the texts of the Italian locale for albums: creating, filling, sharing and deleting
 * them, assigning them to a frame, and casting them to a television. Nested groups serve as lookup
 * tables, with album categories, slideshow times and music tracks as keys and display labels as
 * values. Other entries are sentences whose limits, names and counts are inserted by the reading
 * code, which also picks the singular or plural form. Stored identifiers therefore stay in the
 * keys, and only the values are meant for display.
 */
import type { Translation } from '../textKeys';

/**
 * Keys of tv.time and tv.interval are seconds written as strings: '300' is 5 minutes and '3600'
 * one hour, while '31536000', 365 days, is labelled as unlimited. Such integer keys enumerate in
 * ascending order however they are written. tag, tagEmpty and tagTitle cover the same seven
 * categories, but tagNewButton has only all, standard, dynamic and shared, so looking up event,
 * legacy or offer there gives undefined. playlistInvitationMessage splits into one and many,
 * invitedMembers into one and other. playlistInvited ends in a space so that text appended to it
 * stays separate.
 */
export const playlists: Translation['playlists'] = {
  addAConnectedAlbum: 'Add a connected album',
  addLikeTooltip: 'Mostra un po\' di amore\nmettendo un "mi piace" alla foto.',
  addPhotoTooltip: 'Aggiungi le tue foto\ne i tuoi video qui.',
  addAPlaylist: 'Add a album',
  assignToFrame: 'Assegna le album alla cornice',
  chooseYourPhotoSource: 'Choose your photo source',
  createDynamicPlaylist: 'Crea una album dinamica',
  createGooglePlaylist: 'Crea una album con Google Foto',
  createPlaylist: 'Crea una nuova album',
  createPlaylistThatSyncWithGoogle:
    "Crea album sincronizzate automaticamente con la tua libreria fotografica Google Foto, gli album o le categorie basate sull'IA di Google",
  createdAstandardAlbum: 'You have created a standard album',
  createdAsharedAlbum: 'You have created a shared album',
  createdAconnectedAlbum: 'You have created a connected album',
  deleteAndRecreateWithGoogle:
    "Impossibile trovare l'album di Google. Si prega di eliminare questa album e di ricrearla con un album di Google esistente.",
  deleteConfirmText: 'Sei sicuro/a di voler eliminare la album "{{playlistName}}"?',
  deleteSharedConfirmText:
    'Sei sicuro/a di voler eliminare la album condivisa "{{playlistName}}"?\nTutti i collaboratori vi perderanno l\'accesso.',
  dynamicPlaylistInfo:
    "Album dinamica: sincronizzazione automatica con la libreria fotografica di Google Foto, gli album o le categorie basate sull'IA di Google.",
  exitPlaylistDialogue:
    'Sei sicuro di voler abbandonare questa album "{{playlistName}}"? Non sarai più in grado di visualizzare i contenuti, ma potrai ancora accedere ai contenuti che hai contribuito a creare negli album.',
  favorites: 'Preferiti',
  favoritesMaxLimitReached: 'I preferiti sono limitati a {{count}} elementi.',
  friendJoinedPlaylist: '{{friendName}} si è unito/a alla tua album {{playlistName}}.',
  friendShareCountSubtitle: 'Condivisione con {{shareCount}}/{{shareLimit}} amici',
  gifting: {
    txtAddAMessage: 'Aggiungi un messaggio per {{recipientName}}...',
    bodyGreetingsMessage:
      'Questa è la prima cosa che {{recipientName}} vedrà dopo aver configurato la cornice.',
    maxLinesBreaks:
      'Per visualizzare meglio il messaggio, sono consentite al massimo tre interruzioni di riga.',
  },
  introducingSharedPlaylistBody:
    "Siamo lieti di annunciare che ora è possibile condividere la propria album con amici e familiari su diversi account Lumora. È ora possibile divertirsi a contribuire a un'esperienza condivisa su una o più cornici.",
  invitedMembers: {
    one: 'Hai invitato un nuovo membro.',
    other: 'Hai invitato {{count}} nuovi membri.',
  },
  library: 'Libreria',
  legacyAlbums: 'Legacy albums',
  maximumSharedPlaylistReachedDialog: {
    description:
      'Grazie per aver apprezzato le album condivise. Puoi avere solo un massimo di {{maxSharedPlaylist}} "{{sharedByMe}}" in questa versione. Se vuoi condividere una album con i tuoi amici, devi prima togliere la condivisione ad alcuni di essi.',
    title: '{{maxSharedPlaylist}} album condivise raggiunte',
  },
  maximumTenGuests: 'Le album condivise sono limitate a 10 amici.',
  members: 'Membri',
  memberRemoveMessage:
    'Sei sicuro di voler rimuovere {{name}} dalla tua album?\n\nQuesto utente non vedrà e non contribuirà più alla tua album.',
  memberInviteWithdrawMessage: 'Sei sicuro di voler ritirare il tuo invito a {{name}}?',
  memberInviteWithdrawSuccess: 'Hai ritirato l\'invito a "{{name}}".',
  nameYourAlbum: 'Name your album',
  needCreatePlaylist: 'Per mostrare le tue foto sulla cornice, \nè necessario creare una album.',
  needPairFrame: 'Per creare una album,\nè necessario accoppiare una cornice Lumora.',
  newPlaylist: 'Nuova album',
  onlyOneRemaining:
    'Le album hanno un limite di {{limit}} elementi. Puoi aggiungere solo {{remaining}} elementi aggiuntivi a questa album.',
  onlyXRemaining:
    'Le album hanno un limite di {{limit}} elementi. Puoi aggiungere solo {{remaining}} elementi aggiuntivi a questa album.',
  onlyOneRemainingAdded:
    'Le album hanno un limite di {{limit}} elementi. Puoi aggiungere solo {{remaining}} elementi aggiuntivi a questa album.',
  onlyXRemainingAdded:
    'La album può contenere solo {{limit}} elementi. Puoi caricare solo {{remaining}} elementi aggiuntivi su questa album.',
  owner: 'Proprietario',
  ownedByFrameOwner: 'Owned by Frame Owner',
  ownedByAdmin: 'Owned by Admin',
  ownedByMember: 'Owned by Member',
  permanentDeletePlaylistItem: {
    one: 'Sei sicuro di voler eliminare questo elemento in modo permanente? Questa azione eliminerà anche questo elemento dai tuoi album.',
    other:
      'Sei sicuro di voler eliminare questi elementi in modo permanente? Questa azione eliminerà anche questi elementi dai tuoi Album.',
  },
  playingPlaylist: 'Riproduzione {{playlistName}}',
  Playlist: 'Album',
  playlistAssignTips:
    'Questo ti permette di vedere le album sul frame. Puoi cambiarlo in seguito nella scheda Cornici.',
  playlistAssignTipsNFO: 'Una volta impostata una cornice, è possibile assegnare le album alla cornice.',
  playlistFull: 'Album completa',
  playlistInvited: '{{ownerFullname}} ti ha invitato a ',
  playlistInvitationMessage: {
    one: '<name>{{inviterNames}}</name> ti ha invitato ad unirti alla album "{{playlistName}}"',
    many: '<name>{{inviterNames}}</name> ti ha invitato a partecipare a {{count}} album incluso "{{playlistName}}"',
  },
  playlistLimit: 'Le album sono limitate a {{limit}} voci.',
  playlistNameExample: 'Album name (e.g. Family album)',
  playlists: 'Album',
  Playlists: 'Album',
  reachedMaxMemberShare: 'Hai raggiunto il numero massimo di {{limit}} membri.',
  shared: 'Condivisa',
  sharedByMe: 'Condivisa da me',
  sharedPlaylist: 'Album condivise',
  sharedPlaylists: 'Album condivise',
  sharePlaylistInvite: 'Condividi questa album con gli amici di Lumora',
  sharePlaylistInviteDesc:
    'Gli invitati possono vedere e condividere le foto con te. Non hanno bisogno di una cornice per farlo.',
  shareWithFriendsContinue: {
    one: 'Hai selezionato {{count}} amico/i. Desideri condividere con {{name}} prima di tornare indietro?',
    other: 'Hai selezionato {{count}} amici. Desideri condividere con {{name}} prima di tornare indietro?',
  },
  sharingWithMemberCount: 'Condivisione con {{shareCount}}/{{shareLimit}} membri',
  sortCustomInfoBody:
    "Il tuo contenuto in questa album è nell'ordine in cui l'hai aggiunto. Se desideri il tuo contenuto in un ordine diverso, puoi accedere alla webapp Lumora sul tuo laptop o PC e trascinare foto e video per modificare l'ordine della tua album. Quando i nuovi contenuti sono caricati in una album con ordine 'Personalizzato', saranno sempre inseriti all'inizio della album.",
  standard: 'Standard',
  syncWithGooglePhotos: 'Sincronizza con Google Foto',
  syncUpTo: 'Sincronizza fino a {{count}} foto',
  tvBroadcast: 'TV broadcast',
  youCanNowShare: 'Ora puoi condividere le tue album con un massimo di {{sharelimit}} amici.',
  tv: {
    chooseAPlaylist: 'Choose a album',
    getStarted: 'Get started',
    slideshowSettings: 'Slideshow settings',
    connectedTv: 'connesso con {{tv}}',
    playlistOnTv: '‘{{playlistName}}’ nel nome della {{tv}}',
    startNewCastToChange:
      'If you want to change the settings below, hit the End slideshow button to start a new cast.',
    castToTv: 'Trasmetti alla TV',
    castThisPlaylistToTv: 'Trasmetti questa album <0>sulla tua smart TV adesso!</0>',
    castOnOtherDevices: 'Cast on other devices',
    endCastToChangeSettings:
      'The app doesn’t need to be open for the slideshow to play. Per modificare le impostazioni è necessario prima interrompere la trasmissione corrente.',
    endShowAndCast: 'End show and cast',
    downloadZyrcastAppTip:
      "Scarica l'app zyrCast sulla tua smart TV tramite <0>LG Content Store</0> o <1>Samsung Smart Hub</1>.\n\nL'app zyrCast mostrerà un codice QR sullo schermo della TV. Punta il tuo telefono verso il codice QR per avviare lo spettacolo.",
    time: {
      '300': '5 minuti',
      '600': '10 minuti',
      '31536000': 'Illimitato',
    },
    interval: {
      '5': '5 secondi',
      '10': '10 secondi',
      '15': '15 secondi',
      '20': '20 secondi',
      '25': '25 secondi',
      '30': '30 secondi',
      '60': '1 minuto',
      '300': '5 minuti',
      '600': '10 minuti',
      '1800': '30 minuti',
      '3600': '1 ora',
    },
    musicType: {
      'ambient-piano': 'Pianoforte ambient',
      'cinematic-documentary': 'Documentario cinematografico',
      'cinematic-fairy-tale-story': 'Storia da favola',
      'happy-travel-pop': 'Pop da viaggio',
      'jazz-happy': 'Jazz felice',
      'summer-tropical-deep-house': 'Deep house da estate tropicale',
      'the-cradle-of-your-soul': 'La culla della tua anima',
      'calm-background': 'Calma in background',
      'inspiring-cinematic': 'Cinematografico e ispiratore',
      'into-the-night': 'Verso la notte',
      sedative: 'Sedativo',
      'eco-technology': 'Eco Technology',
    },
  },
  tag: {
    all: 'All',
    standard: 'Standard',
    dynamic: 'Connected',
    shared: 'Shared',
    event: 'Event',
    legacy: 'Legacy',
    offer: 'Offers',
  },
  tagEmpty: {
    all: 'Start your Lumora journey by adding or connecting your first album',
    standard: 'Organise your photos and videos into albums',
    dynamic: 'Connect and sync your Google albums to your Lumora account',
    shared: 'Invite friends and families to share their memories in one place',
    event: 'Invite friends and families to live share photos and videos of your special event',
    legacy: 'A backup of your "legacy edition" albums that you created previously',
    offer: 'Offers including special money-saving promotions that are just for you',
  },
  tagTitle: {
    all: 'Your albums',
    standard: 'Standard albums',
    dynamic: 'Connected albums',
    shared: 'Shared albums',
    event: 'Event albums',
    legacy: 'Legacy albums',
    offer: 'Offers',
  },
  tagNewButton: {
    all: 'New album',
    standard: 'Standard album',
    dynamic: 'Connected album',
    shared: 'Shared album',
  },
  playlistNoLongerExists: 'Questo album non esiste più',
  playlistInviteNoLongerExists: "L'invito a questo album non esiste più.",
  pleaseCreatePlaylistToSharePhotos: 'Crea un album per condividere le foto.',
};
