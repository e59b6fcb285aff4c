import type { Translation } from '../textKeys';

export const avatar: Translation['avatar'] = {
  adjustPhoto: 'Foto anpassen',
  avatarUpdated: 'Ihr Profilbild wurde aktualisiert.',
  cropPhoto: 'Foto Zuschneiden',
  dialogue: {
    deleteAvatar: {
      description: 'Durch die Löschung Ihres Profilfotos werden Sie von Ihren Freunden nicht mehr erkannt.',
      title: 'Profilfoto löschen',
    },
  },
  done: 'Fertig',
  pushNotification: {
    title: 'Hallo {{name}}, wir haben ein neues Feature für Sie',
  },
};
