import { type ReactElement, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import type { Action, Callbacks } from '@/core/action';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { useAppDispatch } from '@/state/hooks';

interface RefreshOptions {
  /** Sent in place of the list's own request. */
  dispatchParameters?: Action;
}

type Refresh = (options?: RefreshOptions) => void;

/** The control with which a list is pulled to send a request, and the same without a pull. */
export function useDispatchRefreshControl(action: Action): [ReactElement<RefreshControlProps>, Refresh] {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const refresh: Refresh = ({ dispatchParameters: request = action } = {}) => {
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
      },
    };
    setRefreshing(true);
    dispatch({ ...request, payload } as Action);
  };
  return [<RefreshControl key="refresh" refreshing={refreshing} onRefresh={() => refresh()} />, refresh];
}
