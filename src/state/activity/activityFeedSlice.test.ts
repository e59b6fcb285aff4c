/*
 * Checks how the activity feed reducer joins pages, single items and pictures into one state.
 * Small builders make the actions, and fold runs them through the reducer from its initial state,
 * so a test reads as a sequence of events. Several checks use toBe, because untouched items must
 * keep their reference and not merely their content.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { ActivityFeedItem } from '@/core/records/activityRecords';
import { type ActivityFeedState, activityFeed } from './activityFeedSlice';

/**
 * The timestamp is 0 unless a test sets it, so order by time matters only where one is given.
 */
const item = (notificationId: string, more: Partial<ActivityFeedItem> = {}): ActivityFeedItem => ({
  notificationId,
  timestamp: 0,
  type: 'friend-content',
  ...more,
});
/**
 * lastKey is where the next page starts; oldLastKey is the key this page was asked for with, and
 * is absent for a first page.
 */
const page = (ids: string[], lastKey?: string, oldLastKey?: string): Action => ({
  type: types.GET_ACTIVITY_FEED_SUCCESS,
  payload: { data: ids.map(id => item(id)), lastKey, oldLastKey },
});
const single = (one: ActivityFeedItem): Action => ({
  type: types.GET_ONE_ACTIVITY_FEED_SUCCESS,
  payload: { data: [one] },
});
/**
 * Starting from undefined makes the reducer's default parameter supply the initial state. The cast
 * holds as long as at least one action is given.
 */
const fold = (actions: Action[]) =>
  actions.reduce<ActivityFeedState | undefined>(activityFeed, undefined) as ActivityFeedState;
const ids = ({ data }: ActivityFeedState) => data.map(({ notificationId }) => notificationId);

test('pages join in their order; one that does not continue the list is dropped', () => {
  const two = fold([page(['a', 'b'], 'b'), page(['c', 'd'], 'd', 'b')]);
  expect(ids(two)).toEqual(['a', 'b', 'c', 'd']);
  // The list now ends at 'd', so a page asked for with 'b' no longer continues it. Its items are
  // dropped, yet loading still ends.
  const repeated = activityFeed(two, page(['c', 'd'], 'd', 'b'));
  expect(repeated.data).toBe(two.data);
  expect(repeated).toMatchObject({ lastKey: 'd', meta: { loading: false } });
  // A first page that shares no item with the held list replaces it, and its missing lastKey
  // replaces the old key too.
  expect(fold([page(['a'], 'a'), page(['n'])])).toMatchObject({ data: [item('n')], lastKey: undefined });
});

test('a notification goes before what was read, and the paging goes on from there', () => {
  const read = fold([page(['a', 'b'], 'b'), page(['c', 'd'], 'd', 'b')]);
  // The fresh first page overlaps the held list at 'a', so 'new' goes in front and the key stays
  // at 'd', not back at 'a'.
  const next = activityFeed(read, page(['new', 'a'], 'a'));
  expect(ids(next)).toEqual(['new', 'a', 'b', 'c', 'd']);
  expect(next.lastKey).toBe('d');
  // Others may stand between these and the held ones.
  const many = activityFeed(read, page(['x', 'y'], 'y'));
  expect([ids(many), many.lastKey]).toEqual([['x', 'y'], 'y']);
});

test('an old item that is fetched alone stands in its place', () => {
  // The single items arrive with times 1 and 2 and end up newest first; the third has time 0 and
  // goes last.
  const state = fold([single(item('old', { timestamp: 1 })), single(item('new', { timestamp: 2 }))]);
  expect(ids(activityFeed(state, single(item('older'))))).toEqual(['new', 'old', 'older']);
});

test('an item never stands twice, and one fetched alone leaves the paging as it is', () => {
  const pushed = item('x', { seen: true });
  // The pushed 'x' goes to the front, while the refetched 'a' is updated where it stands. Neither
  // moves the key from 'b'.
  const state = fold([page(['a', 'b'], 'b'), single(pushed), single(item('a', { seen: true }))]);
  expect(ids(state)).toEqual(['x', 'a', 'b']);
  expect(state.data[1]?.seen).toBe(true);
  // Asked for with 'b', this page still continues the list. Its 'x' is already held, so only 'c'
  // is added.
  const next = activityFeed(state, page(['x', 'c'], 'c', 'b'));
  expect(ids(next)).toEqual(['x', 'a', 'b', 'c']);
  expect(next.data[1]).toBe(state.data[1]);
});

test('a playlist that is no longer shared takes its pictures along, nothing else', () => {
  const mine = item('a', { data: { playlistId: 1, s3link: 'l', actorName: 'Ann' } });
  const other = item('b', { data: { playlistId: 2, s3link: 'l' } });
  const photos = (notificationId: string, id: number): Action => ({
    type: types.GET_ACTIVITY_FEED_PHOTOS_SUCCESS,
    payload: { notificationId, result: { id } },
  });
  const state = fold([
    single(mine),
    single(other),
    photos('a', 1),
    photos('b', 2),
    { type: types.REMOVE_ACTIVITY_FEED_S3LINK_AND_PHOTO, payload: { playlistId: 1 } },
  ]);
  // With equal times the later item goes in front, so 'b' stands first and 'a' second.
  expect(state.data[0]).toBe(other);
  // toStrictEqual also fails on a key that is present but undefined, so s3link has to be removed
  // and not just emptied.
  expect(state.data[1]?.data).toStrictEqual({ playlistId: 1, actorName: 'Ann' });
  expect(Object.keys(state.feedPhotos)).toEqual(['b']);
});

test('blocking a sender removes that sender’s photo requests only', () => {
  const request = (id: string, actorName: string, type = 'email-photo-request') =>
    item(id, { type, data: { actorName } });
  // 'b' has another sender and 'c' another type, so each shows that one matching condition is not
  // enough for removal.
  const state = fold([
    single(request('a', 'x@x')),
    single(request('b', 'y@x')),
    single(request('c', 'x@x', 'email-photo-content')),
    { type: types.REMOVE_ACTIVITY_FEED_ITEM, payload: { email: 'x@x' } },
  ]);
  expect(ids(state)).toEqual(['c', 'b']);
});

test('a caption changes in the one slide that it belongs to', () => {
  // Both slides share dbId 5, so playlistItemId alone tells them apart.
  const slides = [
    { uniqueHtmlId: '', dbId: 5, playlistItemId: '1:1' },
    { uniqueHtmlId: '', dbId: 5, playlistItemId: '2:1' },
  ];
  const before = fold([
    {
      type: types.GET_ACTIVITY_FEED_PHOTOS_SUCCESS,
      payload: { notificationId: 'a', result: { id: 1, slides } },
    },
    {
      type: types.GET_ACTIVITY_FEED_PHOTOS_SUCCESS,
      payload: { notificationId: 'b', result: { id: 2, slides } },
    },
  ]);
  // contentId 1 selects the pictures under 'a', and '2:1' selects the second slide there. The set
  // under 'b' holds the same slides but has id 2, so it must stay the same object.
  const after = activityFeed(before, {
    type: types.SET_ACTIVITY_FEED_PHOTO_CAPTION,
    payload: { contentId: 1, itemId: 5, playlistItemId: '2:1', caption: 'new' },
  });
  expect(after.feedPhotos.a?.slides?.map(({ caption }) => caption)).toEqual([undefined, 'new']);
  expect(after.feedPhotos.a?.slides?.[0]).toBe(slides[0]);
  expect(after.feedPhotos.b).toBe(before.feedPhotos.b);
});
