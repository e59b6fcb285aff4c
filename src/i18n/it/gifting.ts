/*
 * Covers the Italian wording of the gift flow: describing the recipient, adding a greeting and
 * content, inviting contributors, sharing the gift code and redeeming it. Most entries are single
 * sentences with named slots, while greetings, content totals and upload progress are groups whose
 * variants depend on how many senders, photos or videos there are. The choice of variant and all
 * the counting happen in the code that reads these texts, so the key and the numbers passed have
 * to agree.
 */
import type { Translation } from '../textKeys';

/**
 * In the content groups p and v stand for photos and videos, and a following s marks the plural.
 * Italian leaves "foto" and "video" unchanged, so those variants read alike, yet each key must
 * exist for the lookup. With psv, 2 photos, 1 video and totalCount 3 give "Hai aggiunto 2 foto e 1
 * video. Totale articoli 3"; the total is passed in, not summed. In greetingBodyRecipient, count
 * excludes the two named senders, so five senders need count 3. Relationship and occasion keys are
 * lookup codes: translate only their values. giftIsReady and 'giftIsReady!' are separate entries.
 */
export const gifting: Translation['gifting'] = {
  addGreetingsMessage: 'Aggiungi un messaggio di auguri',
  emailOrUsername: 'Email o nome utente',
  enterGiftCodeBody: 'Qual è il tuo codice regalo di 8 cifre?',
  inviteOthersToAddTheirContent:
    'Invita altri ad aggiungere i loro contenuti al regalo di {{recipientName}}.',
  invitedYouToSetupGift:
    '<creatorName>{{creatorName}}</creatorName> ti ha invitato a impostare un regalo per {{recipientName}}.',
  invitedYouToSetupGiftPlaylist:
    '<name>{{inviterNames}}</name> ti ha invitato a impostare un regalo per {{recipientName}}. Vi unirete alla album "{{playlistName}}".',
  youAddContentToSurprise:
    'Potete aggiungere un messaggio e le vostre foto e video per sorprendere {{recipientName}}.',
  greetingHiRecipient: 'Hi {{recipient}}',
  greetingBodyRecipient: {
    one: '{{sender1}} ha un messaggio molto speciale per te:',
    two: '{{sender1}} e {{sender2}} hanno dei messaggi molto speciali per te:',
    othersOne: '{{sender1}}, {{sender2}} e {{count}} altri utenti hanno dei messaggi molto speciali per te:',
    othersMany: '{{sender1}}, {{sender2}} e {{count}} altri utenti hanno dei messaggi molto speciali per te:',
  },
  greetingPlayMessage: 'Riproduci messaggio regalo({{count}})',
  stepsCompleted: '{{count}} dei {{total}} passaggi completati',
  stepsToComplete: '{{count}} passi da completare',
  giftIsReady: 'Il regalo è pronto',
  giftSuccessSetup: 'Il regalo di {{recipient}} è stato impostato con successo',
  giftPlaylist: 'Album regalo',
  giftForReceiver: 'Regalo per {{recipientName}}',
  receiverGift: 'Il regalo di {{recipientName}}',
  receiverGiftPlaylistTitle: 'Il regalo di {{recipientName}}',
  receiverDetails: 'Dettagli di {{recipientName}}',
  youWillReceiveAnEmailReminderOn: "Riceverai un'e-mail che ti ricorderà di condividere il {{date}}.",
  thePersonalizedMessageAppers:
    'Il messaggio personalizzato che appare per primo sulla cornice di {{recipientName}}.',
  shareCode:
    "Ciao {{receiver}}, ti ho inviato un regalo speciale {{occasion}}. I dettagli dell'e-mail e del codice regalo indicati di seguito lo faranno funzionare!!!\n\nCodice regalo {{code}}\nEmail {{email}}",
  greetingsMessage: 'Messaggio di saluto',
  contentItemBody: {
    pv: 'Hai aggiunto {{photoCount}} foto e {{videoCount}} video. Totale articoli {{totalCount}}',
    psv: 'Hai aggiunto {{photoCount}} foto e {{videoCount}} video. Totale articoli {{totalCount}}',
    pvs: 'Hai aggiunto {{photoCount}} foto e {{videoCount}} video. Totale articoli {{totalCount}}',
    psvs: 'Hai aggiunto {{photoCount}} foto e {{videoCount}} video. Totale articoli {{totalCount}}',
    p: 'Hai aggiunto {{photoCount}} foto. Totale articoli {{totalCount}}',
    ps: 'Hai aggiunto {{photoCount}} foto. Totale articoli {{totalCount}}',
    v: 'Hai aggiunto {{videoCount}} video. Totale articoli {{totalCount}}',
    vs: 'Hai aggiunto {{videoCount}} video. Totale articoli {{totalCount}}',
    one: 'Totale {{totalCount}} articolo',
    others: 'Totale articoli {{totalCount}}',
  },
  contentItemBodyUploading: {
    pv: '{{photoCount}} foto e {{videoCount}} video in caricamento...',
    psv: '{{photoCount}} foto e {{videoCount}} video in caricamento...',
    pvs: '{{photoCount}} foto e {{videoCount}} video in caricamento...',
    psvs: '{{photoCount}} foto e {{videoCount}} video in caricamento...',
    p: '{{photoCount}} foto in caricamento..',
    ps: '{{photoCount}} foto in caricamento...',
    v: '{{videoCount}} video in caricamento...',
    vs: '{{videoCount}} video in caricamento...',
  },
  whatIsEmail: "Qual è l'indirizzo e-mail di {{recipientName}}?",
  whatIsTimezone: 'Qual è il fuso orario di {{recipientName}}?',
  whatIsRelationship: 'Qual è il tuo rapporto con {{recipientName}}?',
  addEmail:
    "Aggiungere l'indirizzo e-mail preferito della {{recipientName}}. Dovranno inserirlo insieme al codice regalo per riscattare i contenuti regalati.",
  thisIsRequiredForRecipiemt:
    'Questa informazione è necessaria per consentire a {{recipientName}} di riscattare il contenuto del regalo sulla cornice. Promettiamo di non mandare e-mail a {{recipientName}} rovinando la sorpresa.',
  thisWillApplyToFrameSettings: "Questo si applica all'orologio e all'orario di sonno di {{recipientName}}.",
  other: 'Altro (specificare)',
  enterEmailAndCodeContri:
    'Il destinatario deve solo inserire il suo indirizzo e-mail e il codice regalo nel suo riquadro per ricevere e godere dei tuoi contenuti regalo!',
  giftCode: 'Codice regalo',
  'giftIsReady!': 'Il regalo è pronto!',
  redeemNow: 'Riscattalo ora',
  relationship: {
    Daughter: 'Figlia',
    Son: 'Figlio',
    Mother: 'Madre',
    Father: 'Padre',
    Grandma: 'Nonna',
    Grandpa: 'Nonno',
  },
  occasion: {
    Anniversary: 'Anniversario',
    Birthday: 'Compleanno',
    Christmas: 'Natale',
    MothersDay: 'Festa della mamma',
    FathersDay: 'Festa del papà',
    Thanksgiving: 'Giorno del Ringraziamento',
  },
  giftContributors: 'Contributori del regalo',
  giftContrSubtitle: 'Condivisione con {{member}}/{{limit}} collaboratori',
  inviteContributor: 'Invita i collaboratori',
  toastInvitedNew: {
    one: 'Hai invitato un nuovo collaboratore.',
    other: 'Hai invitato {{count}} collaboratori.',
  },
  stepAddContrStat: {
    one: 'Hai invitato {{count}} persona a contribuire',
    other: 'Hai invitato {{count}} persone a contribuire',
  },
  inviteOthersToContribute: 'Invita altri a partecipare',
  stepSkipInvite: 'Saltato',
};
