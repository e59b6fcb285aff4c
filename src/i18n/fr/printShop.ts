/*
 * Holds the French wording of the print shop texts as one nested object, so an entry is read by
 * its full path, such as `printShop.alternative.printShopGetStarted`.
 */
import type { Translation } from '../textKeys';

/**
 * The entries are plain strings with no placeholders or plural forms, so `t` returns them
 * unchanged whatever options a caller passes.
 */
export const printShop: Translation['printShop'] = {
  alternative: {
    printShopHeader: 'Tirages cadeaux',
    printYourPhotos: 'Imprimez vos photos préférées de votre téléphone à votre domicile',
    printShopRequireShip: '*Adresse de livraison aux Etats-Unis requise',
    printShopGetStarted: 'Commencez',
    printShopUpTo:
      'Profitez de réductions sur les tirages et les cadeaux photo. Adresse de livraison aux États-Unis requise.',
  },
};
