/*
 * Writes a day or a month in the language of the moment, which is read from `i18n.locale` at each
 * call.
 */
import type { Dayjs } from 'dayjs';
import { calendarNames } from './calendarNames';
import { dateInLanguage } from './dateInLanguage';
import i18n from './i18n';
import type { LanguageCode } from './languages';

/**
 * The brackets keep the Spanish "de" as it is; a bare "d" in a dayjs pattern stands for the
 * weekday's number.
 */
const fullDates: Record<LanguageCode, string> = {
  de: 'dddd, D. MMMM YYYY',
  en: 'dddd, MMMM D, YYYY',
  es: 'dddd, D [de] MMMM [de] YYYY',
  fr: 'dddd D MMMM YYYY',
  it: 'dddd D MMMM YYYY',
  ja: 'YYYY年M月D日 dddd',
};

/** A day as a screen reader says it. */
export const fullDate = (day: string): string => dateInLanguage(day, fullDates[i18n.locale]);

/** "December 2026", in Japanese the year first. */
export function monthOfYear(month: Dayjs): string {
  // Months count from 0 in dayjs, so December takes the name at index 11.
  const name = calendarNames[i18n.locale].monthNames[month.month()];
  return i18n.locale === 'ja' ? `${month.year()}年${name}` : `${name} ${month.year()}`;
}
