/*
 * Clears the marks of new activity when a playlist is left: its new audience and its entries in
 * the two badge maps in the store, and then the service is told.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { seenPlaylist } from '@/core/notifications/badgeDocuments';
import { markSeen } from '@/platform/graphqlClient';
import { selectBadges } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/**
 * Without 7, {"7":1,"9":2} becomes the string '{"9":2}'; a missing map becomes '{}'.
 */
function without(map: unknown, playlistId: number): string {
  const { [playlistId]: _, ...others } = (map || {}) as Record<string, unknown>;
  return JSON.stringify(others);
}

/** Whoever leaves a playlist has seen what was new in it. */
export function useMarkSeen(playlistId: number) {
  const dispatch = useAppDispatch();
  const { playlistUpdate, playlistLike } = useSelector(selectBadges);
  const leave = useEffectEvent((id: number) => {
    dispatch({ type: types.RESET_SHARED_PLAYLIST_NEW_AUDIENCE, payload: { playlistId: id } });
    dispatch({
      type: types.SET_PHOTOS_TAB_BADGE,
      payload: { playlistUpdate: without(playlistUpdate, id), playlistLike: without(playlistLike, id) },
    });
    markSeen(seenPlaylist(id));
  });
  // The cleanup also runs when the id changes, and then with the id being left.
  useEffect(() => () => leave(playlistId), [playlistId]);
}
