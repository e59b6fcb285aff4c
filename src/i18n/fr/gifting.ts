import type { Translation } from '../textKeys';

export const gifting: Translation['gifting'] = {
  addGreetingsMessage: "Ajouter un message d'accueil",
  enterGiftCodeBody: 'Quel est votre code cadeau à 8 chiffres ?',
  errorGiftCode: "Le code cadeau n'est pas valide.",
  invitedYouToSetupGift:
    '<creatorName>{{creatorName}}</creatorName> vous a invité à configurer un cadeau pour {{recipientName}}.',
  greetingHiRecipient: 'Hi {{recipient}}',
  greetingBodyRecipient: {
    one: '{{sender1}} a un message très spécial pour vous :',
    two: '{{sender1}} et {{sender2}} ont des messages très spéciaux pour vous :',
    othersOne:
      '{{sender1}}, {{sender2}} et {{count}} autres utilisateurs ont des messages très spéciaux pour vous :',
    othersMany:
      '{{sender1}}, {{sender2}} et {{count}} autres utilisateurs ont des messages très spéciaux pour vous :',
  },
  stepsCompleted: '{{count}} des {{total}} étapes complétées',
  receiverGift: 'Don de {{recipientName}}.',
  receiverGiftPlaylistTitle: 'Don de {{recipientName}}',
  youWillReceiveAnEmailReminderOn: 'Vous recevrez un email vous rappelant de partager le {{date}}.',
  thePhotosOrVideosThatAppear: 'Les photos ou vidéos qui apparaissent après le message de vœux.',
  greetingsMessage: 'Message de bienvenue',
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
  other: 'Autre (veuillez préciser)',
  giftCode: 'Code cadeau',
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
  giftInviteDecline: {
    title: "Décliner l'invitation ?",
  },
  giftPlaylist: 'Album cadeau',
  greetingPlayMessage: 'Lire le message du cadeau ({{count}})',
};
