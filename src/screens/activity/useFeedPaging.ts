import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { isReplaced } from '@/core/replaced';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { RootState } from '@/state/rootState';

const PAGE_SIZE = 10;

const isLoading = ({ loading }: RootState) => !!loading.activityFeed?.getActivityFeed;

const lacksPage = ({ network, activityFeed }: RootState) => network.isConnected && !!activityFeed.meta.error;

/**
 * Asks for the next page. While a load runs the request waits: it would cancel that load. One that was cancelled by a
 * refresh is sent again after it, and one that has failed when the connection returns.
 */
export function useFeedPaging() {
  const store = useStore<RootState, Action>();
  const isPending = useRef(false);

  const onEndReached = useCallback(() => {
    const state = store.getState();
    const { lastKey, data } = state.activityFeed;
    if (!lastKey || data.length === 0) return;
    isPending.current = isLoading(state);
    if (isPending.current) return;
    const payload = { lastKey, limit: PAGE_SIZE, shouldGetEmailSenders: false };
    dispatchPromise({ type: types.GET_ACTIVITY_FEED, payload }, store.dispatch).then(
      page => {
        const last = page?.at(-1)?.notificationId;
        const held = store.getState().activityFeed.data;
        // After a refresh that ended elsewhere the page was not taken, and the list may be as long as before.
        if (last && !held.some(item => item.notificationId === last)) onEndReached();
      },
      failure => {
        isPending.current = isReplaced(failure);
      },
    );
  }, [store]);

  // Not a selector: the list would render twice more for each page.
  useEffect(() => {
    let wasConnected = store.getState().network.isConnected;
    return store.subscribe(() => {
      const state = store.getState();
      const isBack = !wasConnected && lacksPage(state);
      wasConnected = state.network.isConnected;
      if (!(isPending.current || isBack) || isLoading(state)) return;
      isPending.current = false;
      onEndReached();
    });
  }, [store, onEndReached]);
  return onEndReached;
}
