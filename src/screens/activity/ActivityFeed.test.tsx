import { act } from '@testing-library/react-native';
import type { Action, Callbacks } from '@/core/action';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { ActivityFeed } from './ActivityFeed';

test('a first reading that fails is made up for when the connection returns, and only then', async () => {
  const { sent, dispatch } = renderScreen('Activity', ActivityFeed);
  const readings = () => sent(types.GET_ACTIVITY_FEED) as { payload?: Callbacks }[];
  const answer = (settle: 'resolve' | 'reject') => act(async () => readings().at(-1)?.payload?.[settle]?.());
  const reconnect = () => {
    for (const payload of [false, true]) dispatch({ type: types.UPDATE_NETWORK_STATUS, payload });
  };
  dispatch({ type: types.UPDATE_NETWORK_STATUS, payload: true });
  await answer('reject');
  const failed = readings().length;
  reconnect();
  expect(readings().length).toBeGreaterThan(failed);
  await answer('resolve');
  const read = readings().length;
  reconnect();
  expect(readings()).toHaveLength(read);
});

test('a badge that goes off while the feed is on its way does not start the reading anew', async () => {
  const badge = (unseenNotificationFeed: boolean): Action => ({
    type: types.SET_PHOTOS_TAB_BADGE,
    payload: { unseenNotificationFeed },
  });
  const { sent, dispatch } = renderScreen('Activity', ActivityFeed, { given: [badge(true)] });
  const readings = () => sent(types.GET_ACTIVITY_FEED).length;
  const before = readings();
  dispatch(badge(false));
  expect(readings()).toBe(before);
  dispatch(badge(true));
  expect(readings()).toBe(before + 1);
});
