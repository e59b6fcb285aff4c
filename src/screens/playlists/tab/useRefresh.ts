import { usePull } from '@/components/loader/usePull';
import * as types from '@/core/actionTypes';
import { marketing } from '@/platform/marketing';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Reads everything on the tab again; the playlists decide how long the spinner turns. */
export function useRefresh() {
  const dispatch = useAppDispatch();
  return usePull(() => {
    const reading = dispatchPromise({ type: types.GET_PLAYLISTS_RESOLVER }, dispatch);
    dispatch({ type: types.GET_DYNAMIC_PLAYLISTS });
    dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES, key: 'PlaylistList' });
    dispatch({ type: types.GET_SYSTEM_MESSAGE });
    marketing.requestContentCardsRefresh();
    return reading;
  });
}
