/*
 * Supplies the German wording for preparing a gift together: inviting contributors, adding photos
 * and a greeting, following the steps, and handing over the gift code. Several entries come in
 * variants that differ by the number of people, photos or videos. The object only stores them; the
 * reader picks the variant and fills the slots. german.ts places it in the full translation.
 */
import type { Translation } from '../textKeys';

/**
 * In contentItemBody, p and v stand for one photo and one video, and a following s makes that item
 * plural: 3 photos and 1 video match psv. totalCount is a slot of its own and is not added up
 * here. In greetingBodyRecipient, count means the senders beyond the two named, so five senders
 * need count 3. The top-level key other is the label of a choice, not a plural form. shareCode
 * joins occasion to "-Geschenk" with a hyphen, so "Geburtstag" gives "Geburtstag-Geschenk", and
 * its \n breaks put code and email on separate lines. Named tags such as creatorName must stay
 * paired around their slots.
 */
export const gifting: Translation['gifting'] = {
  addGreetingsMessage: 'Eine Grußbotschaft hinzufügen',
  enterGiftCodeBody: 'Wie lautet Ihr 8-stelliger Geschenkcode?',
  errorGiftCode: 'Der Geschenkcode ist ungültig.',
  invitedYouToSetupGift:
    '<creatorName>{{creatorName}}</creatorName> hat dich eingeladen, ein Geschenk für {{recipientName}} einzurichten.',
  invitedYouToSetupGiftPlaylist:
    '<name>{{inviterNames}}</name> hat dich eingeladen, ein Geschenk für {{recipientName}} einzurichten. Du wirst der Album "{{playlistName}}" beitreten.',
  greetingHiRecipient: 'Hi {{recipient}}',
  greetingBodyRecipient: {
    one: '{{sender1}} hat eine ganz besondere Nachricht für Sie:',
    two: '{{sender1}} und {{sender2}} haben eine ganz besondere Nachricht für dich:',
    othersOne:
      '{{sender1}}, {{sender2}} und {{count}} weitere Nutzer haben einige ganz besondere Nachrichten für dich:',
    othersMany:
      '{{sender1}}, {{sender2}} und {{count}} weitere Nutzer haben einige ganz besondere Nachrichten für dich:',
  },
  stepsCompleted: '{{count}} von {{total}} Schritten abgeschlossen',
  receiverGift: 'Das Geschenk von {{recipientName}}',
  youWillReceiveAnEmailReminderOn: 'Du erhältst eine E-Mail zur Erinnerung an die Weitergabe am {{date}}',
  shareCode:
    'Hallo {{receiver}}, ich habe dir ein besonderes {{occasion}}-Geschenk geschickt. Mit der E-Mail und dem Geschenkcode, die unten angegeben sind, wird es funktionieren!!\n\nGeschenk-Code {{code}}\nE-Mail {{email}}',
  greetingsMessage: 'Begrüßungsnachricht',
  contentItemBody: {
    pv: 'Sie haben {{photoCount}} Foto und {{videoCount}} Video hinzugefügt. Gesamte {{totalCount}} Elemente',
    psv: 'Sie haben {{photoCount}} Fotos und {{videoCount}} Video hinzugefügt. Gesamte {{totalCount}} Elemente',
    pvs: 'Sie haben {{photoCount}} Foto und {{videoCount}} Videos hinzugefügt. Gesamte {{totalCount}} Elemente',
    psvs: 'Sie haben {{photoCount}} Fotos und {{videoCount}} Videos hinzugefügt. Gesamte {{totalCount}} Elemente',
    p: 'Sie haben {{photoCount}} Foto hinzugefügt. Gesamte {{totalCount}} Elemente',
    ps: 'Sie haben {{photoCount}} Fotos hinzugefügt. Gesamte {{totalCount}} Elemente',
    v: 'Sie haben {{videoCount}} Video hinzugefügt. Gesamte {{totalCount}} Elemente',
    vs: 'Sie haben {{videoCount}} Videos hinzugefügt. Gesamte {{totalCount}} Elemente',
    one: 'Insgesamt {{totalCount}} Element',
    others: 'Gesamte {{totalCount}} Elemente',
  },
  contentItemBodyUploading: {
    pv: '{{photoCount}} Foto und {{videoCount}} Video hochladen...',
    psv: '{{photoCount}} Fotos und {{videoCount}} Video hochladen...',
    pvs: '{{photoCount}} Foto und {{videoCount}} Videos hochladen...',
    psvs: '{{photoCount}} Fotos und {{videoCount}} Videos hochladen...',
    p: '{{photoCount}} Foto wird hochladen...',
  },
  other: 'Andere (bitte angeben)',
  giftCode: 'Geschenk-Code',
  relationship: {
    Daughter: 'Tochter',
    Son: 'Sohn',
    Mother: 'Mutter',
    Father: 'Vater',
    Grandma: 'Großmutter',
    Grandpa: 'Großvater',
  },
  occasion: {
    Anniversary: 'Jahrestag',
    Birthday: 'Geburtstag',
    Christmas: 'Weihnachten',
    MothersDay: 'Muttertag',
    FathersDay: 'Vatertag',
    Thanksgiving: 'Erntedankfest',
  },
  giftContrSubtitle: 'Freigabe für {{member}}/{{limit}} Mitwirkende',
  inviteContributor: 'Mitwirkende einladen',
  toastInvitedNew: {
    one: 'Sie haben einen neuen Mitwirkenden eingeladen.',
    other: 'Sie haben {{count}} Mitwirkende eingeladen.',
  },
  stepAddContrStat: {
    one: 'Sie haben {{count}} Person zum Mitmachen eingeladen',
    other: 'Sie haben {{count}} Personen zum Mitmachen eingeladen',
  },
  giftInviteDecline: {
    title: 'Einladung ablehnen?',
  },
  giftPlaylist: 'Geschenkalbum',
  greetingPlayMessage: 'Geschenknachricht abspielen ({{count}})',
  inviteOthersToContribute: 'Andere einladen',
  stepSkipInvite: 'Übersprungen',
  finish: 'Fertigstellen',
  allStepsCompleted: 'Alle Schritte sind abgeschlossen',
};
