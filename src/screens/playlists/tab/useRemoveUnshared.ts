import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { DELETE_PLAYLIST } from '@/core/actionTypes';
import { useAppDispatch } from '@/state/hooks';
import { selectUnsharedPlaylistIds } from './playlistPages';

/** Takes playlists off the account that the user may no longer see. */
export function useRemoveUnshared() {
  const dispatch = useAppDispatch();
  const ids = useSelector(selectUnsharedPlaylistIds);
  const asked = useRef(new Set<number>());
  useEffect(() => {
    for (const playlistId of ids) {
      if (asked.current.has(playlistId)) continue;
      asked.current.add(playlistId);
      dispatch({ type: DELETE_PLAYLIST, payload: { playlistId } });
    }
  }, [ids, dispatch]);
}
