import i18n from '@/i18n/i18n';
import { config } from '@/platform/appConfig';
import { convertToTimeTag } from './convertToTimeTag';
import { sentencePieces } from './sentencePieces';
import { EARLIER, getNotifCategory, sectionHeaders, THISMONTH, THISWEEK, TODAY } from './timeSections';

const at = (localTime: string) => new Date(localTime).getTime();
const [SECOND, MINUTE, HOUR, DAY] = [1000, 60_000, 3_600_000, 86_400_000];

test.each([
  [-HOUR, 'Just now'],
  [59 * SECOND, 'Just now'],
  [MINUTE, '1min'],
  [HOUR - SECOND, '59min'],
  [HOUR, '1h'],
  [DAY - MINUTE, '23h'],
  [DAY, '1d'],
  [7 * DAY - HOUR, '6d'],
  [7 * DAY, '1w'],
  [30 * DAY - HOUR, '4w'],
  [30 * DAY, '5 Mar'],
])('an age of %i ms reads "%s"', (age, tag) => {
  const then = at('2025-03-05T12:00');
  expect(convertToTimeTag(i18n.t, then, then + age)).toBe(tag);
});

// The 10th of September 2025 is a Wednesday.
test.each([
  ['2026-01-01T00:00', '2025-09-10T12:00', TODAY],
  ['2025-09-10T00:00', '2025-09-10T12:00', TODAY],
  ['2025-09-09T23:59', '2025-09-10T00:01', THISWEEK],
  ['2025-09-07T00:00', '2025-09-10T12:00', THISWEEK],
  ['2025-09-06T23:59', '2025-09-10T12:00', THISMONTH],
  ['2025-09-01T12:00', '2025-09-10T12:00', THISMONTH],
  ['2025-09-13T12:00', '2025-09-14T12:00', THISMONTH],
  ['2025-08-10T12:00', '2025-09-10T12:00', EARLIER],
  ['2025-08-31T12:00', '2025-09-02T12:00', EARLIER],
  ['2024-12-31T12:00', '2025-01-03T12:00', 2024],
  ['2023-09-10T12:00', '2025-09-10T12:00', 2023],
])('%s, seen at %s, lies in section %i', (then, now, section) => {
  expect(getNotifCategory(at(then), new Date(now))).toBe(section);
});

test('each section has one header, even when an old item was fetched on its own', () => {
  const days = ['2025-09-10', '2025-09-10', '2025-09-08', '2025-09-10', '2024-05-01', '2024-04-01'];
  const items = days.map(day => ({ timestamp: at(`${day}T08:00`) }));
  expect([...sectionHeaders(items, at('2025-09-10T12:00'))]).toEqual([
    [0, TODAY],
    [2, THISWEEK],
    [4, 2024],
  ]);
});

test.each([
  ['{who} added {count} photos', { who: 'Ann', count: 3 }, '*Ann* added *3* photos'],
  ['{who} added {count}{what}', { who: '', count: 0 }, 'who added countwhat'],
  ['{who} in {constructor}', { who: `<b>\${who}</b>` }, `*<b>\${who}</b>* in constructor`],
  ['{who}toString', { who: { name: 'Ann' } }, 'whotoString'],
  ['to {playlistName}', { playlistName: `ann@${config.frameMailDomain}` }, 'to *Emailed Photos*'],
  ['to {playlistName}', { playlistName: 'ann@home' }, 'to *ann@home*'],
  ['', {}, ''],
])('"%s" with %j reads "%s"', (sentence, data, expected) => {
  const pieces = sentencePieces(i18n.t, { template: sentence.replaceAll('{', () => '${'), data });
  expect(pieces.map(({ text, isBold }) => (isBold ? `*${text}*` : text)).join('')).toBe(expected);
});
