/** What the user can choose; Italian has texts but is not offered. */
const languages = [
  { name: 'English', code: 'en', locale: 'en_US' },
  { name: 'Deutsch', code: 'de', locale: 'de_DE' },
  { name: 'Français', code: 'fr', locale: 'fr_FR' },
  { name: 'Español', code: 'es', locale: 'es_ES' },
  { name: '日本語', code: 'ja', locale: 'ja_JP' },
] as const;

export type OfferedLanguage = (typeof languages)[number];

/** Spanish is offered only while the service supports it. */
export const getLanguages = (isSpanishOffered: boolean): OfferedLanguage[] =>
  languages.filter(({ code }) => code !== 'es' || isSpanishOffered);

/** The code of an offered language from a locale ("de_DE", "de_AT") or a code; "en" for everything else. */
export const localeToLanguageCode = (value: string | undefined, isSpanishOffered: boolean) =>
  getLanguages(isSpanishOffered).find(({ code }) => value?.startsWith(code))?.code ?? 'en';

/** What the service calls an offered language; unlike above, "de_AT" is none. */
export const languageCodeToLocale = (value: string | undefined, isSpanishOffered: boolean) =>
  getLanguages(isSpanishOffered).find(({ code, locale }) => value === code || value === locale)?.locale ??
  'en_US';
