import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { Friend, FriendActivity } from '@/core/records/friendRecords';
import { useLatest } from '@/kit/useLatest';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';

const nothingYet: FriendActivity[] = [];

/** What passed between the user and a friend, newest first: the stored entries at once, fresh ones as they come. */
export function useConversation(friend: Friend | undefined) {
  const dispatch = useAppDispatch();
  const activities = useSelector(
    ({ friendActivities }: RootState) =>
      (friend &&
        friendActivities.friendCache.find(({ cacheKey }) => cacheKey === friend.email)?.activities) ??
      nothingYet,
  );
  const [isLoading, setIsLoading] = useState(true);
  const latest = useLatest({ friend, activities });

  const load = useCallback(
    (nextTimestamp: number | null | undefined, updateTimestamp: boolean) =>
      new Promise<void>(done => {
        const { friend: current } = latest.current;
        if (!current) return done();
        const end = () => {
          setIsLoading(false);
          done();
        };
        setIsLoading(true);
        dispatch({
          type: types.GET_FRIEND_ACTIVITIES,
          payload: { friend: current, nextTimestamp, updateTimestamp, resolve: end, reject: end },
        });
      }),
    [dispatch],
  );

  const getData = useCallback(
    async (isPaging: boolean) => {
      if (latest.current.friend?.status === 'pending') return;
      dispatch({ type: types.GET_FRIENDS });
      await load(isPaging ? latest.current.activities.at(-1)?.timestamp : null, !isPaging);
    },
    [dispatch, load],
  );

  const notifications = useSelector((state: RootState) => state.app.recvNotificationCtr);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another friend and each notification bring news
  useEffect(() => {
    dispatch({ type: types.GET_PLAYLISTS });
    void load(null, false);
  }, [dispatch, load, notifications, friend?.username]);

  return {
    activities,
    isLoading,
    reload: useCallback(() => void getData(false), [getData]),
    loadOlder: useCallback(() => getData(true), [getData]),
  };
}
