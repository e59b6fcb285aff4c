/*
 * Carries the French texts of the whole gift process. The giver names the recipient, adds a
 * greeting, photos and videos, invites contributors, and then shares a code that the recipient
 * enters on the frame. Groups of variants cover the cases where the wording depends on who sent a
 * message or on how many photos, videos or people are involved; the caller works out the case and
 * reads the matching key. The relationship and occasion groups translate fixed choices through
 * capitalised keys such as Daughter or MothersDay, so a lookup must match their case exactly.
 */
import type { Translation } from '../textKeys';

/**
 * In contentItemBody, p and v stand for one photo and one video, and an added s for several: 1
 * photo and 3 videos select pvs, with videoCount 3 and totalCount 4. contentItemBodyUploading uses
 * the same eight codes but no total. In greetingBodyRecipient, count leaves out the two named
 * senders, so five senders need count 3. The recipient's token is recipientName, recipient or
 * receiver depending on the text, and a value under another name does not fill it. giftIsReady and
 * 'giftIsReady!' are two separate keys. The \n escapes in shareCode separate the greeting, code
 * and e-mail.
 */
export const gifting: Translation['gifting'] = {
  addGreetingsMessage: "Ajouter un message d'accueil",
  addPhotosAndVideos: 'Ajouter des photos et des vidéos',
  allStepsCompleted: 'Toutes les étapes sont terminées',
  emailOrUsername: "E-mail ou nom d'utilisateur",
  enterGiftCode: 'Saisir le code cadeau',
  enterGiftCodeBody: 'Quel est votre code cadeau à 8 chiffres ?',
  errorGiftCode: "Le code cadeau n'est pas valide.",
  errorGiftCodeUsed: 'Ce code cadeau a déjà été utilisé.',
  finish: 'Terminer',
  inviteOthersToContribute: "Inviter d'autres personnes",
  inviteOthersToAddTheirContent:
    "Invitez d'autres personnes à ajouter leur contenu au cadeau pour {{recipientName}}",
  invitedYouToSetupGift:
    '<creatorName>{{creatorName}}</creatorName> vous a invité à configurer un cadeau pour {{recipientName}}.',
  invitedYouToSetupGiftPlaylist:
    '<name>{{inviterNames}}</name> vous a invité à configurer un cadeau pour {{recipientName}}. Vous rejoindrez l\'album "{{playlistName}}".',
  youAddContentToSurprise:
    'Vous pouvez ajouter un message et vos propres photos et vidéos pour faire une surprise à {{recipientName}}',
  giftSetupInvitation: 'Invitation à configurer un cadeau',
  greetingHiRecipient: 'Hi {{recipient}}',
  greetingBodyRecipient: {
    one: '{{sender1}} a un message très spécial pour vous :',
    two: '{{sender1}} et {{sender2}} ont des messages très spéciaux pour vous :',
    othersOne:
      '{{sender1}}, {{sender2}} et {{count}} autres utilisateurs ont des messages très spéciaux pour vous :',
    othersMany:
      '{{sender1}}, {{sender2}} et {{count}} autres utilisateurs ont des messages très spéciaux pour vous :',
  },
  greetingPlayMessage: 'Lire le message du cadeau ({{count}})',
  stepsCompleted: '{{count}} des {{total}} étapes complétées',
  stepsToComplete: '{{count}} étapes à terminer',
  giftInvitation: 'Invitation au cadeau',
  giftIsReady: 'Le cadeau est prêt',
  giftSetup: 'Configuration du cadeau',
  giftSuccessSetup: 'Le cadeau pour {{recipient}} est configuré',
  giftPlaylist: 'Album cadeau',
  giftForReceiver: 'Cadeau pour {{recipientName}}',
  receiverGift: 'Don de {{recipientName}}.',
  receiverGiftPlaylistTitle: 'Don de {{recipientName}}',
  receiverDetails: 'Informations sur {{recipientName}}',
  reshareGiftCode: 'Partager à nouveau le code cadeau ?',
  giftCodeAlreadyShared:
    'Vous avez déjà partagé le code cadeau. Veuillez le partager à nouveau pour que le destinataire reçoive vos modifications.',
  youWillReceiveAnEmailReminderOn: 'Vous recevrez un email vous rappelant de partager le {{date}}.',
  youAddedAllOfTheRequiredDetails: 'Vous avez ajouté toutes les informations requises.',
  thePersonalizedMessageAppers:
    'Le message personnalisé affiché en premier sur le cadre offert à {{recipientName}}',
  thePhotosOrVideosThatAppear: 'Les photos ou vidéos qui apparaissent après le message de vœux.',
  shareCode:
    "Bonjour {{receiver}}, je vous ai envoyé un cadeau pour une occasion spéciale : {{occasion}}. Pour en profiter, utilisez l'adresse e-mail et le code cadeau ci-dessous !\n\nCode cadeau {{code}}\nCourriel {{email}}",
  greetingsMessage: 'Message de bienvenue',
  greetingsMessageBody: 'Votre message de vœux est prêt.',
  contentItemTitle: 'Photos et vidéos',
  contentItemBody: {
    pv: 'Vous avez ajouté une photo et une vidéo. Total des éléments {{totalCount}}',
    psv: 'Vous avez ajouté des photos {{photoCount}} et une vidéo. Total des éléments {{totalCount}}',
    pvs: 'Vous avez ajouté une photo et les vidéos {{videoCount}}. Total des éléments {{totalCount}}',
    psvs: 'Vous avez ajouté les photos {{photoCount}} et les vidéos {{videoCount}}. Total des éléments {{totalCount}}',
    p: 'Vous avez ajouté une photo. Total des éléments {{totalCount}}',
    ps: 'Vous avez ajouté des photos {{photoCount}}. Total des éléments {{totalCount}}',
    v: 'Vous avez ajouté une vidéo. Total des éléments {{totalCount}}',
    vs: 'Vous avez ajouté des vidéos {{videoCount}}. Total des éléments {{totalCount}}',
    one: 'Total des éléments {{totalCount}}',
    others: 'Total des éléments {{totalCount}}',
  },
  contentItemBodyUploading: {
    pv: 'Téléchargement de {{photoCount}} photos et {{videoCount}} vidéos...',
    psv: 'Téléchargement de {{photoCount}} photos et {{videoCount}} vidéos...',
    pvs: 'Téléchargement de {{photoCount}} photos et {{videoCount}} vidéos...',
    psvs: 'Téléchargement de {{photoCount}} photos et {{videoCount}} vidéos...',
    p: 'Téléchargement de {{photoCount}} photos...',
    ps: 'Téléchargement de {{photoCount}} photos...',
    v: 'Téléchargement de {{videoCount}} vidéos...',
    vs: 'Téléchargement de {{videoCount}} vidéos...',
  },
  whoAreYouSettingTheGiftUpFor: 'À qui ce cadeau est-il destiné ?',
  whatIsYourEmail: 'Quelle est votre adresse e-mail ?',
  whatIsEmail: 'Quelle adresse e-mail utilise {{recipientName}} ?',
  whatIsTimezone: 'Dans quel fuseau horaire vit {{recipientName}} ?',
  whatIsRelationship: 'Quel est votre lien avec {{recipientName}} ?',
  whatIsOccasion: 'Pour quelle occasion ?',
  setTheRecipientName: 'Saisissez le nom du destinataire ou le surnom que vous lui donnez (par ex. Mamie).',
  addEmail:
    "Ajoutez l'adresse e-mail que {{recipientName}} utilise habituellement. Il lui faudra la saisir avec le code cadeau pour recevoir le contenu offert.",
  thisIsRequiredForRecipiemt:
    "{{recipientName}} en aura besoin pour recevoir le contenu du cadeau sur son cadre. Promis, nous n'enverrons à {{recipientName}} aucun e-mail qui gâcherait la surprise.",
  thisWillApplyToFrameSettings:
    "Il s'appliquera à l'horloge et à la veille programmée du cadre offert à {{recipientName}}.",
  other: 'Autre (veuillez préciser)',
  enterEmailAndCodeGifter:
    "Le destinataire n'a plus qu'à saisir sur son cadre l'adresse e-mail et le code cadeau suivants pour profiter de votre cadeau !",
  enterEmailAndCodeContri:
    "Le destinataire n'a plus qu'à saisir sur son cadre son adresse e-mail et le code cadeau pour profiter de votre cadeau !",
  setupInProgress: 'Configuration en cours',
  setUpTheGift: 'Configurer le cadeau',
  sendMeReminder: 'Me rappeler de partager plus tard',
  shareNow: 'Partager maintenant',
  giftCode: 'Code cadeau',
  'giftIsReady!': 'Le cadeau est prêt !',
  redeemNow: 'Utiliser le code',
  relationship: {
    Daughter: 'Fille',
    Son: 'Fils',
    Mother: 'Mère',
    Father: 'Père',
    Grandma: 'Grand-mère',
    Grandpa: 'Grand-père',
  },
  occasion: {
    Anniversary: 'Anniversaire',
    Birthday: "Date d'anniversaire",
    Christmas: 'Noël',
    MothersDay: 'Fête des mères',
    FathersDay: 'Fête des pères',
    Thanksgiving: 'Thanksgiving',
  },
  selectScheduleTitle: 'Me rappeler de partager le...',
  selectDate: 'Choisir une date',
  giftContributors: 'Contributeurs du cadeau',
  giftContrSubtitle: 'Partage avec {{member}}/{{limit}} contributeurs',
  inviteContributor: 'Inviter des contributeurs',
  toastInvitedNew: {
    one: 'Vous avez invité un nouveau contributeur.',
    other: 'Vous avez invité {{count}} contributeurs.',
  },
  stepAddContrStat: {
    one: 'Vous avez invité {{count}} personne à contribuer',
    other: 'Vous avez invité {{count}} personnes à contribuer',
  },
  stepSkipInvite: 'Ignoré',
  giftInviteDecline: {
    description:
      "Si vous déclinez l'invitation, vous ne pourrez pas ajouter de photos ni de messages à ce cadeau.",
    title: "Décliner l'invitation ?",
  },
  pleaseFinishGiftSetup: 'Veuillez terminer la configuration du cadeau avant de le partager.',
  'recipientname-invalid':
    "Le nom ne peut contenir que des lettres, des chiffres et - _ (trait d'union, tiret bas), sans espace.",
};
