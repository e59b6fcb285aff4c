import { getCalendars, getLocales } from 'expo-localization';

export const timeZoneName = () => getCalendars()[0].timeZone ?? 'UTC';

export const localeId = () => {
  const { languageCode, regionCode } = getLocales()[0];
  return regionCode ? `${languageCode}_${regionCode}` : (languageCode ?? 'en');
};

export const preferredLanguages = () => getLocales().map(locale => locale.languageTag);
