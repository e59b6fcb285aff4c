/*
 * Looks up the feed entry and its photos, then decides from the store what the user may do with
 * them. A playlist found there makes the user a member, with likes, download and the sheet of
 * further actions; one that merely plays on the given frame allows looking. The entry supplies the
 * playlist's id, on which the membership, the likes, the caption and the removal all depend. With
 * neither kind of access, or without a photo, MissingPhoto takes the viewer's place.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { DOWNLOAD_FROM_PLAYLIST_ANALYTICS } from '@/core/contentAnalyticsEvents';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectPlaylist, selectUser } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { FeedSheetHeader } from './activity/FeedSheetHeader';
import { useFeedPhotos } from './activity/useFeedPhotos';
import { ContentViewer } from './ContentViewer';
import { usePlaylistLikes } from './likes/usePlaylistLikes';
import { MissingPhoto } from './MissingPhoto';
import { isImported, isOwned, isOwnUpload } from './playlist/itemRights';
import { useEditCaption } from './playlist/useEditCaption';
import { useItemRemoval } from './playlist/useItemRemoval';
import { useSocialCaption } from './playlist/useSocialCaption';
import { useViewerPosition } from './useViewerPosition';
import { openViewerSheet } from './viewerAction';

/**
 * One shared array, so that slides stays the same value between renders while there are no photos;
 * an effect below depends on it.
 */
const noSlides: PlaylistSlide[] = [];

/**
 * False without a frame id, for a frame that the store doesn't hold, and for a frame whose list of
 * playlists lacks this one.
 */
const playsOnFrame = ({ playlists, frames }: RootState, playlistId: number, frameId: number | undefined) =>
  frameId !== undefined &&
  !!frames.frame[frameId] &&
  !!playlists.framePlaylistIds[frameId]?.includes(playlistId);

/** The photos that an entry of the activity feed is about. Who sees them only through a frame may only look. */
export function ActivityFeedContentViewer() {
  const t = useTranslate();
  const { notificationId = '', frameId, ...params } = useRouteParams<'ActivityFeedContentViewer'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const close = useCloseScreen();
  const toast = useToast();
  const user = useSelector(selectUser);
  const isConnected = useSelector(selectIsConnected);
  const { entry, photos, isLoading, reload } = useFeedPhotos(notificationId, frameId);
  // The hooks below have to run before the entry is there, so -1 fills in for the missing id.
  const playlistId = entry?.data?.playlistId ?? -1;
  const playlist = useSelector((state: RootState) => selectPlaylist(state)[playlistId]);
  const isMember = playlist !== undefined;
  const isOnFrame = useSelector((state: RootState) => playsOnFrame(state, playlistId, frameId));
  const slides = photos?.slides ?? noSlides;
  const { index, item, setIndex } = useViewerPosition(slides, 0, { closesWhenEmpty: false });

  const sharedPrefix = params.sourceType === 'shared-playlist-content' ? 'shared_' : '';
  const { overlay } = usePlaylistLikes({
    playlistId,
    playlistType: photos?.type,
    item,
    eventPrefix: params.hasLikeCount ? sharedPrefix : undefined,
    reload,
    showNotice: toast.brief,
  });
  // The service lets only members read the playlist itself.
  useEffect(() => {
    // Waits for both the membership and the photos, and runs again when either changes, since the
    // request carries the slides.
    if (!isMember || slides.length === 0) return;
    dispatch({ type: types.GET_PLAYLIST_LIKES, payload: { playlistId, slides } });
    dispatch({ type: types.GET_SOCIAL_NAMES });
  }, [dispatch, isMember, playlistId, slides]);
  // Runs on each return of the focus and not just on mounting, so the playlist is fresh after a
  // visit to another screen. The useCallback matters: a new function on each render would send the
  // request again each time.
  useFocusEffect(
    useCallback(() => {
      if (isMember) dispatch({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId } });
    }, [dispatch, isMember, playlistId]),
  );

  const snsComment = useSocialCaption(playlistId, isMember ? item : undefined);
  const editCaption = useEditCaption({ item, playlistId, snsComment, isOnline: () => isConnected });
  // The reload isn't awaited, so the notice and the closing don't wait for the feed's answer.
  const removalRows = useItemRemoval(playlistId, () => {
    void reload();
    toast.brief(t('contents.itemRemoved', { count: 1 }));
    close();
  });

  // Stands after the last hook, because an earlier return would change the number of hooks between
  // renders. An entry with a photo is still refused if the user is neither a member nor looking
  // through a frame.
  if (!entry || !item || !(isMember || isOnFrame)) return <MissingPhoto isLoading={isLoading} />;

  const isOwnItem = isOwnUpload(item, user);
  // An owned playlist lets a member remove any photo in it. Otherwise only the user's own upload
  // can go, and not if it was imported. For someone who sees the photo only through a frame this
  // has no effect, since the button that opens the sheet is hidden.
  const mayRemove = (isMember && isOwned(playlist)) || (isOwnItem && !isImported(item));
  return (
    <ContentViewer
      {...overlay}
      items={slides}
      index={index}
      onPageChange={setIndex}
      snsComment={snsComment}
      avatar={isOwnItem ? undefined : { fullName: entry.data?.actorName ?? '', avatarUrl: entry.avatar?.url }}
      backButtonIcon="arrow-left"
      hasIndexCounter
      keepsOverlayOnZoom
      isMoreButtonHidden={!isMember}
      isLikeButtonHidden={!isMember}
      isDownloadButtonHidden={!isMember}
      onPressClose={params.shouldGoBackToActivity ? () => navigation.returnTo('Activity') : undefined}
      onPressMore={() =>
        openViewerSheet(
          navigation,
          [isOwnItem && editCaption, ...removalRows(item, mayRemove)],
          <FeedSheetHeader entry={entry} />,
        )
      }
      downloadEvent={DOWNLOAD_FROM_PLAYLIST_ANALYTICS}
    />
  );
}
