/*
 * Contains the Italian messages for friendships: inviting, accepting, refusing and removing
 * friends, and exchanging photos or albums with them. Each entry is a fixed string or a small
 * group of singular and plural forms, and the code that reads it selects the form and supplies
 * names and counts.
 */
import type { Translation } from '../textKeys';

/**
 * In the deleted, rejected and sent request pairs, Ingoing makes the friend the one who acts and
 * Outgoing makes the reader the one who acts, so swapping them reverses who did what. Plural
 * groups use one and other; many singular forms spell the number out, so addedNPhotosTo with count
 * 1 gives "una voce", while count 4 gives "4 voci". The numbered tags around requesterName must
 * stay paired, as they mark the part to be styled. The limits of 30 requests and 10 friends are
 * written into the text and do not follow a limit changed elsewhere.
 */
export const friends: Translation['friends'] = {
  acceptFriendRequestIngoing: 'Hai accettato la richiesta di amicizia.',
  addedNPhotosTo: {
    one: 'Hai aggiunto una voce a {{friend}}.',
    other: 'Hai aggiunto {{count}} voci a {{friend}}.',
  },
  addFriend: 'Aggiungi amico',
  asFriendsText:
    'Come amici, potete inviarvi le foto a vicenda. Le foto ricevute dagli amici possono essere facilmente assegnate alla tua cornice Lumora.',
  deletedFriendIngoing: '{{friend}} ti ha rimosso/a dagli amici.',
  deletedFriendOutgoing: 'Hai rimosso/a {{friend}} dagli amici.',
  errorAlreadyFriends: 'Siete già amici',
  errorAlreadySent: 'Hai già inviato una richiesta',
  errorMaxInvite: 'Non è possibile inviare più richieste di amicizia, max: 30',
  errorNonFrameOwnerRequest:
    'È possibile inviare richieste di amicizia solo ai proprietari di cornici Lumora',
  errorReachedLimit: 'Hai raggiunto il numero massimo di amici.',
  errorSelfInvite: 'Non puoi aggiungerti come amico/a',
  Friend: 'Amico/a',
  FriendInvited: {
    one: '{{count}} amico/a invitato',
    other: '{{count}} amici invitati',
  },
  Friends: 'Amici',
  InvitedToAdd: "Ti ha invitato/a ad aggiungere un(') amico/a.",
  InvitedWithXFriend: {
    one: 'Hai invitato un(a) nuovo/a amico/a.',
    other: 'Hai invitato {{count}} nuovi amici.',
  },
  lumoraFriend: 'Amico/a Lumora',
  orStoreInAlbum: "O memorizza semplicemente nell'album di un(') amico/a",
  Pending: 'In sospeso',
  pendingFriend: 'in attesa di',
  PendingSubtext: "In attesa dell'accettazione del/della tuo/a amico/a",
  playlistInvited: {
    one: 'Ti ha invitato in 1 album',
    other: 'Ti ha invitato in {{count}} album',
  },
  receivedNPhotos: {
    one: '{{friend}} ti ha mandato una voce.',
    other: '{{friend}} ti ha mandato {{count}} voci.',
  },
  receivedNPhotosShortened: {
    one: 'Hai ricevuto un articolo.',
    other: 'Hai ricevuto {{count}} articoli.',
  },
  rejectedFriendIngoing: '{{friend}} ha rifiutato il tuo invito.',
  rejectedFriendOutgoing: "Hai rifiutato l'invito di {{friend}}.",
  rejectFriendInviteConfirm:
    'Sei sicuro di voler rifiutare la richiesta di amicizia di <0>{{requesterName}}</0>?',
  removeFriendConfirm: 'Sei sicuro di voler rimuovere <0>{{requesterName}}</0> come amico?',
  sentFriendRequestIngoing: '{{friend}} ti ha mandato una richiesta di amicizia.',
  sentFriendRequestOutgoing: 'Hai inviato una richiesta a {{friend}}.',
  sentNPhotos: {
    one: 'Hai mandato una voce a {{friend}}.',
    other: 'Hai mandato delle voci a {{friend}}.',
  },
  sentNPhotosShortened: {
    one: 'Hai inviato un articolo.',
    other: 'Hai inviato {{count}} articoli.',
  },
  sharePlaylistInvite: 'Condiviso con gli amici di Lumora',
  unfriend: 'Rimuovi dagli amici',
  userNameNotFound: 'Nome utente non trovato',
  youcanshareupto10friends: 'Ora puoi condividere le tue album con un massimo di 10 amici.',
};
