/*
 * Hands plain payload objects, with a field at various depths, empty or malformed, to the readers
 * and compares what they return; no store or mock is involved.
 */
import { getEvent, getFeedId, getZyrObject, getZyrProperty, readRecord, readSender } from './readPushPayload';

test.each([
  [{ zyrEvent: '', data: { zyrEvent: 'newRequest' } }, ''],
  [{ data: { payload: { zyrEvent: 'newRequest' } } }, 'newRequest'],
  [{ data: { userInfo: { zyrEvent: 'newRequest' } } }, 'newRequest'],
  [{ data: 'broken', userInfo: null }, undefined],
])('The event of %j', (payload, event) => {
  expect(getEvent(payload)).toBe(event);
});

test('Details are found wherever a system puts them, empty ones are passed over', () => {
  // The 0 at the top counts as unset, so the search goes on to data.payload and finds 42.
  const payload = { details: { playlistId: 0 }, data: { payload: { details: { playlistId: 42 } } } };
  expect(getZyrProperty(payload, 'details.playlistId')).toBe(42);
  expect(getZyrProperty({ data: {} }, 'details.playlistId')).toBeUndefined();
  expect(getZyrObject({ data: { payload: { zyrObject: 'like' } } })).toBe('like');
  // The empty payload record at the top is still taken as the holder, so data is not looked at.
  expect(getZyrObject({ payload: {}, data: { zyrObject: 'like' } })).toBeUndefined();
});

// The name ends at the first " sent" with two or more characters after it: "Al sentry sent you 2
// items" gives Al, and the digits of the rest give 2.
test.each([
  [{ message: 'Anna Lee sent you 3 photos' }, { userFullName: 'Anna Lee', count: '3' }],
  [{ message: { body: 'Al sentry sent you 2 items' } }, { userFullName: 'Al', count: '2' }],
  [{ message: 'Bob sent' }, { userFullName: 'Bob sent', count: '' }],
  [{}, undefined],
])('The sender in %j', (payload, sender) => {
  expect(readSender(payload)).toEqual(sender);
});

test.each([
  { data: { payload: { details: { notificationFeedId: 'n1' } } } },
  { data: { notificationFeedId: 'n1' } },
  { data: { userInfo: { data: { notificationFeedId: 'n1' } } } },
])('The feed entry of %j', payload => {
  expect(getFeedId(payload)).toBe('n1');
});

test('A record that is no JSON stops nothing', () => {
  expect(readRecord('{"username":"al"}')).toEqual({ username: 'al' });
  expect(readRecord('{"username"')).toBeUndefined();
});
