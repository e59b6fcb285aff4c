/*
 * Follows the number of awaited photos through an upload, with the real reducer in a store and the
 * hook rendered around it. Actions are dispatched in the order in which an upload reports them,
 * and the hook's answer is read between the steps. The first test also lets the waiting time run
 * out; the second ends the wait by the arrival of a page.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PlaylistContentPage } from '@/core/records/playlistRecords';
import { reducer } from '@/state/reducer';
import { useAwaitedCount } from './useAwaitedCount';

const items = ['a.jpg', 'b.jpg'].map(fileName => ({ fileName, fullFilePath: fileName }));
/**
 * Reports just one of the two files as completed, which is why one photo and not two is awaited
 * after the success.
 */
const stored: Action = {
  type: types.UPLOAD_ITEMS_STATE_CHANGED,
  payload: { elapsed: 1, item: { status: 'completed', fullFilePath: 'a.jpg', progress: 1 } },
};

it.each<[string, Action[], Action, number]>([
  ['processed', [stored], { type: types.UPLOAD_SUCCESS, payload: {} }, 1],
  ['cancelled', [], { type: types.UPLOAD_ALL_CANCELLED, payload: {} }, 0],
])('an empty album waits for photos until they are %s', (_, progress, end, expected) => {
  // The fake clock has to be in place before the hook is rendered, as its effect sets a timer on
  // mounting.
  jest.useFakeTimers();
  const store = legacy_createStore(reducer);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useAwaitedCount(7), { wrapper });
  const dispatch = (action: Action) => act(() => void store.dispatch(action));
  expect(result.current).toBe(0);
  dispatch({ type: types.UPLOAD_ITEMS, payload: { items, playlistIds: [7], friends: [], albumId: 0 } });
  dispatch({ type: types.UPLOAD_STARTED, payload: { playlistIds: [7] } });
  // While the upload runs the total counts, so both files are awaited although none is stored yet.
  expect(result.current).toBe(2);
  act(() => [...progress, end].forEach(store.dispatch));
  expect(result.current).toBe(expected);
  // A screen that opens after a quick upload waits, too.
  expect(renderHook(() => useAwaitedCount(7), { wrapper }).result.current).toBe(expected);
  // Thirty seconds are the hook's whole patience. Whatever has not come by then is no longer
  // awaited, so the count falls from 1 to 0; after a cancellation it was 0 already.
  act(() => jest.advanceTimersByTime(30_000));
  expect(result.current).toBe(0);
  jest.useRealTimers();
});

// One photo was stored and the page that arrives holds one. No clock is moved here, so it is the
// page and not the end of the patience that brings the count to 0.
it('what has come into an album is not awaited once it is removed again', () => {
  const store = legacy_createStore(reducer);
  const upload = { items, playlistIds: [7], friends: [], albumId: 0 };
  const page = { slides: [{ uniqueHtmlId: '1:1' }] } as PlaylistContentPage;
  const actions: Action[] = [
    { type: types.UPLOAD_ITEMS, payload: upload },
    stored,
    { type: types.UPLOAD_SUCCESS, payload: {} },
    { type: types.GET_PLAYLIST_CONTENT_SUCCESS, payload: { playlistId: 7, playlist: page } },
  ];
  actions.forEach(store.dispatch);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  expect(renderHook(() => useAwaitedCount(7), { wrapper }).result.current).toBe(0);
});
