import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { FramesListEntry } from '@/core/records/framesListEntry';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Reads a frame again when the user comes or goes and when the connection is back; never while offline. */
export function useFreshFrame(entry: FramesListEntry | undefined) {
  const { id, frameId, framePk = id } = entry ?? {};
  const dispatch = useAppDispatch();
  const isConnected = useSelector(selectIsConnected);
  const isFocused = useIsFocused();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the focus asks again
  useEffect(() => {
    if (!isConnected || !framePk) return;
    dispatch({ type: types.GET_FRAME_STATE, payload: { id, frameId } });
    dispatch({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk } });
  }, [isConnected, isFocused, id, frameId, framePk, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each frame that is looked at asks again
  useEffect(() => {
    if (isConnected) dispatch({ type: types.GET_FRAMES_STATUS });
  }, [isConnected, id, frameId, dispatch]);
}
