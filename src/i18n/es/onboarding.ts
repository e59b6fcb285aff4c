/*
 * Supplies the Spanish texts that lead a new user through the first steps: connecting photo
 * sources, setting up or joining a frame, joining albums and adding photos. Most of them sit under
 * mobile, where a step may have its own group with a text for the open task, one for the finished
 * state and a toast for when it cannot be done yet. The remaining groups report uploads, running
 * or finished, and introduce shared frames. Nothing is computed here; callers pick a key and
 * supply the values for the names in double braces.
 */
import type { Translation } from '../textKeys';

export const onboarding: Translation['onboarding'] = {
  addPhoto: {
    startHere: 'Empieza añadiendo tus fotos aquí.',
  },
  mobile: {
    connectedToGooglePhotos: 'Conectado con Google Fotos',
    importedFromFacebook: 'Importado desde Facebook',
    importedFromInstagram: 'Importado desde Instagram',
    invitations: 'Invitaciones {{index}}/{{length}}',
    invitedYouToJoin: '<name>{{name}}</name> te ha invitado a unirte a "{{collectionName}}"',
    setupTheFrameYouPurchased: 'Configurar el marco que ha comprado para usted o que le han regalado',
    whatWouldYouLikeToDo: '¿Qué te gustaría hacer?',
    whatWouldYouLikeToDoNext: '¿Qué le gustaría hacer a continuación?',
    shareMemory: 'Para sacar el máximo partido a Lumora, empecemos a compartir recuerdos.',
    youreAllSet: '¡Ya está todo listo!',
    photoLiked: 'Foto con Me gusta',
    heresSomeStepsToGetStarted:
      'Los siguientes pasos te ayudarán a empezar. Para obtener más información, visita nuestro <0>Centro de ayuda</0>.',
    youAddedGooglePlaylist: 'Has añadido {{count}} álbum de Google',
    connectGooglePhotos: {
      title: 'Conectado con Google Fotos',
      subtitle: '',
      todo: 'Conectar con Google Fotos',
    },
    shareFrame: {
      subtitle: '',
      disabledToast: 'Primero tienes que añadir un marco.',
      todo: 'Comparte tu marco',
    },
    sharedFrameInvite: {
      tooltipActionSheet: 'Asigna tus álbumes aquí.',
      toastOffline: 'Para asignar álbumes, el marco debe estar conectado a la red Wi-Fi.',
      todo: 'Asignar álbumes al marco',
      toastAsleepAdmin: 'Para asignar álbumes, primero enciende el marco.',
    },
    addPhoto: {
      todoInvitee: 'Sube tu primera foto',
      todo: 'Añadir fotos y vídeos',
    },
    connectedToSocialMedia: 'Redes sociales conectadas',
    addSocialMediaPhotos: 'Fotos de redes sociales',
    frameJoined: 'Te has unido al marco',
    joinFrame: {
      todo: 'Unirse a un marco',
    },
    joinPlaylist: {
      title: 'Te has unido al álbum',
      todo: 'Unirse a un álbum',
    },
    noPhotosStartAdd: 'Todavía no hay fotos. Añade las primeras.',
    needToJoinFirst: 'Primero tienes que unirte a un álbum.',
    like: {
      todo: 'Dale Me gusta a una foto',
    },
    pairFrame: {
      title: '¡Tu marco está listo!',
      todo: 'Configurar un marco',
    },
    sharePlaylist: {
      disabledToast: 'Primero tienes que añadir fotos a un álbum.',
    },
    memberInvited: 'Miembro invitado',
    needToAddStandardPlaylist: 'Primero tienes que añadir un álbum con fotos.',
    playlistAssigned: 'Álbum asignado',
    frameShared: 'Marco compartido',
    joinedFrame: '¡Te has unido al marco!',
    frameSetup: 'Configuración del marco',
    sharePhotosNvideos: 'Comparte fotos y vídeos',
    joinedPlaylist: '¡Te has unido al álbum!',
  },
  titleUploading: 'Subida de fotos',
  titleUploaded: 'Fotos subidas',
  albumPhotosUploaded: {
    ap: 'Se ha añadido {{albumCount}} álbum con {{photoCount}} foto',
    aps: 'Se ha añadido {{albumCount}} álbum con {{photoCount}} fotos',
    asp: 'Se ha añadido {{albumCount}} álbums con {{photoCount}} foto',
    asps: 'Se ha añadido {{albumCount}} álbums con {{photoCount}} fotos',
  },
  itemUploaded: {
    pv: 'Has añadido {{photoCount}} foto y {{videoCount}} vídeo.',
    psv: 'Has añadido {{photoCount}} fotos y {{videoCount}} vídeo.',
    pvs: 'Has añadido {{photoCount}} foto y {{videoCount}} vídeos.',
    psvs: 'Has añadido {{photoCount}} fotos y {{videoCount}} vídeos.',
    p: 'Has añadido {{photoCount}} foto.',
    ps: 'Has añadido {{photoCount}} fotos.',
    v: 'Has añadido {{videoCount}} vídeo.',
    vs: 'Has añadido {{videoCount}} vídeos.',
  },
  itemUploading: {
    pv: '{{photoCount}} foto y {{videoCount}} video subiendo...',
    psv: '{{photoCount}} fotos y {{videoCount}} video subiendo...',
    pvs: '{{photoCount}} foto y {{videoCount}} vídeos subiendo...',
    psvs: '{{photoCount}} fotos y {{videoCount}} videos subiendo...',
    p: '{{photoCount}} foto subiendo...',
    ps: '{{photoCount}} fotos subiendo...',
    v: '{{videoCount}} video subiendo...',
    vs: '{{videoCount}} videos subiendo...',
  },
  sharedFrameIntro: {
    body: 'Puedes invitar hasta a {{count}} personas a tu marco.\n\nLos miembros del marco pueden asignar álbum a tu marco.\n\nLos administradores de marcos pueden controlar de forma remota la configuración, los miembros y el contenido de tu marco.',
  },
};
