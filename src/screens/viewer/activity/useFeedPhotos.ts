import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

/** An entry of the activity feed and the photos that it is about. */
export function useFeedPhotos(notificationId: string, frameId: number | undefined) {
  const dispatch = useAppDispatch();
  const entry = useSelector((state: RootState) =>
    state.activityFeed.data.find(item => item.notificationId === notificationId),
  );
  const photos = useSelector((state: RootState) => state.activityFeed.feedPhotos[notificationId]);
  const [isLoading, setIsLoading] = useState(true);

  async function reload() {
    const { playlistId, s3Keys, mediaItemIds, pictureIds } = entry?.data ?? {};
    if (playlistId !== undefined) {
      setIsLoading(true);
      const payload = { notificationId, playlistId, s3Keys, mediaItemIds, pictureIds };
      await Promise.allSettled([
        dispatchPromise({ type: types.GET_ACTIVITY_FEED_PHOTOS, payload }, dispatch),
        frameId &&
          dispatchPromise(
            { type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk: frameId } },
            dispatch,
          ),
      ]);
    }
    setIsLoading(false);
  }

  const load = useEffectEvent(() => {
    if (entry) return void reload();
    // The entry may be older than the pages of the feed that are held.
    const resolve = (items: readonly unknown[] = []) => items.length === 0 && setIsLoading(false);
    dispatch({
      type: types.GET_ONE_ACTIVITY_FEED,
      payload: { id: notificationId, resolve, reject: () => setIsLoading(false) },
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed entry may be about other photos
  useEffect(() => load(), [entry]);

  return { entry, photos, isLoading, reload };
}
