/*
 * Carries the Italian text for a new user's first steps: connecting photo sources, joining or
 * setting up a frame, creating an album and following the first uploads. Texts for the mobile app
 * sit under their own nested group, while upload results, upload progress and the sharing
 * introductions lie beside it at the top level. Upload messages come in variants that the reading
 * code selects from the counts it holds.
 */
import type { Translation } from '../textKeys';

/**
 * An s after a, p or v marks the plural of albums, photos or videos. In albumPhotosUploaded only
 * the album count changes the Italian, since the participle agrees with it: 1 album and 5 photos
 * use aps and end in "aggiunto", 2 albums and 5 photos use asps and end in "aggiunti". invitations
 * prints index exactly as passed, so a zero-based index would show "Inviti 0/3" for the first of
 * three. addPhoto exists both at the top level and under mobile with different fields, so the full
 * path matters.
 */
export const onboarding: Translation['onboarding'] = {
  addPhoto: {
    startHere: 'Inizia aggiungendo le tue foto qui.',
  },
  mobile: {
    sharedFrameInvite: {
      tooltipActionSheet: 'Assegna qui i tuoi album.',
    },
    connectedToSocialMedia: 'Social collegati',
    connectedToGooglePhotos: 'Connessione a Google Foto',
    importedFromFacebook: 'Importazione da Facebook',
    importedFromInstagram: 'Importazione da Instagram',
    invitations: 'Inviti {{index}}/{{length}}',
    frameInviteDescription: 'Puoi assegnare facilmente le album al frame.',
    invitedYouToJoin: '<name>{{name}}</name> ti ha invitato a unirti a "{{collectionName}}"',
    setupFrame: 'Impostare una cornice',
    welcome: 'Benvenuto!',
    shareMemory: 'Per ottenere il massimo da Lumora, iniziamo a condividere i ricordi.',
    youreAllSet: 'Sei pronto!',
    joinedPlaylist: 'Album unite!',
    memberInvited: 'Membro invitato',
    heresSomeStepsToGetStarted:
      'Ecco alcuni passaggi per iniziare. Per altri dettagli, visita il <0>Centro assistenza</0>.',
    youAddedGooglePlaylist: 'Hai aggiunto {{count}} album Google',
    addPhoto: {
      title: 'Album creata!',
      todoInvitee: 'Carica la prima foto',
    },
    connectGooglePhotos: {
      title: 'Google Foto connesso',
      subtitle: '',
      todo: 'Collegati a Google Foto',
    },
    shareFrame: {
      subtitle: '',
    },
    joinFrame: {
      title: 'Congratulazioni!',
    },
    like: {
      subtitle: 'Condividiamo la gioia mettendo un like a una foto.',
      todo: 'Mi piace una foto',
    },
  },
  titleUploading: 'Caricamento delle foto',
  titleUploaded: 'Foto caricate',
  albumPhotosUploaded: {
    ap: '{{albumCount}} album con {{photoCount}} foto aggiunto',
    aps: '{{albumCount}} album con {{photoCount}} foto aggiunto',
    asp: '{{albumCount}} album con {{photoCount}} foto aggiunti',
    asps: '{{albumCount}} album con {{photoCount}} foto aggiunti',
  },
  itemUploaded: {
    pv: 'Hai aggiunto {{photoCount}} foto e {{videoCount}} video.',
    psv: 'Hai aggiunto {{photoCount}} foto e {{videoCount}} video.',
    pvs: 'Hai aggiunto {{photoCount}} foto e {{videoCount}} video.',
    psvs: 'Hai aggiunto {{photoCount}} foto e {{videoCount}} video.',
    p: 'Hai aggiunto {{photoCount}} foto.',
    ps: 'Hai aggiunto {{photoCount}} foto.',
    v: 'Hai aggiunto {{videoCount}} video.',
    vs: 'Hai aggiunto {{videoCount}} video.',
  },
  itemUploading: {
    pv: '{{photoCount}} foto e {{videoCount}} video in caricamento...',
    psv: '{{photoCount}} foto e {{videoCount}} video in caricamento...',
    pvs: '{{photoCount}} foto e {{videoCount}} video in caricamento...',
    psvs: '{{photoCount}} foto e {{videoCount}} video in caricamento...',
    p: '{{photoCount}} foto in caricamento...',
    ps: '{{photoCount}} foto in caricamento...',
    v: '{{videoCount}} video in caricamento...',
    vs: '{{videoCount}} video in caricamento...',
  },
  sharedPlaylistIntro: {
    body: 'Puoi invitare fino a {{count}} persone a partecipare alla tua album. I membri della album possono aggiungere foto, nonché visualizzare le foto condivise dagli altri.',
  },
  sharedFrameIntro: {
    body: 'Puoi invitare fino a {{count}} persone a condividere la tua cornice.\n\nI membri possono assegnare alla cornice le proprie album.\n\nGli amministratori della cornice possono controllarne da remoto le impostazioni, i membri e i contenuti.',
  },
};
