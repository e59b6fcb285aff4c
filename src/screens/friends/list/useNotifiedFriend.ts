/*
 * Waits for a friend with a username to appear in the store, then schedules the navigation to the
 * conversation and dispatches an empty payload, so that the request is used up.
 */
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';

const SETTLE_MS = 200;

/** Opens the conversation that a tapped notification has asked for, once. */
export function useNotifiedFriend() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const data = useSelector((state: RootState) => state.friends.friend);
  // The timer is cleared on unmount or by a newer request, not in the cleanup of the effect below,
  // where any change of `data` would cancel the pending navigation.
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(opening.current), []);

  useEffect(() => {
    if (!data?.username) return;
    const friend = { username: data.username };
    dispatch({ type: types.SET_SHOWN_MEDIA_STATUS, payload: { isShown: true } });
    clearTimeout(opening.current);
    opening.current = setTimeout(() => navigation.navigate('FriendActivities', { data, friend }), SETTLE_MS);
    dispatch({ type: types.OPEN_FRIEND_ACTIVITY, payload: {} });
  }, [data, dispatch, navigation]);
}
