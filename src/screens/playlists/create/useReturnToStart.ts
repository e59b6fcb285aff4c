import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Ends the steps of a new album on the first screen, with the album's content on its way. */
export function useReturnToStart() {
  const dispatch = useAppDispatch();
  const { popToTop } = useAppNavigation();
  return (playlistId: number) => {
    dispatch({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId } });
    popToTop();
  };
}
