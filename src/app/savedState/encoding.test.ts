import * as types from '@/core/actionTypes';
import { friendActivities } from '@/state/friends/friendActivitiesSlice';
import { changesOf } from './encoding';

test('of a long conversation the newest entries are saved', () => {
  const activities = Array.from({ length: 200 }, (_, index) => ({ timestamp: 200 - index }));
  const state = friendActivities(undefined, {
    type: types.GET_FRIEND_ACTIVITIES_SUCCESS,
    payload: { activities: { activities }, friend: { email: 'jo@mail.example' }, updateTimestamp: false },
  });
  const saved = JSON.parse(changesOf('friendActivities', undefined, { ...state }).friendActivities ?? '');
  const newest = activities.slice(0, 50);
  expect(saved.friendCache).toContainEqual({ cacheKey: 'jo@mail.example', activities: newest });
  expect(saved.activities).toEqual([...newest].reverse());
});
