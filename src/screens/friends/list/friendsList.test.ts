/*
 * Pins down the texts of the friends list: the age label at its boundaries, the status line with
 * its unseen mark, and the grouping of album invitations beside friend requests.
 */
import type { Friend } from '@/core/records/friendRecords';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';
import i18n from '@/i18n/i18n';
import { ageLabel, friendStatus } from './friendStatus';
import { getProcessInvites } from './getProcessInvites';

/**
 * Months count from 0, so this is noon on 15 June 2026 in local time. Noon keeps the expected
 * dates clear of midnight when a clock change shifts the hour.
 */
const now = new Date(2026, 5, 15, 12).getTime();
const [MINUTE, HOUR, DAY] = [60_000, 3_600_000, 86_400_000];

// A time in the future counts as no age. 59,500 ms is past the limit of 59 seconds but cuts down
// to 0 minutes. Twelve average months are 365.2425 days, so 365 days still read without a year and
// 366 with one. The last row yields time 0, which has no label.
test.each([
  [-HOUR, 'just now'],
  [58_999, 'just now'],
  [59_500, '0m'],
  [HOUR - 1000, '59m'],
  [HOUR, '1h'],
  [DAY - MINUTE, '23h'],
  [DAY, '1d'],
  [7 * DAY - HOUR, '6d'],
  [7 * DAY, '1w'],
  [30 * DAY, '4w'],
  [31 * DAY, '15 May'],
  [365 * DAY, '15 Jun'],
  [366 * DAY, 'Jun 14, 2025'],
  [now, ''],
])('an age of %d ms reads "%s"', (age, label) => {
  expect(ageLabel(now - age, now)).toBe(label);
});

const timestamp = now - HOUR;
const comment = { sender: 'jo', timestamp, comment: { comment: 'Nice. Very nice.' } };

// Only the fields named in a row are compared. The seen comment has equal timestamps, which shows
// that news must be strictly later than the last visit to count as unseen.
test.each<[string, Partial<Friend>, object]>([
  ['a friend without news', { status: 'success' }, { text: '', isUnseen: false }],
  [
    'an open request',
    { status: 'pending', requestTimestamp: now - DAY },
    { text: 'Waiting for acceptance', age: '1d', isUnseen: false },
  ],
  ['a new comment', { activity: comment }, { text: 'Nice Very nice.', age: '1h', isUnseen: true }],
  [
    'a request to an address',
    { activity: { receiver: 'a', receiverFullName: 'a.b@c.example', connectionEvent: { type: 'send' } } },
    { text: 'You sent a request to a.b@c.example' },
  ],
  ['a comment that was seen', { activity: comment, lastSeenTimestamp: timestamp }, { isUnseen: false }],
  ["the user's own comment", { activity: { ...comment, sender: ' ' } }, { isUnseen: false }],
])('the row of %s', (_name, friend, expected) => {
  expect(friendStatus(i18n.t, { username: 'jo', ...friend }, now)).toMatchObject(expected);
});

// The index serves as `memberId`. The name "constructor" would hit an inherited property if the
// groups were kept in a plain object. "known" matches a friend's email and drops out, and the
// request from "bo" gives way to the album row.
test('album invitations are gathered by owner and hide their request; one without an owner hides nothing', () => {
  const albums = ['constructor', undefined, 'bo', 'known', 'constructor'].map(
    (username, memberId) => ({ memberId, ...(username && { owner: { username } }) }) as PlaylistInvitation,
  );
  const requests = [{ requester: 'bo' }, { requester: 'cy' }];
  expect(getProcessInvites(albums, [{ username: 'k', email: 'known' }], requests)).toMatchObject([
    { key: 'constructor', playlists: [{ memberId: 0 }, { memberId: 4 }] },
    { key: 'bo', playlists: [{ memberId: 2 }] },
    { requester: 'cy' },
  ]);
});
