/*
 * Connects the like overlay to the likes of one playlist. Who liked the current item is read from
 * the store and put into words for the overlay. A tap goes the other way, as one action or, for a
 * favourite, as one for each playlist it came from. The shared feedback supplies the callbacks,
 * the delayed reload and the messages on failure.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { mediaItemIdOf } from '@/core/playlists/mediaItemIdOf';
import { FAVORITE } from '@/core/playlists/playlistConstants';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { analytics } from '@/platform/analytics';
import { useGetContentLikes, useSocialNames } from '@/state/playlists/playlistHooks';
import { selectUserProfileId } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { selectPhotoLikedBy } from '@/state/viewer/contentViewerSelectors';
import { useLikeFeedback } from './useLikeFeedback';
import type { LikeRequest } from './usePendingLikes';

interface LikedPlaylist {
  playlistId: number;
  playlistType: string | undefined;
  /** On the screen. */
  item: PlaylistSlide | undefined;
  /** Goes before the names of the usage events; without it none is logged. */
  eventPrefix: '' | 'shared_' | undefined;
  /**
   * Called half a second after a like is sent, even if the viewer has closed by then, and after a
   * reported failure.
   */
  reload: () => void;
  /**
   * Takes the notice that the favourites are full; without it a brief toast shows it.
   */
  showNotice?: (text: string) => void;
}

/** The likes of a playlist's items: `overlay` holds what the overlay needs of them. */
export function usePlaylistLikes(playlist: LikedPlaylist) {
  const { playlistId, playlistType, item, eventPrefix } = playlist;
  const dispatch = useAppDispatch();
  const { follow, reportUnread, onPressDisabledLike } = useLikeFeedback(playlist.reload, playlist.showNotice);
  const { like } = useGetContentLikes(playlistId);
  const names = useSocialNames();
  const profileId = useSelector(selectUserProfileId);
  const contentId = mediaItemIdOf(item ?? {});
  const likedBy = like[contentId]?.likedBy;
  // Keeps the same object from render to render until the user, the names or the likes of this
  // item change.
  const photoLikedBy = useMemo(
    () => selectPhotoLikedBy(profileId, names, likedBy),
    [profileId, names, likedBy],
  );

  function changeLikeStatus(request: LikeRequest<PlaylistSlide>) {
    const { value, content, isRepeat } = request;
    const isFavorites = playlistType === FAVORITE;
    const type = value ? types.LIKE_PLAYLIST_CONTENT : types.UNLIKE_PLAYLIST_CONTENT;
    // `follow` is called once, so requests to several origins share their callbacks and one
    // reload. The id comes from the request, because a repeat may go out when another item is on
    // the screen.
    const payload = { ...follow(request), mediaItemId: request.contentId, slides: [content] };
    // A favourite is liked again in the playlists that it came from.
    const origins = (isFavorites && value && like[request.contentId]?.playlistIds) || [];
    // A favourite from playlists 3 and 8 gives two actions, one for each, and none for the
    // favourites themselves.
    for (const origin of origins) {
      dispatch({ type, payload: { ...payload, playlistId: origin, doNotRefreshData: false } });
    }
    // Unlikes, and favourites without known origins, go on to the playlist on the screen.
    if (origins.length > 0) return;
    // Compared with undefined because the empty prefix is valid: it logs "playlist_photo_liked",
    // and "shared_" logs "shared_playlist_photo_liked".
    if (eventPrefix !== undefined && !isRepeat) {
      analytics.logAction(eventPrefix + (value ? 'playlist_photo_liked' : 'playlist_photo_unliked'));
    }
    dispatch({ type, payload: { ...payload, playlistId, doNotRefreshData: isFavorites } });
  }

  return {
    overlay: { contentId, photoLikedBy, playlistType, changeLikeStatus, onPressDisabledLike },
    loadLikes: (slides: PlaylistSlide[]) =>
      dispatch({ type: types.GET_PLAYLIST_LIKES, payload: { playlistId, slides, reject: reportUnread } }),
  };
}
