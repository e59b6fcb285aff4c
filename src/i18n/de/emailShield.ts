import type { Translation } from '../textKeys';

export const emailShield: Translation['emailShield'] = {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the text itself holds the dollar sign
  approvedInActivityFeed: '${actorName} hat die Genehmigung erhalten, Ihnen Fotos zu senden.',
  emailCopied: 'E-Mail kopiert',
  emailShield: 'Email Schutzschild',
  receiveWithoutApproval: 'Erhalten Sie per E-Mail Fotos von neuen Absendern ohne Genehmigung.',
  emailRequest: 'E-Mail-Anfrage',
  newRequestCount: {
    one: '{{count}} Neue Anfrage',
    many: '{{count}} Neue Anfragen',
  },
  youHaveEmailRequests: {
    one: 'Sie haben {{count}} E-Mail-Anfrage',
    many: 'Sie haben {{count}} E-Mail-Anfragen',
  },
  block: 'Block',
  requestAccepted: 'Anfrage akzeptiert',
  manageSenders: 'Absender verwalten',
  addAsFriend: 'Als Freund hinzufügen',
  emailedPhotos: 'Fotos per E-Mail',
  onboarding: {
    exploreNow: 'Jetzt entdecken',
    emailPhotosToFrame: 'Fotos per E-Mail an den Rahmen',
  },
};
