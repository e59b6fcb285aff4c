import type { Translation } from '../textKeys';

export const avatar: Translation['avatar'] = {
  adjustPhoto: 'Ajuster la photo',
  avatarUpdated: 'Votre photo de profil a été mise à jour',
  cropPhoto: 'Recadrer la photo',
  dialogue: {
    deleteAvatar: {
      description: 'En supprimant votre photo de profil, vos amis ne pourront plus vous identifier.',
      title: 'Supprimer la photo de profil',
    },
  },
  done: 'Terminé',
  pushNotification: {
    title: 'Bonjour {{name}}, une nouvelle fonctionnalité est disponible',
  },
  tutorialOverlay: {
    text: 'Personnalisez votre avatar maintenant !',
  },
};
