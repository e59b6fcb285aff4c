import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatchUntilLoaded } from '@/components/loader/useDispatchUntilLoaded';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useLatest } from '@/kit/useLatest';
import { useAppDispatch } from '@/state/hooks';

const FOLLOW_UP_MS = 300_000;

/** A list that is asked for until it has come, and again on each return to the tab. */
function useList(type: Action['type'], isFailure?: (response: unknown) => boolean) {
  const [loaded, setLoaded] = useState(false);
  useDispatchUntilLoaded({
    type,
    loaded,
    onLoad: () => setLoaded(true),
    ...(isFailure && { isFailure }),
  });
  return useLatest(loaded);
}

/** Keeps what the Photos tab shows up to date while the user comes and goes. */
export function usePhotosData() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch({ type: types.GET_GOOGLE_TOKEN });
    dispatch({ type: types.GET_EMAIL_SHIELD_REQUESTS });
  }, [dispatch]);

  // This request answers with nothing when it failed.
  const invitations = useList(types.GET_SHARED_PLAYLIST_INVITES, response => !response);
  const playlists = useList(types.GET_PLAYLISTS);
  useList(types.GET_GIFTS);
  const synced = useList(types.GET_DYNAMIC_PLAYLISTS);

  useFocusEffect(
    useCallback(() => {
      const key = 'playlistsFocus';
      if (invitations.current) dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES, key });
      if (playlists.current) dispatch({ type: types.GET_PLAYLISTS, key });
      if (synced.current) dispatch({ type: types.GET_DYNAMIC_PLAYLISTS, key });
    }, [dispatch, invitations, playlists, synced]),
  );

  const followUp = useRef<ReturnType<typeof setTimeout>>(undefined);
  useFocusEffect(
    useCallback(() => {
      dispatch({ type: types.GET_SYSTEM_MESSAGE });
      clearTimeout(followUp.current);
      followUp.current = setTimeout(() => dispatch({ type: types.GET_SYSTEM_MESSAGE }), FOLLOW_UP_MS);
    }, [dispatch]),
  );
  useEffect(() => () => clearTimeout(followUp.current), []);
}
