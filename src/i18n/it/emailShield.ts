import type { Translation } from '../textKeys';

export const emailShield: Translation['emailShield'] = {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the text itself holds the dollar sign
  approvedInActivityFeed: "${actorName} è stato approvato per l'invio di foto.",
  onboarding: {
    exploreNow: 'Scopri ora',
    emailPhotosToFrame: 'Invia foto per e-mail alla cornice',
    emailPlaylistReceive:
      'Le foto inviate per e-mail verranno archiviate in questa Raccolta di foto inviate per e-mail che abbiamo già assegnato alla cornice.',
    newEmailSenderSettings:
      'I nuovi mittenti di posta elettronica devono essere approvati prima che le foto inviate tramite posta elettronica vengano visualizzate nella cornice. Puoi disabilitare questa funzione di protezione "disattivando Protezione e-mail" nelle impostazioni del tuo account.',
  },
  emailShield: 'Zodov Odorar',
  emailRequest: 'Richiesta email',
  newRequestCount: {
    one: '{{count}} Nuova richiesta',
    many: '{{count}} Nuove richieste',
  },
  youHaveEmailRequests: {
    one: 'Hai {{count}} richieste email',
    many: 'Hai {{count}} richieste email',
  },
  willNotReceiveEmail:
    'Non riceverai foto inviate via email da questo utente. Puoi sbloccare l\'utente andando su "Gestisci mittenti".',
  manageSenders: 'Gestisci mittenti',
  blockedEmails: 'Indirizzi email bloccati',
  senderPendingFriend:
    "La richiesta di amicizia del mittente è in sospeso e verrà gestita nella 'Scheda Amici'",
  emailedPhotos: 'Foto inviate via email',
  emailCopied: 'E-mail copiata',
};
