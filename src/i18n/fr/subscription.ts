/*
 * Holds the French wording about membership, full storage and the limit on frames, as plain
 * strings that need no options.
 */
import type { Translation } from '../textKeys';

/**
 * Nesting becomes part of the key: the dialog's heading is read as
 * `subscription.maxFrameDialog.subscriber.title`. Moving an entry to another group therefore
 * changes the key that callers must use, even when its wording stays the same.
 */
export const subscription: Translation['subscription'] = {
  membership: 'Abonnement',
  storageFullPlus: "Pour charger du nouveau contenu, vous devez d'abord libérer de l'espace.",
  videoStorageFullPlus: "Pour charger plus de vidéos, vous devez d'abord libérer de l'espace de stockage.",
  freeTrialFeature: {
    dailyTipsToGetMore: 'Des conseils quotidiens pour mieux profiter de Lumora Plus',
  },
  tryItNow: 'Essayez dès maintenant',
  maxFrameDialog: {
    subscriber: {
      title: 'Gérer les cadres',
      description:
        "Vous avez atteint le nombre maximal de cadres. Pour en ajouter un, veuillez d'abord en supprimer un autre dans les paramètres du cadre.",
    },
  },
};
