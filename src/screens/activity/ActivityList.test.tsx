import { fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { ActivityList } from './ActivityList';

const firstPage = (ids: string[], lastKey?: string): Action => ({
  type: types.GET_ACTIVITY_FEED_SUCCESS,
  payload: { data: ids.map(notificationId => ({ notificationId, timestamp: 1, type: '' })), lastKey },
});

function renderList(...given: Action[]) {
  const { sent, dispatch } = renderScreen('Activity', ActivityList, { given });
  return {
    dispatch,
    reachEnd: () => fireEvent(screen.getByTestId('activityFeed'), 'endReached'),
    askedKeys: () => sent(types.GET_ACTIVITY_FEED).map(({ payload }) => payload?.lastKey),
  };
}

test('the end, reached while the first page loads, asks for what follows that page, once', () => {
  const list = renderList(firstPage(['a', 'b'], 'b'), { type: types.GET_ACTIVITY_FEED });
  list.reachEnd();
  expect(list.askedKeys()).toEqual([]);
  list.dispatch(firstPage(['new', 'a'], 'a'));
  list.dispatch({ type: types.GET_ACTIVITY_FEED_ERROR, payload: { error: 'offline' } });
  expect(list.askedKeys()).toEqual(['a']);
});

test.each([
  ['the key of the page, not that of the last row', 'page key', ['page key']],
  ['nothing after the last page', undefined, []],
])('the end asks for %s', (_what, lastKey, asked) => {
  const list = renderList(firstPage(['a', 'b'], lastKey));
  list.reachEnd();
  expect(list.askedKeys()).toEqual(asked);
});
