/*
 * Supplies the German wording for approving, blocking and unblocking people who email photos to a
 * frame. The texts follow a sender through the process: a request arrives, it is accepted or the
 * address is blocked, the sender's photos are kept or erased, and a blocked address can later be
 * allowed again. german.ts places the object in the full translation.
 */
import type { Translation } from '../textKeys';

/**
 * approvedInActivityFeed must stay in ordinary quotes: there ${actorName} is literal text, whereas
 * in backticks it would refer to a variable that does not exist in this module. Keys ending in a
 * question mark need quotes, since they are not valid identifiers, and cannot be read with dot
 * access. emailblocked and emailBlocked are two separate keys with the same wording, so change
 * both together. The counted entries use one and many rather than one and other, and a lookup has
 * to use those names: newRequestCount.many with count 3 reads "3 Neue Anfragen".
 */
export const emailShield: Translation['emailShield'] = {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the text itself holds the dollar sign
  approvedInActivityFeed: '${actorName} hat die Genehmigung erhalten, Ihnen Fotos zu senden.',
  onboarding: {
    emailPhotosToFrame: 'Fotos per E-Mail an den Rahmen',
    emailPhotosToFrameTitle: 'Fotos per E-Mail an Ihren Rahmen senden',
    exploreNow: 'Jetzt entdecken',
    photosCanBeEmailedTo: 'Fotos per E-Mail senden an:',
    emailPlaylistReceive:
      'Was per E-Mail ankommt, landet im Album „Fotos per E-Mail“. Wir haben es Ihrem Rahmen bereits zugewiesen.',
    continueToReceive:
      'Wenn Sie die Registerkarte „Freunde“ eingerichtet haben, erhalten Sie auch weiterhin Fotos per E-Mail.',
    useAboveEmail: 'Über die E-Mail-Adresse oben senden Sie Fotos an Ihren Rahmen',
    newEmailSenderSettings:
      'Neue E-Mail-Absender müssen genehmigt werden, bevor ihre Fotos auf Ihrem Rahmen erscheinen. Sie können das ändern, indem Sie in Ihren Kontoeinstellungen Zodov Odorar ausschalten.',
  },
  emailCopied: 'E-Mail kopiert',
  emailShield: 'Email Schutzschild',
  receiveWithoutApproval: 'Erhalten Sie per E-Mail Fotos von neuen Absendern ohne Genehmigung.',
  approveAll: 'Sie müssen alle neuen Absender genehmigen, bevor deren Fotos auf Ihrem Rahmen erscheinen.',
  emailRequest: 'E-Mail-Anfrage',
  newRequestCount: {
    one: '{{count}} Neue Anfrage',
    many: '{{count}} Neue Anfragen',
  },
  youHaveEmailRequests: {
    one: 'Sie haben {{count}} E-Mail-Anfrage',
    many: 'Sie haben {{count}} E-Mail-Anfragen',
  },
  deleteEmailRequest: 'E-Mail-Anfrage löschen?',
  emailRequestContentDelete: 'Die E-Mail-Anfrage und ihre Inhalte werden gelöscht.',
  requestDeleted: 'Anfrage gelöscht',
  allowEmailFromSender: 'Möchten Sie von diesem Absender Fotos per E-Mail erhalten?',
  block: 'Block',
  actionWillNotBeSentToSender: 'Der Absender erfährt nicht, wie Sie sich entscheiden.',
  requestAccepted: 'Anfrage akzeptiert',
  'blockEmail?': 'E-Mail-Adresse blockieren?',
  willNotReceiveEmail:
    'Sie erhalten von diesem Absender keine Fotos per E-Mail. Unter „Absender verwalten“ können Sie ihn wieder zulassen.',
  emailblocked: 'E-Mail-Adresse blockiert',
  manageSenders: 'Absender verwalten',
  blockedEmails: 'Blockierte Adressen',
  unblock: 'Zulassen',
  showAll: 'Alle anzeigen',
  addAsFriend: 'Als Freund hinzufügen',
  senderAlreadyFriend: 'Mit diesem Absender sind Sie bereits befreundet.',
  senderPendingFriend:
    'Mit diesem Absender steht noch eine Freundschaftsanfrage aus. Sie können sie unter „Freunde“ verwalten.',
  emailBlocked: 'E-Mail-Adresse blockiert',
  'keepContents?': 'Möchten Sie die Fotos und Videos dieses Absenders behalten?',
  erase: 'Löschen',
  keep: 'Behalten',
  contentsErased: 'Fotos und Videos gelöscht',
  'unblockEmail?': 'E-Mail-Adresse wieder zulassen?',
  emailunblocked: 'E-Mail-Adresse wieder zugelassen',
  emailedPhotos: 'Fotos per E-Mail',
};
