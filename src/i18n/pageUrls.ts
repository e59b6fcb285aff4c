import { buildValue } from '@/platform/buildConfig';
import type { LanguageCode } from './languages';

/** The service's web pages in one language; a page that a build does not name opens in English. */
export function pageUrls(language: LanguageCode) {
  const suffix = language === 'en' ? '' : `_${language.toUpperCase()}`;
  const shopSuffix = language === 'de' || language === 'ja' ? suffix : '';
  return {
    privacyUrl: buildValue(`LUMORA_PRIVACY_URL${suffix}`),
    tosUrl: buildValue(`LUMORA_TOS_URL${suffix}`),
    helpUrl: buildValue(`LUMORA_HELP_URL_V4_${language.toUpperCase()}`),
    helpUrlV5: buildValue(`LUMORA_HELP_URL_V5_${language.toUpperCase()}`),
    shopUrl: buildValue(`LUMORA_SHOP_URL${shopSuffix}`),
    tipsIOS: buildValue(`LUMORA_TIPS_IOS_URL${shopSuffix}`),
    tipsAndroid: buildValue(`LUMORA_TIPS_ANDROID_URL${shopSuffix}`),
  };
}

export type PageUrls = ReturnType<typeof pageUrls>;
