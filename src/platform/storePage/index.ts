/*
 * Builds the link from the App Store number on iOS, otherwise from the Android package name.
 */
import { isIOS } from '@/platform/os';
import type { StorePage } from './types';

export const storePage: StorePage = {
  url: (appStoreId, androidPackage) =>
    isIOS
      ? `https://apps.apple.com/app/id${appStoreId}`
      : `https://play.google.com/store/apps/details?id=${androidPackage}`,
};
