import { type ReactElement, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import type { Action, Callbacks } from '@/core/action';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';

interface RefreshOptions {
  /** Sent in place of the list's own request. */
  dispatchParameters?: Action;
}

type Refresh = (options?: RefreshOptions) => void;

/** The control with which a list is pulled to send a request, and the same without a pull. */
export function useDispatchRefreshControl(action: Action): [ReactElement<RefreshControlProps>, Refresh] {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const toast = useToast();
  function load(request: Action, onFailure?: (reason: unknown) => void) {
    const own = (request.payload ?? {}) as Callbacks<unknown>;
    const payload: Callbacks<unknown> = {
      ...own,
      resolve(value) {
        setRefreshing(false);
        own.resolve?.(value);
      },
      reject(reason) {
        setRefreshing(false);
        own.reject?.(reason);
        onFailure?.(reason);
      },
    };
    setRefreshing(true);
    dispatch({ ...request, payload } as Action);
  }
  const refresh: Refresh = ({ dispatchParameters = action } = {}) => load(dispatchParameters);
  // Who pulls waits for news.
  const pull = () => load(action, toast.fail);
  return [<RefreshControl key="refresh" refreshing={refreshing} onRefresh={pull} />, refresh];
}
