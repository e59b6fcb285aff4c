export const printShop = {
  alternative: {
    printShopHeader: 'Gift Prints',
    printYourPhotos: 'Print your photos',
    printShopRequireShip: 'Print shop require ship',
    printShopGetStarted: 'Print shop get started',
    printShopUpTo: 'Print shop up to',
  },
} as const;
