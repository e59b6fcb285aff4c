import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { Replaced } from '@/core/replaced';
import { renderScreen } from '@/screens/testing/renderScreen';
import { ActivityList } from './ActivityList';

const keyOf = ({ notificationId }: { notificationId: string }) => notificationId;
const firstPage = (ids: string[], lastKey?: string): Action => ({
  type: types.GET_ACTIVITY_FEED_SUCCESS,
  payload: { data: ids.map(notificationId => ({ notificationId, timestamp: 1, type: '' })), lastKey },
});

function renderList(...given: Action[]) {
  const { sent, dispatch } = renderScreen('Activity', ActivityList, { given });
  return {
    dispatch,
    reachEnd: () => fireEvent(screen.getByTestId('activityFeed'), 'endReached'),
    lastPage: () => sent(types.GET_ACTIVITY_FEED).at(-1)?.payload,
    askedKeys: () => sent(types.GET_ACTIVITY_FEED).map(({ payload }) => payload?.lastKey),
  };
}

test('the end, reached while the first page loads, asks for what follows that page, once', () => {
  const list = renderList(firstPage(['a', 'b'], 'b'), { type: types.GET_ACTIVITY_FEED });
  list.reachEnd();
  expect(list.askedKeys()).toEqual([]);
  list.dispatch(firstPage(['new', 'x'], 'x'));
  list.dispatch({ type: types.GET_ACTIVITY_FEED_ERROR, payload: { error: 'offline' } });
  expect(list.askedKeys()).toEqual(['x']);
});

test('a page that a refresh has cancelled is asked for again after it', async () => {
  const list = renderList(firstPage(['a', 'b'], 'b'));
  list.reachEnd();
  const page = list.lastPage();
  list.dispatch({ type: types.GET_ACTIVITY_FEED });
  await act(async () => page?.reject?.(new Replaced()));
  list.dispatch(firstPage(['a', 'b'], 'b'));
  expect(list.askedKeys()).toEqual(['b', undefined, 'b']);
});

test('a page that does not fit any more after a refresh is asked for anew', async () => {
  const list = renderList(firstPage(['a', 'b'], 'b'));
  list.reachEnd();
  list.dispatch(firstPage(['x', 'y'], 'y'));
  await act(async () => list.lastPage()?.resolve?.([{ notificationId: 'c', timestamp: 1, type: '' }]));
  expect(list.askedKeys()).toEqual(['b', 'y']);
});

test('a page that fails is offered again, and comes by itself when the connection returns', () => {
  const list = renderList(firstPage(['a', 'b'], 'b'));
  const fail = () => list.dispatch({ type: types.GET_ACTIVITY_FEED_ERROR, payload: { error: 'offline' } });
  fail();
  fireEvent.press(screen.getByText('Retry'));
  fail();
  for (const payload of [false, true]) list.dispatch({ type: types.UPDATE_NETWORK_STATUS, payload });
  expect(list.askedKeys()).toEqual(['b', 'b']);
});

test('whoever reads further down keeps the place; the news are there at the top', () => {
  const list = renderList(firstPage(['a', 'b', 'c'], 'c'));
  const shown = () => screen.getByTestId('activityFeed').props.data.map(keyOf).join('');
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('activityFeed'), {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 390, height: 9000 },
        layoutMeasurement: { width: 390, height: 700 },
      },
    });
  scrollTo(900);
  list.dispatch(firstPage(['n', 'a'], 'a'));
  expect(shown()).toBe('abc');
  list.dispatch(firstPage(['x', 'y'], 'y'));
  expect(shown()).toBe('abc');
  scrollTo(0);
  expect(shown()).toBe('xy');
});

test.each([
  ['the key of the page, not that of the last row', 'page key', ['page key']],
  ['nothing after the last page', undefined, []],
])('the end asks for %s', (_what, lastKey, asked) => {
  const list = renderList(firstPage(['a', 'b'], lastKey));
  list.reachEnd();
  expect(list.askedKeys()).toEqual(asked);
});
