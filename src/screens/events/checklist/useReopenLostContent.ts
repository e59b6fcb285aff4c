import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';

/**
 * Picked items count from Send on. When their upload was refused or cancelled and the album is still empty, the step
 * is open again; the result counts how often that happened.
 */
export function useReopenLostContent(eventId: number, playlistId: number, seemsLost: boolean) {
  const dispatch = useAppDispatch();
  const { setParams } = useAppNavigation();
  const isDue = useIsFocused() && seemsLost;
  const [losses, setLosses] = useState(0);
  const reopen = useEffectEvent(() => {
    if (!isDue) return;
    dispatch({
      type: types.UPDATE_PENDING_EVENT,
      payload: { eventHostId: eventId, key: 'addContent', value: undefined },
    });
    setParams({ doneKey: undefined });
    setLosses(losses + 1);
  });
  useEffect(() => {
    if (!isDue) return;
    dispatch({
      type: types.GET_PLAYLIST_CONTENT,
      payload: { playlistId, resolve: ({ playlist }) => !playlist.slides?.length && reopen() },
    });
  }, [dispatch, isDue, playlistId]);
  return losses;
}
