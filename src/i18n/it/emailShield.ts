/*
 * Supplies the Italian text for receiving photos by email and for deciding which senders may reach
 * the frame. The strings follow a sender from request to approval or blocking, then to unblocking
 * or becoming a friend, while the nested onboarding group explains the feature beforehand. Nothing
 * is computed here: code that reads the object picks a key and fills in the slots.
 */
import type { Translation } from '../textKeys';

/**
 * approvedInActivityFeed must stay in ordinary quotes: in backticks, ${actorName} would be
 * evaluated as the module loads, and no such variable exists here. Counted texts are split into
 * one and many, so a reader that asks for "other" finds nothing; with count 3,
 * newRequestCount.many gives "3 Nuove richieste". Keys ending in a question mark, such as
 * 'blockEmail?', are not valid identifiers and need quotes here and bracket access in code. Keys
 * are case-sensitive, so emailblocked and emailBlocked are two entries, and a change of wording
 * has to be made in both.
 */
export const emailShield: Translation['emailShield'] = {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the text itself holds the dollar sign
  approvedInActivityFeed: "${actorName} è stato approvato per l'invio di foto.",
  onboarding: {
    emailPhotosToFrame: 'Invia foto per e-mail alla cornice',
    emailPhotosToFrameTitle: 'Invia foto alla cornice via email',
    exploreNow: 'Scopri ora',
    photosCanBeEmailedTo: 'Le foto possono essere inviate a:',
    emailPlaylistReceive:
      'Le foto inviate per e-mail verranno archiviate in questa Raccolta di foto inviate per e-mail che abbiamo già assegnato alla cornice.',
    continueToReceive: 'Se hai configurato la scheda Amici, continuerai a ricevere foto anche via email.',
    useAboveEmail: "Usa l'indirizzo email qui sopra per inviare foto alla tua cornice",
    newEmailSenderSettings:
      'I nuovi mittenti di posta elettronica devono essere approvati prima che le foto inviate tramite posta elettronica vengano visualizzate nella cornice. Puoi disabilitare questa funzione di protezione "disattivando Protezione e-mail" nelle impostazioni del tuo account.',
  },
  emailCopied: 'Email copiata',
  emailShield: 'Zodov Odorar',
  receiveWithoutApproval: 'Ricevi foto via email da nuovi mittenti senza approvazione.',
  approveAll: 'Devi approvare ogni nuovo mittente prima che le sue foto compaiano sulla tua cornice.',
  emailRequest: 'Richiesta email',
  newRequestCount: {
    one: '{{count}} Nuova richiesta',
    many: '{{count}} Nuove richieste',
  },
  youHaveEmailRequests: {
    one: 'Hai {{count}} richieste email',
    many: 'Hai {{count}} richieste email',
  },
  deleteEmailRequest: 'Eliminare la richiesta email?',
  emailRequestContentDelete: 'La richiesta email e i suoi contenuti verranno eliminati.',
  requestDeleted: 'Richiesta eliminata',
  allowEmailFromSender: 'Vuoi ricevere foto via email da questo mittente?',
  block: 'Blocca',
  actionWillNotBeSentToSender: 'Il mittente non saprà cosa hai deciso.',
  requestAccepted: 'Richiesta accettata',
  'blockEmail?': "Bloccare l'indirizzo?",
  willNotReceiveEmail:
    'Non riceverai foto inviate via email da questo utente. Puoi sbloccare l\'utente andando su "Gestisci mittenti".',
  emailblocked: 'Indirizzo bloccato',
  manageSenders: 'Gestisci mittenti',
  blockedEmails: 'Indirizzi email bloccati',
  unblock: 'Sblocca',
  showAll: 'Mostra tutto',
  addAsFriend: 'Aggiungi agli amici',
  senderAlreadyFriend: 'Questo mittente è già tra i tuoi amici.',
  senderPendingFriend:
    "La richiesta di amicizia del mittente è in sospeso e verrà gestita nella 'Scheda Amici'",
  emailBlocked: 'Indirizzo bloccato',
  'keepContents?': 'Vuoi conservare le foto e i video di questo mittente?',
  erase: 'Elimina',
  keep: 'Conserva',
  contentsErased: 'Foto e video eliminati',
  'unblockEmail?': "Sbloccare l'indirizzo?",
  emailunblocked: 'Indirizzo sbloccato',
  emailedPhotos: 'Foto inviate via email',
};
