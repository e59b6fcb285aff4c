import { useCallback, useState } from 'react';
import * as types from '@/core/actionTypes';
import { marketing } from '@/platform/marketing';
import { useAppDispatch } from '@/state/hooks';

/** Reads everything on the tab again; the playlists decide how long the spinner turns. */
export function useRefresh() {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const refresh = useCallback(() => {
    const finish = () => setRefreshing(false);
    setRefreshing(true);
    dispatch({ type: types.GET_PLAYLISTS_RESOLVER, payload: { resolve: finish, reject: finish } });
    dispatch({ type: types.GET_DYNAMIC_PLAYLISTS });
    dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES, key: 'PlaylistList' });
    dispatch({ type: types.GET_SYSTEM_MESSAGE });
    marketing.requestContentCardsRefresh();
  }, [dispatch]);
  return { refreshing, refresh };
}
