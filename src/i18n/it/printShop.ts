/*
 * Supplies the Italian texts that invite users to print photos and gifts, with the condition that
 * a shipping address in the USA is needed.
 */
import type { Translation } from '../textKeys';

export const printShop: Translation['printShop'] = {
  alternative: {
    printShopHeader: 'Stampe regalo',
    printYourPhotos: 'Stampa le tue foto preferite dal tuo telefono a casa tua',
    printShopRequireShip: '*Richiede un indirizzo di spedizione USA',
    printShopGetStarted: 'Iniziare',
    printShopUpTo: 'Approfitta degli sconti su stampe e fotoregali. Richiede un indirizzo di spedizione USA.',
  },
};
