export const languageCodes = ['de', 'en', 'es', 'fr', 'it', 'ja'] as const;

export type LanguageCode = (typeof languageCodes)[number];

export const isLanguageCode = (code: string): code is LanguageCode =>
  languageCodes.includes(code as LanguageCode);

/** The first of the preferred languages that the application speaks; the region does not matter. */
export function bestLanguage(preferred: readonly string[]): LanguageCode {
  for (const tag of preferred) {
    const language = tag.split(/[-_]/, 1)[0]?.toLowerCase() ?? '';
    if (isLanguageCode(language)) return language;
  }
  return 'en';
}
