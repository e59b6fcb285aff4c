/*
 * Contains the French texts for inviting, accepting, refusing and removing friends, and for
 * sharing albums with them, including the errors shown when a request cannot be sent.
 */
import type { Translation } from '../textKeys';

/**
 * The <0> tags around requesterName mark a part for the renderer to style, so a translation must
 * keep both tags and their number. receivedNPhotosShortened needs count only in its other form: 5
 * gives "Vous avez reçu 5 articles.". The limits of 30 requests and 10 friends are part of the
 * wording, not values passed in.
 */
export const friends: Translation['friends'] = {
  addFriend: 'Ajouter un ami',
  asFriendsText:
    "En tant qu'amis, vous pouvez vous envoyer des photos l'un à l'autre. Les photos envoyées par vos amis peuvent être facilement attribuées à votre cadre Lumora.",
  errorMaxInvite: "Impossible d'envoyer plus de demandes d'amitié, le maximum étant 30.",
  errorNonFrameOwnerRequest:
    "Les demandes d'amitié ne peuvent être envoyées qu'aux propriétaires de cadres Lumora.",
  Friends: 'Amis',
  inviteFriend: 'Inviter un ami',
  newFriend: 'Nouvel ami',
  lumoraFriend: 'Ami Lumora',
  orStoreInAlbum: 'Ou conserver dans l’album de cet ami',
  pendingFriend: 'En attente',
  receivedNPhotosShortened: {
    one: 'Vous avez reçu un article.',
    other: 'Vous avez reçu {{count}} articles.',
  },
  rejectFriendInviteConfirm:
    "Êtes-vous sûr de vouloir refuser la demande d'ami de <0>{{requesterName}}</0> ?",
  removeFriendConfirm: 'Êtes-vous sûr de vouloir retirer <0>{{requesterName}}</0> comme ami ?',
  selectFriends: 'Sélectionnez des amis',
  sentFriendRequestIngoing: "{{friend}} vous a envoyé une demande d'amitié.",
  sharePlaylistInvite: 'Partager avec les amis de Lumora',
  startInviteFriends: 'Commencez à inviter des amis!',
  youcanshareupto10friends: "Vous pouvez maintenant partager vos albums avec jusqu'à 10\u00a0amis.",
  errorAlreadySent: 'Vous avez déjà envoyé une demande',
  errorReachedLimit: 'Vous avez atteint le nombre maximal d’amis.',
};
