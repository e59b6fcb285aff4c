export const printShop = {
  alternative: {
    printShopHeader: 'Gift Prints',
    printYourPhotos: 'Print your favorite photos from your phone to your home',
    printShopRequireShip: '*Requires a US shipping address',
    printShopGetStarted: 'Get Started',
    printShopUpTo: 'Enjoy discounts on prints and photo gifts. Requires a US shipping address.',
  },
} as const;
