/*
 * Presses feed items against the real reducer, with a service that answers synchronously, so a
 * whole search through a conversation ends before `press` returns. Each page goes into the store
 * and is counted, and the tests compare that count with the position of the photo.
 */
import { legacy_createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FriendActivity } from '@/core/records/friendRecords';
import { reducer } from '@/state/reducer';
import { openFeedItem } from './openFeedItem';

const HOUR = 3_600_000;
const PAGE = 2;

/** A conversation with one photo every hour, the newest first, and a service that answers at once. */
function setUp(hours: number) {
  const now = Date.now();
  const conversation = Array.from({ length: hours }, (_, index): FriendActivity => {
    const successKeys = [`photo:${index}`];
    return { sender: 'ann', timestamp: now - index * HOUR, mediaExchange: { content: { successKeys } } };
  });
  const store = legacy_createStore(reducer);
  const navigate = jest.fn();
  let pages = 0;
  function dispatch(action: Action) {
    store.dispatch(action);
    if (action.type !== types.GET_FRIEND_ACTIVITIES) return action;
    const { friend, nextTimestamp, resolve } = action.payload;
    // The bound is strict, so a page begins right after the oldest photo held. Without a bound,
    // `now + 1` lets in photo 0, which is stamped `now`.
    const older = conversation.filter(({ timestamp = 0 }) => timestamp < Number(nextTimestamp ?? now + 1));
    const activities = older.slice(0, PAGE);
    pages += 1;
    // The page must be in the store before `resolve` runs, because the search reads the store to
    // decide whether to go on.
    store.dispatch({
      type: types.GET_FRIEND_ACTIVITIES_SUCCESS,
      payload: { activities: { activities, nextTimestamp: 1 }, friend, updateTimestamp: true },
    });
    resolve?.(activities);
    return action;
  }
  const press = (index: number) =>
    openFeedItem(
      {
        notificationId: 'n',
        type: 'friend-content',
        timestamp: now - index * HOUR,
        data: { actorUsername: 'ann', s3Keys: [`photo:${index}`] },
      },
      true,
      { dispatch: dispatch as never, getState: store.getState, navigation: { navigate } as never },
    );
  return { press, navigate, pages: () => pages };
}

test('a photo that lies several pages back is looked for until a press can open it', () => {
  const { press, navigate, pages } = setUp(40);
  press(7);
  // Pages hold photos 0-1, 2-3, 4-5 and 6-7, so the fourth has photo 7. The press that fetches
  // does not navigate.
  expect([pages(), navigate.mock.calls.length]).toEqual([4, 0]);
  press(7);
  expect(navigate).toHaveBeenCalledWith('ActivityMediaViewer', expect.objectContaining({ friend: 'ann' }));
});

test('the search for a photo that is gone ends at its day', () => {
  const { press, pages } = setUp(100);
  press(200);
  expect(pages()).toBeLessThan(60);
  const recent = setUp(100);
  // The item lies an hour ahead, so its limit is 23 hours ago. Page 13 ends with photo 25 and
  // stops the search.
  recent.press(-1);
  expect(recent.pages()).toBeLessThan(15);
});
