import { loadLanguage } from './i18n';
import type { LanguageCode } from './languages';

const LONGEST_WAIT = 1500;

/** Settles when a language can be shown; on a slow line earlier, and the texts follow when they arrive. */
export const languageInTime = (language: LanguageCode): Promise<void> =>
  Promise.race([loadLanguage(language), new Promise<void>(done => setTimeout(done, LONGEST_WAIT))]);
