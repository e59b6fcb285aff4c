import type { Translation } from '../textKeys';

export const emailShield: Translation['emailShield'] = {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the text itself holds the dollar sign
  approvedInActivityFeed: '${actorName} ha sido aprobado para enviarte fotos.',
  emailCopied: 'E-mail copiado',
  emailRequest: 'Solicitud de E-mail',
  newRequestCount: {
    one: '{{count}} nueva solicitud',
    many: '{{count}} Nuevas solicitudes',
  },
  youHaveEmailRequests: {
    one: 'Tienes {{count}} solicitud por E-mail',
    many: 'Tienes {{count}} solicitudes por E-mail',
  },
  requestAccepted: 'Petición aceptada',
  manageSenders: 'Administrar remitentes',
  addAsFriend: 'Agregar como amigo',
  emailedPhotos: 'Enviado por Email fotos',
  onboarding: {
    exploreNow: 'Descubrir',
    emailPhotosToFrame: 'Envíe fotos por correo a su marco',
  },
};
