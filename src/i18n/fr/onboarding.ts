import type { Translation } from '../textKeys';

/**
 * In albumPhotosUploaded, a is for albums and p for photos, and an s after a letter makes it
 * plural: 2 albums with 1 photo select asp, giving "2 albums avec 1 photo ajoutées". itemUploaded
 * and itemUploading combine p and v in the same way. The index in invitations is printed
 * unchanged, so it has to count from 1 for the first of three to read "Invitations 1/3". addPhoto
 * exists both at the top and inside mobile with different entries, so the full path matters. The
 * \n\n pairs in sharedFrameIntro.body separate its paragraphs.
 */
export const onboarding: Translation['onboarding'] = {
  addPhoto: {
    startHere: 'Commencez par ajouter vos photos ici.',
  },
  mobile: {
    connectedToGooglePhotos: 'Connecté à Google Photos',
    importedFromFacebook: 'Importé depuis Facebook',
    importedFromInstagram: 'Importé depuis Instagram',
    invitations: 'Invitations {{index}}/{{length}}',
    invitedYouToJoin: '<name>{{name}}</name> vous a invité à rejoindre "{{collectionName}}"',
    whatWouldYouLikeToDo: 'Que voulez-vous faire ?',
    shareMemory: 'Pour tirer le meilleur parti de Lumora, commençons à partager des souvenirs.',
    youreAllSet: "C'est parti !",
    playlistAssigned: 'Album assignée',
    photoLiked: 'Photo likée',
    heresSomeStepsToGetStarted:
      "Voici quelques étapes pour vous aider à bien démarrer. Pour en savoir plus, consultez notre <0>Centre d'aide</0>.",
    youAddedGooglePlaylist: 'Vous avez ajouté {{count}} albums Google',
    connectGooglePhotos: {
      title: 'Google Photos connecté',
      subtitle: '',
      todo: 'Connectez-vous à Google Photos',
    },
    shareFrame: {
      subtitle: '',
      disabledToast: "Ajoutez d'abord un cadre.",
      todo: 'Partager votre cadre',
    },
    sharedFrameInvite: {
      tooltipActionSheet: 'Attribuez vos albums ici.',
      toastOffline: 'Pour attribuer des albums, le cadre doit être connecté au Wi-Fi.',
      todo: 'Attribuer des albums au cadre',
      toastAsleepAdmin: "Pour attribuer des albums, allumez d'abord le cadre.",
    },
    addPhoto: {
      todoInvitee: 'Ajoutez votre première photo',
      todo: 'Ajouter des photos et vidéos',
    },
    connectedToSocialMedia: 'Réseaux sociaux connectés',
    addSocialMediaPhotos: 'Photos des réseaux sociaux',
    frameJoined: 'Cadre rejoint',
    joinFrame: {
      todo: 'Rejoindre un cadre',
    },
    joinPlaylist: {
      title: 'Album rejoint',
      todo: 'Rejoindre un album',
    },
    noPhotosStartAdd: "Il n'y a pas encore de photos. Ajoutez les premières.",
    needToJoinFirst: "Rejoignez d'abord un album.",
    like: {
      todo: 'Aimer une photo',
    },
    pairFrame: {
      title: 'Votre cadre est prêt !',
      todo: 'Configurer un cadre',
    },
    sharePlaylist: {
      disabledToast: "Ajoutez d'abord des photos à un album.",
    },
    memberInvited: 'Membre invité',
    needToAddStandardPlaylist: "Ajoutez d'abord un album avec des photos.",
    frameShared: 'Cadre partagé',
    joinedFrame: 'Cadre rejoint !',
    frameSetup: 'Configuration du cadre',
    sharePhotosNvideos: 'Partager photos et vidéos',
    joinedPlaylist: 'Album rejoint !',
  },
  titleUploading: 'Téléchargement de photos',
  titleUploaded: 'Photos téléchargées',
  albumPhotosUploaded: {
    ap: '{{albumCount}} album avec {{photoCount}} photo ajoutées',
    aps: '{{albumCount}} album avec {{photoCount}} photos ajoutées',
    asp: '{{albumCount}} albums avec {{photoCount}} photo ajoutées',
    asps: '{{albumCount}} albums avec {{photoCount}} photos ajoutées',
  },
  itemUploaded: {
    pv: 'Vous avez ajouté une photo et une vidéo.',
    psv: 'Vous avez ajouté des photos {{photoCount}} et une vidéo.',
    pvs: 'Vous avez ajouté une photo et les vidéos {{videoCount}}.',
    psvs: 'Vous avez ajouté les photos {{photoCount}} et les vidéos {{videoCount}}.',
    p: 'Vous avez ajouté une photo.',
    ps: 'Vous avez ajouté des photos {{photoCount}}.',
    v: 'Vous avez ajouté une vidéo.',
    vs: 'Vous avez ajouté des vidéos {{videoCount}}.',
  },
  itemUploading: {
    pv: 'Téléchargement de {{photoCount}} photos et {{videoCount}} vidéos...',
    psv: 'Téléchargement de {{photoCount}} photos et {{videoCount}} vidéos...',
    pvs: 'Téléchargement de {{photoCount}} photos et {{videoCount}} vidéos...',
    psvs: 'Téléchargement de {{photoCount}} photos et {{videoCount}} vidéos...',
    p: 'Téléchargement de {{photoCount}} photos...',
    ps: 'Téléchargement de {{photoCount}} photos...',
    v: 'Téléchargement de {{videoCount}} vidéos...',
    vs: 'Téléchargement de {{videoCount}} vidéos...',
  },
  sharedFrameIntro: {
    body: "Vous pouvez inviter jusqu'à {{count}} personnes à votre cadre.\n\nLes membres du cadre peuvent attribuer leurs propres albums à votre cadre.\n\nLes administrateurs de cadre peuvent contrôler à distance les paramètres, les membres et le contenu de votre cadre.",
  },
};
