/*
 * Gives components a function that requests a page of a conversation; with only a friend it names
 * no cursor, lets the answer move the cursor, and ignores the outcome. The function is new on
 * every render.
 */
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useAppDispatch } from '../useAppDispatch';

type PageRequest = ActionOf<'GET_FRIEND_ACTIVITIES'>['payload'];

export function useGetFriendActivities() {
  const dispatch = useAppDispatch();
  return (
    friend: PageRequest['friend'],
    nextTimestamp: PageRequest['nextTimestamp'] = null,
    updateTimestamp = true,
    resolve: PageRequest['resolve'] = () => {},
    reject: PageRequest['reject'] = () => {},
  ) =>
    dispatch({
      type: types.GET_FRIEND_ACTIVITIES,
      payload: { friend, nextTimestamp, updateTimestamp, resolve, reject },
    });
}
