import type { DeviceLocale } from './types';

// "?language=de-DE" shows another phone language without changing the browser's.
const wanted = typeof location === 'undefined' ? null : new URLSearchParams(location.search).get('language');

export const preferredLanguages = () => [
  ...(wanted ? [wanted] : []),
  ...(globalThis.navigator?.languages ?? []),
];

export function deviceRegion() {
  const [first] = preferredLanguages();
  if (!first) return {};
  const { language, region } = new Intl.Locale(first);
  return { language, country: region };
}

({ preferredLanguages, deviceRegion }) satisfies DeviceLocale;
