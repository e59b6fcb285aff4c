/*
 * Checks the month and the full date in four languages. The locale is shared by everything that
 * imports `i18n`, so each case puts it back to English.
 */
import dayjs from 'dayjs';
import { fullDate, monthOfYear } from './calendarTexts';
import i18n from './i18n';

afterEach(() => {
  i18n.locale = 'en';
});

it.each([
  ['en', 'December 2026', 'Thursday, December 3, 2026'],
  ['de', 'Dezember 2026', 'Donnerstag, 3. Dezember 2026'],
  ['es', 'diciembre 2026', 'jueves, 3 de diciembre de 2026'],
  ['ja', '2026年12月', '2026年12月3日 木曜日'],
] as const)('a calendar in %s says "%s" and "%s"', (language, month, day) => {
  i18n.locale = language;
  expect(monthOfYear(dayjs('2026-12-03'))).toBe(month);
  expect(fullDate('2026-12-03')).toBe(day);
});
