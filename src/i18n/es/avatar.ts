import type { Translation } from '../textKeys';

export const avatar: Translation['avatar'] = {
  adjustPhoto: 'Ajustar la foto',
  avatarUpdated: 'Su foto de perfil ha sido actualizada',
  changePicture: 'Cambiar foto de perfil',
  change: 'Cambiar',
  cropPhoto: 'Recortar la foto',
  dialogue: {
    deleteAvatar: {
      description: 'Al eliminar su foto de perfil, sus amigos ya no podrán identificarle.',
      title: 'Borrar la foto de perfil',
    },
  },
  done: 'Listo',
  homeNotification: {
    description: 'Deje que sus amigos le vean',
    title: 'Actualice su foto de perfil',
    updateNow: 'Actualizar ahora',
  },
  pushNotification: {
    description: '¡Ya puede personalizar su avatar y mostrar a sus amigos su mejor cara!',
    title: 'Hola {{name}}, tenemos una nueva función para usted',
  },
  tutorialOverlay: {
    text: '¡Personalice ya su avatar!',
  },
};
