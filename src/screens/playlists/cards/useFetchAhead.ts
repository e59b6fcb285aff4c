import { useStore } from 'react-redux';
import { getPageSize } from '@/components/contentList/contentPaging';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectPlaylistContent } from '@/state/selectors';

/** For the moment a finger comes down on a card: an album that was never opened gets its first page meanwhile. */
export function useFetchAhead(playlistId: number) {
  const { dispatch, getState } = useStore<RootState, Action>();
  return () => {
    const state = getState();
    if (selectPlaylistContent(state)[playlistId] || !selectIsConnected(state)) return;
    dispatch({
      type: types.GET_PLAYLIST_CONTENT,
      key: 'playlistContentAhead',
      payload: { playlistId, offset: 0, size: getPageSize() },
    });
  };
}
