/*
 * Gives the French wording for changing, cropping and deleting a profile photo, with nested groups
 * for the dialogue, home notice, push message and tutorial that invite the user to do so.
 */
import type { Translation } from '../textKeys';

export const avatar: Translation['avatar'] = {
  adjustPhoto: 'Ajuster la photo',
  avatarUpdated: 'Votre photo de profil a été mise à jour',
  changePicture: 'Changer la photo de profil',
  change: 'Modifier',
  cropPhoto: 'Recadrer la photo',
  dialogue: {
    deleteAvatar: {
      description: 'En supprimant votre photo de profil, vos amis ne pourront plus vous identifier.',
      title: 'Supprimer la photo de profil',
    },
  },
  done: 'Terminé',
  homeNotification: {
    description: 'Montrez-vous à vos amis',
    title: 'Mettez à jour votre photo de profil',
    updateNow: 'Mettre à jour',
  },
  pushNotification: {
    description:
      'Vous pouvez désormais personnaliser votre avatar et vous montrer à vos amis sous votre meilleur jour\u00a0!',
    title: 'Bonjour {{name}}, une nouvelle fonctionnalité est disponible',
  },
  tutorialOverlay: {
    text: 'Personnalisez votre avatar maintenant !',
  },
};
