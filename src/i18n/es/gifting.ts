/*
 * Supplies the Spanish texts for preparing, sharing and receiving a gift, from entering the gift
 * code to inviting contributors and following the completed steps. It holds data only: the code
 * that shows a text looks it up by key and fills the names in double braces with its own values.
 * Those names and the paired tags around parts of a sentence therefore belong to the contract with
 * the callers, while the words around them are free to change. Where a sentence depends on a
 * number, a nested group holds one wording per case, and the caller's choice of key decides the
 * grammar.
 */
import type { Translation } from '../textKeys';

/**
 * In contentItemBody the key spells the grammar: p or ps for one or several photos, v or vs for
 * videos, both parts joined when both are present. With photoCount 3, videoCount 1 and totalCount
 * 9, psv reads "Has añadido 3 fotos y 1 vídeo. Total 9 artículos". One sentence carries two
 * counts, so a single one/other pair could not cover it. The forms one and others give the total
 * alone, and the uploading group has no counterpart to them. The keys of relationship and occasion
 * are capitalised identifiers; translate their values, not the keys. The line breaks in shareCode
 * are part of the message.
 */
export const gifting: Translation['gifting'] = {
  addGreetingsMessage: 'Añade un mensaje de felicitación',
  enterGiftCodeBody: '¿Cuál es su código de regalo de 8 dígitos?',
  errorGiftCode: 'El código de regalo no es válido.',
  inviteOthersToAddTheirContent: 'Invita a otros a añadir su contenido al regalo de {{recipientName}}',
  invitedYouToSetupGift:
    '<creatorName>{{creatorName}}</creatorName> te ha invitado a configurar un regalo para {{recipientName}}.',
  invitedYouToSetupGiftPlaylist:
    '<name>{{inviterNames}}</name> te ha invitado a configurar un regalo para {{recipientName}}. Te unirás a la álbum "{{playlistName}}".',
  greetingHiRecipient: 'Hi {{recipient}}',
  greetingBodyRecipient: {
    one: '{{sender1}} tiene un mensaje muy especial para ti:',
    two: '{{sender1}} y {{sender2}} tienen un mensaje muy especial para ti:',
  },
  stepsCompleted: '{{count}} de {{total}} pasos completados',
  receiverGift: 'El regalo de {{recipientName}}',
  youWillReceiveAnEmailReminderOn:
    'Recibirás un correo electrónico para recordarte que debes compartirlo en {{date}}.',
  shareCode:
    'Hola {{receiver}}, te he enviado un regalo especial de {{occasion}}. ¡¡El correo electrónico y los detalles del código de regalo que se muestran a continuación harán que funcione!!\n\nCódigo de regalo {{code}}\nCorreo electrónico {{email}}',
  greetingsMessage: 'Mensaje de saludo',
  contentItemBody: {
    pv: 'Has añadido {{photoCount}} foto y {{videoCount}} vídeo. Total {{totalCount}} artículos',
    psv: 'Has añadido {{photoCount}} fotos y {{videoCount}} vídeo. Total {{totalCount}} artículos',
    pvs: 'Has añadido {{photoCount}} foto y {{videoCount}} vídeos. Total {{totalCount}} artículos',
    psvs: 'Has añadido {{photoCount}} fotos y {{videoCount}} vídeos. Total {{totalCount}} artículos',
    p: 'Has añadido {{photoCount}} foto. Total {{totalCount}} artículos',
    ps: 'Has añadido {{photoCount}} fotos. Total {{totalCount}} artículos',
    v: 'Has añadido {{videoCount}} vídeo. Total {{totalCount}} artículos',
    vs: 'Has añadido {{videoCount}} vídeos. Total {{totalCount}} artículos',
    one: 'Total {{totalCount}} artículo',
    others: 'Total {{totalCount}} artículos',
  },
  contentItemBodyUploading: {
    pv: '{{photoCount}} foto y {{videoCount}} video subiendo...',
    psv: '{{photoCount}} fotos y {{videoCount}} video subiendo...',
    pvs: '{{photoCount}} foto y {{videoCount}} videos subiendo...',
    psvs: '{{photoCount}} fotos y {{videoCount}} videos subiendo...',
    p: '{{photoCount}} foto subiendo...',
    ps: '{{photoCount}} fotos subiendo...',
    v: '{{videoCount}} video subiendo...',
    vs: '{{videoCount}} videos subiendo...',
  },
  setTheRecipientName:
    'Introduce el nombre del destinatario o cómo se le debería llamar (por ejemplo, abuela).',
  other: 'Otro (especifique)',
  giftCode: 'Código de regalo',
  relationship: {
    Daughter: 'Hija',
    Son: 'Hijo',
    Mother: 'Madre',
    Father: 'Padre',
    Grandma: 'Abuela',
    Grandpa: 'Abuelo',
  },
  occasion: {
    Anniversary: 'Aniversario',
    Birthday: 'Cumpleaños',
    Christmas: 'Navidad',
    MothersDay: 'Día de la madre',
    FathersDay: 'Día del Padre',
    Thanksgiving: 'Día de Acción de Gracias',
  },
  giftContrSubtitle: 'Compartir con {{member}}/{{limit}} colaboradores',
  inviteContributor: 'Invitar a colaboradores',
  toastInvitedNew: {
    one: 'Has invitado a un nuevo colaborador.',
    other: 'Has invitado a {{count}} colaboradores.',
  },
  stepAddContrStat: {
    one: 'Invitaste a {{count}} persona a contribuir',
    other: 'Has invitado a {{count}} personas a contribuir',
  },
  giftInviteDecline: {
    title: '¿Rechazar invitación?',
  },
  giftPlaylist: 'Álbum de regalo',
  greetingPlayMessage: 'Reproducir mensaje del regalo ({{count}})',
  inviteOthersToContribute: 'Invita a otros a participar',
  stepSkipInvite: 'Omitido',
  finish: 'Finalizar',
  allStepsCompleted: 'Has completado todos los pasos',
};
