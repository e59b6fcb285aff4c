import type { Translation } from '../textKeys';

export const emailShield: Translation['emailShield'] = {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the text itself holds the dollar sign
  approvedInActivityFeed: '${actorName} ha sido aprobado para enviarte fotos.',
  onboarding: {
    emailPhotosToFrame: 'Envíe fotos a su marco por correo electrónico',
    emailPhotosToFrameTitle: 'Fotos por correo electrónico',
    exploreNow: 'Descubrir ahora',
    photosCanBeEmailedTo: 'Puede enviar fotos a este correo electrónico:',
    emailPlaylistReceive:
      'Las fotos enviadas por correo electrónico se guardan en este álbum, que ya hemos asignado a su marco.',
    continueToReceive:
      'Si ha configurado la pestaña Amigos, también seguirá recibiendo fotos por correo electrónico.',
    useAboveEmail: 'Use la dirección de correo electrónico de arriba para enviar fotos a su marco',
    newEmailSenderSettings:
      'Debe aprobar a los nuevos remitentes para que sus fotos aparezcan en el marco. Puede cambiarlo desactivando el Escudo de correo electrónico en los ajustes de su cuenta.',
  },
  emailCopied: 'E-mail copiado',
  emailShield: 'Escudo de E-mail',
  receiveWithoutApproval: 'Reciba fotos por E-mail de nuevos remitentes sin tener que aprobarlos.',
  approveAll:
    'Debe aprobar a cada nuevo remitente para que las fotos que envíe por E-mail aparezcan en su marco.',
  emailRequest: 'Solicitud de E-mail',
  newRequestCount: {
    one: '{{count}} nueva solicitud',
    many: '{{count}} Nuevas solicitudes',
  },
  youHaveEmailRequests: {
    one: 'Tienes {{count}} solicitud por E-mail',
    many: 'Tienes {{count}} solicitudes por E-mail',
  },
  deleteEmailRequest: '¿Eliminar la solicitud de E-mail?',
  emailRequestContentDelete: 'Se eliminarán la solicitud de E-mail y su contenido.',
  requestDeleted: 'Solicitud eliminada',
  allowEmailFromSender: '¿Quiere recibir fotos por E-mail de este remitente?',
  block: 'Bloquear',
  actionWillNotBeSentToSender: 'No se informará al remitente de su decisión.',
  requestAccepted: 'Petición aceptada',
  'blockEmail?': '¿Bloquear E-mail?',
  willNotReceiveEmail:
    "No recibirá las fotos que este remitente envíe por E-mail. Puede desbloquearlo en 'Administrar remitentes'.",
  emailblocked: 'E-mail bloqueado',
  manageSenders: 'Administrar remitentes',
  blockedEmails: 'E-mails bloqueados',
  unblock: 'Desbloquear',
  showAll: 'Ver todo',
  addAsFriend: 'Agregar como amigo',
  senderAlreadyFriend: 'Este remitente ya es su amigo.',
  senderPendingFriend:
    'Hay una solicitud de amistad pendiente con este remitente. Puede administrarla en la pestaña Amigos.',
  emailBlocked: 'E-mail bloqueado',
  'keepContents?': '¿Quiere conservar las fotos y los vídeos de este remitente?',
  erase: 'Borrar',
  keep: 'Conservar',
  contentsErased: 'Fotos y vídeos borrados',
  'unblockEmail?': '¿Desbloquear E-mail?',
  emailunblocked: 'E-mail desbloqueado',
  emailedPhotos: 'Enviado por Email fotos',
};
