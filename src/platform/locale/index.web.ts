import type { DeviceLocale } from './types';

export const preferredLanguages = () => [...(globalThis.navigator?.languages ?? [])];

export function deviceRegion() {
  const [first] = preferredLanguages();
  if (!first) return {};
  const { language, region } = new Intl.Locale(first);
  return { language, country: region };
}

({ preferredLanguages, deviceRegion }) satisfies DeviceLocale;
