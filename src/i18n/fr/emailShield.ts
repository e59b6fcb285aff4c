import type { Translation } from '../textKeys';

export const emailShield: Translation['emailShield'] = {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the text itself holds the dollar sign
  approvedInActivityFeed: '${actorName} a été autorisé à vous envoyer des photos.',
  emailCopied: 'Email copié',
  emailShield: 'Email bouclier',
  receiveWithoutApproval: 'Recevez des photos par e-mail de nouveaux expéditeurs sans approbation.',
  emailRequest: 'Demande par e-mail',
  newRequestCount: {
    one: '{{count}} Nouvelle Demande',
    many: '{{count}} Nouvelles demandes',
  },
  youHaveEmailRequests: {
    one: 'Vous avez {{count}} demande par e-mail',
    many: 'Vous avez {{count}} demandes par e-mail',
  },
  requestAccepted: 'Requête acceptée',
  emailblocked: 'Email bloqué',
  manageSenders: 'Gérer les expéditeurs',
  blockedEmails: 'Adresses e-mail bloquées',
  unblock: 'Débloquer',
  addAsFriend: 'Ajouter comme ami',
  emailunblocked: 'Email débloqué',
  emailedPhotos: 'Photos envoyées par e-mail',
  onboarding: {
    exploreNow: 'Découvrir',
    emailPhotosToFrame: 'Envoyez des photos au cadre',
  },
};
