/*
 * Connects components to the activity feed: two hooks read its items and the pictures loaded for
 * them, and two return functions that dispatch a request. The selectors allow for a state without
 * an activity feed and then give undefined.
 */
import { useSelector } from 'react-redux';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RootState } from '../rootState';
import { useAppDispatch } from '../useAppDispatch';

export const selectActivityFeedData = (state: RootState) => state.activityFeed?.data;
export const selectActivityFeedPhotos = (state: RootState) => state.activityFeed?.feedPhotos;

export const useSelectActivityFeedData = () => useSelector(selectActivityFeedData);
export const useSelectActivityFeedPhotos = () => useSelector(selectActivityFeedPhotos);

export function useSetActivityFeedSeen() {
  const dispatch = useAppDispatch();
  return (notificationIds: string[]) =>
    dispatch({ type: types.SET_ACTIVITY_FEED_SEEN, payload: { notificationIds } });
}

type PhotosRequest = ActionOf<'GET_ACTIVITY_FEED_PHOTOS'>['payload'];

/**
 * Gathers positional arguments into one payload. Callers leave out the kinds of ids they do not
 * have, which then travel as undefined, and can pass resolve and reject to hear of the outcome.
 */
export function useGetActivityFeedPhotos() {
  const dispatch = useAppDispatch();
  return (
    notificationId: string,
    playlistId: number,
    s3Keys?: PhotosRequest['s3Keys'],
    mediaItemIds?: PhotosRequest['mediaItemIds'],
    pictureIds?: PhotosRequest['pictureIds'],
    resolve?: PhotosRequest['resolve'],
    reject?: PhotosRequest['reject'],
  ) =>
    dispatch({
      type: types.GET_ACTIVITY_FEED_PHOTOS,
      payload: { notificationId, playlistId, s3Keys, mediaItemIds, pictureIds, resolve, reject },
    });
}
