import dayjs, { type ConfigType } from 'dayjs';
import './dayjsLocales';
import i18n from './i18n';

/** A date with the month names of the language in use. */
export const dateInLanguage = (date: ConfigType, pattern: string): string =>
  dayjs(date).locale(i18n.locale).format(pattern);
