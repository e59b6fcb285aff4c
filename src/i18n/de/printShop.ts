import type { Translation } from '../textKeys';

export const printShop: Translation['printShop'] = {
  alternative: {
    printShopHeader: 'Geschenkdrucke',
    printYourPhotos: 'Drucken Sie Ihre Lieblingsfotos von Ihrem Handy nach Hause',
    printShopRequireShip: '*Erfordert eine US-Versandadresse',
    printShopGetStarted: 'Beginnen Sie',
    printShopUpTo: 'Sparen Sie bei Abzügen und Fotogeschenken. Erfordert eine US-Versandadresse.',
  },
};
