/*
 * Holds the French texts for sending photos to a frame by e-mail and for deciding about the
 * senders. They cover the introduction, the requests of new senders, and then accepting, blocking
 * or unblocking an address and keeping or erasing what it sent. The onboarding texts form a nested
 * group, and the two request counters are groups with a singular and a plural form.
 */
import type { Translation } from '../textKeys';

/**
 * The counters name their forms one and many, not one and other, so the code that picks a form
 * must use these names: 1 gives "1 Nouvelle Demande" and 4 gives "4 Nouvelles demandes". Keys that
 * end in a question mark need quotes here and bracket access elsewhere. emailblocked and
 * emailBlocked differ only in case but are separate entries with different spelling in their
 * texts. The actorName text must stay in ordinary quotes, since in backticks JavaScript would look
 * for a variable of that name.
 */
export const emailShield: Translation['emailShield'] = {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the text itself holds the dollar sign
  approvedInActivityFeed: '${actorName} a été autorisé à vous envoyer des photos.',
  onboarding: {
    emailPhotosToFrame: 'Envoyez des photos au cadre par e-mail',
    emailPhotosToFrameTitle: 'Envoyez des photos à votre cadre par e-mail',
    exploreNow: 'Découvrir',
    photosCanBeEmailedTo: "Envoyez vos photos à l'adresse e-mail suivante:",
    emailPlaylistReceive:
      'Les photos reçues sont conservées dans l\'album "Photos envoyées par e-mail", que nous avons déjà attribué à votre cadre.',
    continueToReceive:
      "Si vous avez configuré l'onglet Amis, vous continuerez aussi à recevoir des photos par e-mail.",
    useAboveEmail: "Utilisez l'adresse e-mail ci-dessus pour envoyer des photos à votre cadre",
    newEmailSenderSettings:
      'Les nouveaux expéditeurs doivent être approuvés pour que leurs photos apparaissent sur votre cadre. Vous pouvez changer cela en désactivant Zodov Odorar dans les paramètres de votre compte.',
  },
  emailCopied: 'Email copié',
  emailShield: 'Email bouclier',
  receiveWithoutApproval: 'Recevez des photos par e-mail de nouveaux expéditeurs sans approbation.',
  approveAll:
    'Vous devez approuver chaque nouvel expéditeur pour que ses photos envoyées par e-mail apparaissent sur votre cadre.',
  emailRequest: 'Demande par e-mail',
  newRequestCount: {
    one: '{{count}} Nouvelle Demande',
    many: '{{count}} Nouvelles demandes',
  },
  youHaveEmailRequests: {
    one: 'Vous avez {{count}} demande par e-mail',
    many: 'Vous avez {{count}} demandes par e-mail',
  },
  deleteEmailRequest: "Supprimer la demande d'e-mail?",
  emailRequestContentDelete: 'La demande par e-mail et son contenu seront supprimés.',
  requestDeleted: 'Demande supprimée',
  allowEmailFromSender: 'Voulez-vous recevoir les photos que cet expéditeur envoie par e-mail?',
  block: 'Bloquer',
  actionWillNotBeSentToSender: "L'expéditeur ne sera pas informé de votre décision.",
  requestAccepted: 'Requête acceptée',
  'blockEmail?': "Bloquer l'adresse e-mail?",
  willNotReceiveEmail:
    'Vous ne recevrez plus les photos que cet expéditeur envoie par e-mail. Vous pouvez le débloquer dans «Gérer les expéditeurs».',
  emailblocked: 'Email bloqué',
  manageSenders: 'Gérer les expéditeurs',
  blockedEmails: 'Adresses e-mail bloquées',
  unblock: 'Débloquer',
  showAll: 'Tout afficher',
  addAsFriend: 'Ajouter comme ami',
  senderAlreadyFriend: 'Cet expéditeur fait déjà partie de vos amis.',
  senderPendingFriend:
    "Une demande d'amitié avec cet expéditeur est en attente. Vous pouvez la gérer sous 'Onglet Amis'.",
  emailBlocked: 'E-mail bloqué',
  'keepContents?': 'Voulez-vous conserver les photos et vidéos de cet expéditeur?',
  erase: 'Effacer',
  keep: 'Conserver',
  contentsErased: 'Photos et vidéos effacées',
  'unblockEmail?': "Débloquer l'adresse e-mail?",
  emailunblocked: 'Email débloqué',
  emailedPhotos: 'Photos envoyées par e-mail',
};
