/*
 * Binds `openFeedItem` to the store and the navigation, so that rows need to pass only the item
 * and whether it was seen.
 */
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import type { ActivityFeedItem } from '@/core/records/activityRecords';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { openFeedItem } from './openFeedItem';

/** One handler for all rows, for as long as the list lives. */
export function useOpenFeedItem() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  // The handler takes `getState` and not a state, so store changes do not give it a new identity.
  return useCallback(
    (item: ActivityFeedItem, seen: boolean) => openFeedItem(item, seen, { dispatch, getState, navigation }),
    [dispatch, getState, navigation],
  );
}
