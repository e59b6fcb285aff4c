import type { Translation } from '../textKeys';

export const avatar: Translation['avatar'] = {
  adjustPhoto: 'Ajustar la foto',
  avatarUpdated: 'Su foto de perfil ha sido actualizada',
  cropPhoto: 'Recortar la foto',
  dialogue: {
    deleteAvatar: {
      description: 'Al eliminar su foto de perfil, sus amigos ya no podrán identificarle.',
      title: 'Borrar la foto de perfil',
    },
  },
  done: 'Listo',
  pushNotification: {
    title: 'Hola {{name}}, tenemos una nueva función para usted',
  },
};
