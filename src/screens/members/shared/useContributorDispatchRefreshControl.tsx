/*
 * Runs a group of requests together behind one refresh control and hands back that control with
 * the function that starts them.
 */
import { type ReactElement, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import type { Action } from '@/core/action';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/hooks';

/** Pull-to-refresh for a list that needs several requests; it spins until each has succeeded or failed. */
export function useContributorDispatchRefreshControl(
  actions: readonly Action[],
): [ReactElement<RefreshControlProps>, () => void] {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  // `allSettled` does not reject, so the spinner also stops when a request fails; `Promise.all`
  // would skip the reset.
  function refresh() {
    setRefreshing(true);
    void Promise.allSettled(actions.map(action => dispatchPromise(action, dispatch))).then(() =>
      setRefreshing(false),
    );
  }
  // `refresh` is returned too, so a screen can load without a pull.
  return [<RefreshControl key="refresh" refreshing={refreshing} onRefresh={refresh} />, refresh];
}
