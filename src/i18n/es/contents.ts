import type { Translation } from '../textKeys';

export const contents: Translation['contents'] = {
  addAlbum: 'Add album',
  addCaption: 'Agregar título',
  addNMoreToContinue: 'Añada {{count}} más para continuar.',
  addPhotosAndVideos: 'Añadir fotos y vídeos',
  alertMsgAppNeverLaunch:
    'Inicie la aplicación de Lumora por primera vez para acceder a su cuenta de Lumora.',
  alertMsgNoAccount:
    'No hay ninguna cuenta de Lumora configurada. Puede acceder a su cuenta de Lumora desde la aplicación de Lumora.',
  alertMsgSignInAgain:
    'No ha iniciado sesión en su cuenta de Lumora desde hace tiempo. Vuelva a iniciar sesión con la aplicación de Lumora.',
  alertMsgUploadInProgress: 'Tus fotos aún se están subiendo. Espera a que terminen antes de añadir más.',
  alertNoAccount: 'No hay una cuenta de Lumora',
  alertStorageFull: 'Espacio de almacenamiento completo',
  alertNoFriendPlaylist: 'No tienes amigos ni álbumes en tu cuenta de Lumora.',
  alertTitleUploadInProgress: 'Subida en curso',
  allowLumoraToAccessYourCameraRoll:
    'Permite que Lumora comparta tus fotos desde tu biblioteca y guarda las fotos en tu rollo de cámara.',
  allowLumoraToAccessYourNotification:
    'Permite que Lumora te envíe notificaciones. Esto puede incluir alertas, sonidos e insignias de iconos. Podrás realizar los ajustes necesarios en Configuración.',
  allUploadingItemsWillBeCancelled: 'Se cancelarán todas las subidas',
  cameraRoll: 'rollo de la cámara',
  caption: 'Pie de foto',
  captionAdded: 'Descripción añadida',
  captionMaxLinesError: 'El pie de foto solo puede tener un máximo de {{lines}} líneas',
  captionPlaceholder: 'Agregar título (160 máx.)',
  captionUpdated: 'Descripción actualizada',
  checkoutNPhotos: {
    zero: '0 fotos seleccionadas.',
  },
  comment: 'Comentario',
  deleteConfirmation: {
    one: 'Este elemento se eliminará de la biblioteca de fotos de Lumora en todos tus dispositivos',
    other: 'Estos elementos se eliminarán de la biblioteca de fotos de Lumora en todos tus dispositivos',
  },
  download: 'Descargar',
  downloadingFromICloud: 'Descarga desde iCloud',
  editCaption: 'Editar título',
  facebook: 'Facebook',
  googlePhotos: 'Google Fotos',
  imageSelectionLimit: {
    one: 'Sólo puedes seleccionar 1 archivo multimedia',
    other: 'Solo puede seleccionar hasta {{count}} archivos multimedia',
  },
  instagram: 'Instagram',
  itemRemoved: {
    one: 'Elemento eliminado.',
    other: 'Elementos eliminado.',
  },
  limitedPhotoPermissionBody:
    'Has concedido a Lumora acceso sólo a un número seleccionado de fotos. Para ver más fotos en la aplicación, da acceso a todas las fotos.',
  maxPlaylistPhotosSupported: 'Máximo de 2000 artículos por álbum.',
  nItems: {
    other: '{{count}} elementos',
  },
  nItemsUploaded: {
    one: '1 elemento subido.',
    other: '{{count}} elementos subidos.',
  },
  noPhotosInGoogle:
    'Parece que no tiene ninguna foto en esta cuenta de Google. Intente añadir fotos primero o cambie a otra cuenta de Google desde la página de configuración de cuenta.',
  noPhotosInFacebook:
    'Parece que no tiene ninguna foto en esta cuenta de Facebook. Intente añadir fotos primero o cambie a otra cuenta de Facebook desde la página de configuración de cuenta.',
  notificationPermission: 'Notificación en Lumora',
  partnerWithFujifilm: 'Socio de Fujifilm',
  pauseVideo: 'Pausar vídeo',
  permissionStorage: 'Permitir que la aplicación de Lumora acceda a sus fotos.',
  Photo: 'Imágenes',
  photoGallery: 'Galería de fotos',
  photoIsBeingDownloaded: 'Espera mientras se cargan tus fotos.',
  Photos: 'Fotos',
  pickupToday: "Recoger hoy en Walmart, CVS Photo, Sam's Club o Fujifilm Wonder Photo Shop",
  playVideo: 'Reproducir vídeo',
  printNPhotosAllowed: 'Continuar (✓)',
  printYourFavoritePhotos: 'Print your favorite photos',
  removeSelectedItemConfirm: '¿Seguro que quieres quitar el elemento seleccionado?',
  removeSelectedItemsConfirm: '¿Está seguro de querer borrar los elementos seleccionados?',
  sentBy: 'Enviado por ',
  shareOnLumora: 'Compartir en Lumora',
  tableHeaderSelectAllFriend: 'MIS AMIGOS',
  trim: 'Recortar',
  unshareFriend: 'Ha eliminado "{{name}}".',
  uploadCancelled: 'Subida cancelada.',
  uploaded: 'Subido.',
  uploadFailed: 'Error al subir.',
  uploadFrom: 'Cargar desde',
  uploadProgress: '{{completed}} de {{total}} subidos...',
  uploadProgressHeader: 'Subiendo {{elapsed}} de {{total}}',
  upToMostRecentWillBeSynced:
    'Se sincronizarán hasta 1000 de las fotos más recientes o del pedido para el álbum.',
  videoSelectionLimit: 'Solo puede seleccionar hasta {{count}} archivos de vídeo',
  standardAlbum: 'Standard album',
  googleConnectedAlbum: 'Google connected album',
  sharedAlbum: 'Shared album',
  contentUploading: 'Subiendo contenido...',
  videoStoreReach: 'Límite de vídeo alcanzado.',
};
