/*
 * Supplies the Japanese wording of the print shop branch, and its type turns a missing or extra
 * key into a compile error.
 */
import type { Translation } from '../textKeys';

export const printShop: Translation['printShop'] = {
  alternative: {
    printShopHeader: 'ギフトプリント',
    printYourPhotos: 'スマホで撮ったお気に入りの写真を自宅でプリント',
    printShopRequireShip: '*米国内の配送先住所が必要です。',
    printShopGetStarted: 'プリントを始める',
    printShopUpTo: 'プリントやフォトギフトを割引価格でご注文いただけます。米国内の配送先住所が必要です。',
  },
};
