import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';

const NEW_PLAYLIST_MS = 2000;

/**
 * What the screens that choose or make an album write down for this one. An album that counts as new from an earlier
 * visit is let go by `forgetNewPlaylist`.
 */
export function useFriendDraft(forgetNewPlaylist: Action) {
  const dispatch = useAppDispatch();
  const draft = useSelector((state: RootState) => state.addFriend);
  const open = useEffectEvent(() => {
    dispatch({ type: types.GET_FRAMES });
    dispatch({ type: types.GET_PLAYLISTS });
    return draft.isNewPlaylist ? setTimeout(() => dispatch(forgetNewPlaylist), NEW_PLAYLIST_MS) : undefined;
  });
  useEffect(() => {
    const timer = open();
    return () => clearTimeout(timer);
  }, []);
  return draft;
}
