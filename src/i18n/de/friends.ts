/*
 * Supplies the German wording for inviting, accepting, rejecting and removing friends, and for the
 * errors when a request cannot be sent. german.ts places the object in the full translation.
 */
import type { Translation } from '../textKeys';

/**
 * playlistInvited and pendingFriend are sentence fragments without a subject, so they need a name
 * in front: "Mia" followed by the other form with count 3 reads "Mia hat dich eingeladen zu 3
 * Alben". The limit of 30 in errorMaxInvite is part of the text and does not follow a value passed
 * in. In the two confirmations with <0> tags, the tags must keep enclosing requesterName.
 */
export const friends: Translation['friends'] = {
  addFriend: 'Freund hinzufügen',
  asFriendsText:
    'Als Freunde können Sie sich gegenseitig Fotos schicken. Von Ihren Freunden erhaltene Fotos können Ihrem Lumora-Rahmen ganz einfach zugewiesen werden.',
  deletedFriendIngoing: '{{friend}} hat Sie als Freund entfernt.',
  errorMaxInvite: 'Sie können keine weiteren Freundschaftsanfragen schicken, max.: 30',
  errorNonFrameOwnerRequest:
    'Freundschaftsanfragen können nur an Besitzer von Lumora-Rahmen geschickt werden',
  errorReachedLimit: 'Du hast das Maximum an Freunden erreicht.',
  FriendInvited: {
    one: '{{count}} Friend Invited',
    other: '{{count}} Friend Invited',
  },
  Friends: 'Freunde',
  inviteFriend: 'Freund einladen',
  newFriend: 'Neuer Freund',
  lumoraFriend: 'Lumora Freund',
  orStoreInAlbum: 'Oder nur im Album des Freundes ablegen',
  pendingFriend: 'steht aus',
  playlistInvited: {
    one: 'hat dich eingeladen zu 1 Album',
    other: 'hat dich eingeladen zu {{count}} Alben',
  },
  receivedNPhotosShortened: {
    one: 'Sie haben einen Artikel erhalten.',
    other: 'Sie haben {{count}} Artikel erhalten.',
  },
  rejectFriendInviteConfirm:
    'Bist du sicher, dass du die Freundschaftsanfrage von <0>{{requesterName}}</0> ablehnen möchtest?',
  removeFriendConfirm: 'Bist du sicher, dass du <0>{{requesterName}}</0> als Freund entfernen willst?',
  selectFriends: 'Freunde auswählen',
  sentFriendRequestIngoing: '{{friend}} hat Ihnen eine Freundschaftsanfrage geschickt.',
  sharePlaylistInvite: 'Mit Lumora-Freunden teilen',
  withdrawFriendInviteConfirm: 'Sind Sie sicher, dass Sie die Freundschaftsanfrage zurückziehen wollen?',
  errorAlreadySent: 'Sie haben bereits eine Anfrage gesendet',
};
