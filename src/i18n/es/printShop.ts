/*
 * Supplies the Spanish texts promoting photo prints and gifts, held in a single group; two of them
 * state that a US shipping address is needed.
 */
import type { Translation } from '../textKeys';

export const printShop: Translation['printShop'] = {
  alternative: {
    printShopHeader: 'Impresiones de regalo',
    printYourPhotos: 'Imprime tus fotos favoritas desde tu teléfono a tu casa',
    printShopRequireShip: '*Requiere una dirección de envío en EE.UU.',
    printShopGetStarted: 'Comienza',
    printShopUpTo:
      'Disfruta de descuentos en impresiones y regalos con fotos. Requiere una dirección de envío en EE.UU.',
  },
};
