/*
 * Supplies the Spanish texts for asking access to photos, storage, camera and notifications, and
 * for guiding the user to the system settings after a refusal. The android and ios groups are
 * separate because the two systems name their permissions and menus differently. Several keys
 * exist in both groups, so a caller can choose the platform first and then use the same key. Texts
 * outside the two groups do not depend on the platform, among them the privacy promises, the
 * limited access notice and the notification prompt.
 */
import type { Translation } from '../textKeys';

/**
 * Keys joined with an ampersand cover two permissions asked together, and they need quotes because
 * the sign is not valid in a plain identifier. The variant for camera with photos and videos
 * exists under android alone, where storage and media are separate permissions; ios has just the
 * variant with storage, whose text speaks of photos. In the guides the bold tags mark the menu
 * entries to tap, so those words have to match what the settings of the phone show. In both
 * download groups, description explains the request and descriptionBlocked applies once access is
 * off and must be changed in the settings. The ios optionNone is feminine to agree with "fotos".
 */
export const permission: Translation['permission'] = {
  android: {
    allowAccess: 'Permitir acceso al almacenamiento',
    allowAccessAllPhotos: 'Permitir el acceso a las fotos',
    grantGuide:
      'Se ha denegado el acceso anteriormente; para concederlo, ve a <b>Ajustes</b> > <b>Aplicaciones</b> > <b>Lumora</b> > <b>Permisos</b>. Toca <b>Archivos y contenido multimedia</b> para <b>Permitir acceso solo al contenido multimedia</b>.',
    grantGuideStorage:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Storage</b> permission.',
    grantGuidePhotoVideo:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Photos and Videos</b> permission.',
    grantGuideCamera:
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> permission.',
    'grantGuideCamera&Storage':
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> and <b>Storage</b> permissions.',
    'grantGuideCamera&PhotoVideo':
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> and <b>Photos and Videos</b> permissions.',
    optionNone: 'Ninguno',
    download: {
      description:
        'Para poder guardar fotos de sus álbumes en su teléfono, Lumora necesita acceder a su almacenamiento',
      descriptionBlocked:
        'Lumora no tiene acceso a su almacenamiento. Para habilitar el acceso, vaya a Configuración y active el almacenamiento en Permisos de la aplicación',
      title: 'Acceso al almacenamiento',
    },
    goToSettings: 'Ir a Configuración',
  },
  ios: {
    allowAccess: 'Permitir acceso a la fototeca',
    allowAccessAllPhotos: 'Permitir el acceso a todas las fotos',
    'allowAccessAllPhotos&Camera': 'Permitir el acceso para subir fotos hechas con la cámara',
    instruction:
      'Para disfrutar de la funcionalidad plena de la aplicación, selecciona <b>Permitir el acceso a todas las fotos</b>.\nCon este acceso, podrás ver tu biblioteca de fotos completa.',
    instructionCamera:
      'Para disfrutar de todas las funciones que ofrece la aplicación, selecciona <b>Permitir el acceso a todas las fotos</b> y activa el <b>acceso a la cámara</b>. Puedes cambiarlo en cualquier momento en la configuración del dispositivo.',
    grantGuide:
      'Se ha denegado el acceso anteriormente; para concederlo, ve a <b>Ajustes > Lumora > Fotos</b>. Para disfrutar de la funcionalidad plena de la aplicación, selecciona <b>Todas las fotos</b>.',
    grantGuideCamera:
      'Se ha denegado el acceso anteriormente; para concederlo, ve a <b>Ajustes</b> > <b>Lumora</b> > <b>Cámara</b>.',
    'grantGuideCamera&Storage':
      'Se ha denegado el acceso anteriormente. Para concederlo, ve a <b>Ajustes</b> > <b>Lumora</b> > <b>Fotos</b>. Para disfrutar de todas las funciones que ofrece la aplicación, selecciona <b>Todas las fotos</b> y activa el <b>Acceso a la cámara</b>.',
    optionSelectPhotos: 'Seleccionar fotos...',
    optionAllowAccessAll: 'Permitir el acceso a todas las fotos',
    optionDontAllow: 'No permitir',
    optionSelectedPhotos: 'Fotos seleccionadas',
    optionAllPhotos: 'Todas las fotos',
    optionNone: 'Ninguna',
    qos: 'Respetamos tu privacidad.',
    download: {
      description:
        'Para poder guardar fotos de sus álbumes en su teléfono, Lumora necesita acceder a su biblioteca de fotos',
      descriptionBlocked:
        'Lumora no tiene acceso a sus fotos y vídeos. Para habilitar el acceso, vaya a Configuración y active sus fotos',
      title: 'Acceso a las fotos',
    },
    goToSettings: 'Ir a Configuración',
  },
  doItLater: 'Más tarde',
  qos: 'Respetamos tu privacidad. Nadie más tendrá acceso a tus fotos.',
  qosCamera: 'Respetamos tu privacidad. Nadie más tendrá acceso a tu cámara.',
  openSettings: 'Abrir Configuración',
  gotoAppInfo: 'Ir a Información de aplicaciones',
  chooseAccess: 'Elegir acceso',
  limitedText: 'Acceso limitado a las fotos',
  limitedButtonText: 'Cambiar ahora',
  notificationBlockedTitle: 'Activa las notificaciones',
  notificationBlockedDescription: "Podrás recibir notificaciones de fotos nuevas y ''me gusta'' de otros.",
  turnOnCamera: 'Activa el acceso a la cámara para hacer fotos y vídeos',
  turnOnNow: 'Activar ahora',
};
