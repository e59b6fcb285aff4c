/*
 * Checks how news from the badge subscription turn into actions and when the client is replaced.
 * connect renders the hook over a small store that records what is dispatched, and the mocked
 * createClient leaves the callbacks of the latest subscription in observer. The tests then play
 * the server by calling next or error, and move the clock by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { BadgeUpdate } from '@/core/records/notificationRecords';
import { createClient, type SubscriptionError } from '@/platform/graphqlClient';
import { useConnectClient } from './useConnectClient';

jest.mock('@/platform/graphqlClient', () => ({ createClient: jest.fn() }));

interface Observer {
  next: (data: { subscribeToAppBadgeInfoUpdate?: BadgeUpdate }) => void;
  error: (failure: SubscriptionError) => void;
}
let observer: Observer;
const unsubscribe = jest.fn();

function connect() {
  const sent: Action[] = [];
  const store = legacy_createStore(
    (user: { token: string; username: string } | undefined, action: Action) => {
      // The store's first action arrives without a user and creates one. Like RENEW_TOKEN below,
      // it returns before the push, so neither appears in sent.
      if (!user) return { token: 't1', username: 'ann' };
      if (action.type === types.RENEW_TOKEN) return { ...user, token: 't2' };
      sent.push(action);
      return user;
    },
  );
  const root = { ...store, getState: () => ({ user: store.getState() }) };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={root as never}>{children}</Provider>
  );
  return { sent, dispatch: store.dispatch, ...renderHook(() => useConnectClient(), { wrapper }) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(createClient).mockImplementation(() => ({
    // The query fails in every case here, which must not keep the subscription from working.
    query: () => Promise.reject(new Error('offline')),
    mutate: async () => undefined,
    subscribe: (_document: string, given: unknown) => {
      observer = given as Observer;
      return unsubscribe;
    },
  }));
});

test.each<[BadgeUpdate, (string | undefined)[][]]>([
  [
    { unseenPlaylistUpdate: ['12', '345'] },
    [
      [types.SET_PHOTOS_TAB_BADGE],
      [types.GET_PLAYLISTS, 'unseenPlaylistUpdate'],
      [types.GET_PLAYLIST_CONTENT_MINIFRAME],
    ],
  ],
  [{ unseenPlaylistInvite: [1] }, [[types.SET_PHOTOS_TAB_BADGE]]],
  [
    { unseenPlaylistInvite: [1], unseenPlaylistLike: [5] },
    [
      [types.SET_PHOTOS_TAB_BADGE],
      [types.GET_PLAYLISTS, 'unseenPlaylistLike'],
      [types.GET_PLAYLIST_CONTENT_MINIFRAME],
      [types.GET_SHARED_PLAYLIST_INVITES],
    ],
  ],
  [{ unseenFrameInvite: [1] }, [[types.SET_PHOTOS_TAB_BADGE], [types.GET_FRAME_INVITES]]],
])('news %j read again what they are about', (update, expected) => {
  const { sent } = connect();
  act(() => observer.next({ subscribeToAppBadgeInfoUpdate: update }));
  expect(sent.map(({ type, key }) => (key ? [type, key] : [type]))).toEqual(expected);
  expect(sent[0]?.payload).toEqual(update.unseenPlaylistInvite ? { ...update, photosTab: true } : update);
  // Of the two ids 12 and 345 the last is read, as a number although it came as text.
  if (update.unseenPlaylistUpdate) expect(sent[2]?.payload).toMatchObject({ playlistId: 345, size: 50 });
});

test('a new client replaces a broken one after a pause, and one of an old session at once', () => {
  const { dispatch, unmount } = connect();
  // An error without a message leaves the client in place, so only one has been created even after
  // the pause.
  act(() => observer.error({}));
  act(() => void jest.advanceTimersByTime(3000));
  expect(createClient).toHaveBeenCalledTimes(1);
  act(() => observer.error({ errorMessage: 'Gone' }));
  act(() => void jest.advanceTimersByTime(3000));
  expect(createClient).toHaveBeenCalledTimes(2);
  act(() => void dispatch({ type: types.RENEW_TOKEN, payload: {} }));
  expect(createClient).toHaveBeenLastCalledWith('t2');
  // Once for the broken client and once for that of the old token.
  expect(unsubscribe).toHaveBeenCalledTimes(2);
  // This failure hits the third client, and unmounting within the pause must keep a fourth from
  // being created.
  observer.error({ errorMessage: 'Gone' });
  unmount();
  jest.advanceTimersByTime(3000);
  expect(createClient).toHaveBeenCalledTimes(3);
});
