import { getLocales } from 'expo-localization';
import type { DeviceLocale } from './types';

export const preferredLanguages = () => getLocales().map(({ languageTag }) => languageTag);

export function deviceRegion() {
  const [first] = getLocales();
  return { language: first?.languageCode ?? undefined, country: first?.regionCode ?? undefined };
}

({ preferredLanguages, deviceRegion }) satisfies DeviceLocale;
