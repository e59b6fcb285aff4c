/*
 * Connects the like overlay to the likes of album pictures in the store. A tap becomes a like or
 * unlike action whose callbacks come from the shared feedback, and the stored ids tell whether the
 * heart is filled.
 */
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { AlbumPicture } from '@/core/records/albumRecords';
import { analytics } from '@/platform/analytics';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useLikeFeedback } from './useLikeFeedback';
import type { LikeRequest } from './usePendingLikes';

/** The likes of a cloud album's pictures, which nobody but the user sees. */
export function useAlbumLikes(item: AlbumPicture | undefined) {
  const dispatch = useAppDispatch();
  // Runs half a second after a like is sent, if the user is still the same, and again after a
  // reported failure.
  const { follow, reportUnread, onPressDisabledLike } = useLikeFeedback(() =>
    dispatch({ type: types.GET_ALBUMS }),
  );
  const contentId = item?.id ?? -1;
  const isLikedByMe = useSelector((state: RootState) => !!state.socialData.albums.pictureIds[contentId]);
  // The friends' part stays empty, as the overlay expects the same shape for every kind of
  // content.
  const photoLikedBy = { isLikedByMe, likedByFriends: '', friendCount: 0 };

  function changeLikeStatus(request: LikeRequest<AlbumPicture>) {
    const { value, content, isRepeat } = request;
    // A repeat is sent without a new tap, so it is not counted.
    if (!isRepeat) analytics.logEvent(value ? 'album_photo_liked' : 'album_photo_unliked');
    dispatch({
      type: value ? types.LIKE_ALBUM_CONTENT : types.UNLIKE_ALBUM_CONTENT,
      payload: { ...follow(request), pictureId: content.id, contents: [content] },
    });
  }

  return {
    overlay: { contentId, photoLikedBy, changeLikeStatus, onPressDisabledLike },
    loadLikes: (contents: AlbumPicture[]) =>
      dispatch({ type: types.GET_ALBUM_LIKES, payload: { contents, reject: reportUnread } }),
  };
}
