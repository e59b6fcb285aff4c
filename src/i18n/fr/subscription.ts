import type { Translation } from '../textKeys';

export const subscription: Translation['subscription'] = {
  storageFullPlus: "Pour charger du nouveau contenu, vous devez d'abord libérer de l'espace.",
  videoStorageFullPlus: "Pour charger plus de vidéos, vous devez d'abord libérer de l'espace de stockage.",
  tryItNow: 'Essayez dès maintenant',
  membership: 'Abonnement',
};
