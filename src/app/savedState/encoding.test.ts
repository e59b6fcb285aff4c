/*
 * Checks that long lists are cut to their newest 50 entries before they are stored. Each test
 * fills a slice through its real reducer, encodes it with `changesOf` and parses the text again.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { activityFeed } from '@/state/activity/activityFeedSlice';
import { friendActivities } from '@/state/friends/friendActivitiesSlice';
import { changesOf } from './encoding';

test('of a long conversation the newest entries are saved', () => {
  const activities = Array.from({ length: 200 }, (_, index) => ({ timestamp: 200 - index }));
  const state = friendActivities(undefined, {
    type: types.GET_FRIEND_ACTIVITIES_SUCCESS,
    payload: { activities: { activities }, friend: { email: 'jo@mail.example' }, updateTimestamp: false },
  });
  const saved = JSON.parse(changesOf('friendActivities', undefined, { ...state }).friendActivities ?? '');
  // Timestamps run from 200 down to 1, so these are 200 to 151; `activities` is expected the other
  // way round, 151 to 200.
  const newest = activities.slice(0, 50);
  expect(saved.friendCache).toContainEqual({ cacheKey: 'jo@mail.example', activities: newest });
  expect(saved.activities).toEqual([...newest].reverse());
});

test('of the activity feed the newest entries are saved, and the photos of no others', () => {
  const ids = Array.from({ length: 60 }, (_, index) => `entry-${index}`);
  const page = {
    data: ids.map(notificationId => ({ notificationId, timestamp: 0, type: 'friend-content' })),
    lastKey: 'entry-59',
  };
  // Entry 3 is among the first 50, entry 55 is listed but cut off, and the last id is on no page.
  const opened = ['entry-3', 'entry-55', 'never listed'].map(
    (notificationId): Action => ({
      type: types.GET_ACTIVITY_FEED_PHOTOS_SUCCESS,
      payload: { notificationId, result: { id: 1 } },
    }),
  );
  const read = activityFeed(undefined, { type: types.GET_ACTIVITY_FEED_SUCCESS, payload: page });
  const state = opened.reduce(activityFeed, read);
  const saved = JSON.parse(changesOf('activityFeed', undefined, { ...state }).activityFeed ?? '');
  // `lastKey` has to move back with the cut, from entry-59 to the last entry kept.
  expect(saved).toMatchObject({ data: page.data.slice(0, 50), lastKey: 'entry-49' });
  expect(Object.keys(saved.feedPhotos)).toEqual(['entry-3']);
});
