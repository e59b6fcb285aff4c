/*
 * Gathers what the general ContentViewer needs to show a playlist: its items and position, likes,
 * caption, owner title and the action sheet. Items come from the playlist's slides, or from the
 * route in view-only mode; the current item then drives the caption, details, likes and rights.
 * Rights are worked out when the sheet opens, not on each render.
 */
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { DOWNLOAD_FROM_PLAYLIST_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { FAVORITE, NORMAL } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { connectivity } from '@/platform/connectivity';
import { ContentViewer } from '@/screens/viewer/ContentViewer';
import { useOnceOpen } from '@/screens/viewer/useOnceOpen';
import { useViewerPosition } from '@/screens/viewer/useViewerPosition';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { useLikeWindow } from '../likes/useLikeWindow';
import { usePlaylistLikes } from '../likes/usePlaylistLikes';
import { useShowDetails } from '../useShowDetails';
import { openViewerSheet } from '../viewerAction';
import { ContentOwnerTitle } from './ContentOwnerTitle';
import { isShared, itemRights } from './itemRights';
import { useEditCaption } from './useEditCaption';
import { useItemRemoval } from './useItemRemoval';
import { useLikeTodo } from './useLikeTodo';
import { usePlaylistPages } from './usePlaylistPages';
import { useSocialCaption } from './useSocialCaption';

/** The viewer of a playlist whose first item to show is there. */
export function PlaylistViewer({ playlistId }: { playlistId: number }) {
  const t = useTranslate();
  const params = useRouteParams<'PlaylistContentViewer'>();
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const navigation = useAppNavigation();
  const { playlist, slides, pages } = usePlaylistPages(playlistId);
  // The route's type goes before that of the stored playlist, and NORMAL covers the case that
  // neither is known.
  const playlistType = params.playlistType ?? playlist?.type ?? NORMAL;
  const isViewOnly = params.mode === 'view_only';
  // In view-only mode the list is fixed by the route, and a missing one counts as empty. Paging
  // props and the loading of likes are left out below for the same mode, since both belong to the
  // playlist's own slides.
  const items = isViewOnly ? (params.contributorsContent ?? []) : slides;
  const { index, item, setIndex } = useViewerPosition(items, params.index ?? 0);

  const reload = () => dispatch({ type: types.GET_PLAYLISTS });
  // The prefix is worked out from the sharing data, so a playlist without any sharing entries gets
  // none.
  const eventPrefix = isShared(playlist) ? 'shared_' : '';
  const { overlay, loadLikes } = usePlaylistLikes({ playlistId, playlistType, item, eventPrefix, reload });
  useLikeWindow({
    items,
    index,
    grows: playlist?.type === FAVORITE,
    load: isViewOnly ? undefined : loadLikes,
  });
  const noteLike = useLikeTodo();
  // Opening the viewer refreshes the playlists and asks for the social names; the overlay shimmers
  // its like line while those names load.
  useOnceOpen(() => {
    reload();
    dispatch({ type: types.GET_SOCIAL_NAMES });
  });

  const snsComment = useSocialCaption(playlistId, item);
  const showDetails = useShowDetails(item?.dbId);
  // Wrapped in a function so that the connection is asked for at the press and not at the render.
  const isOnline = () => connectivity.isInternetReachable();
  const editCaption = useEditCaption({ item, playlistId, snsComment, isOnline });
  const removalRows = useItemRemoval(playlistId, () => toast.say(t('contents.itemRemoved', { count: 1 })));

  function openSheet() {
    if (!item) return;
    // The state is read at the press, so the user is current without a subscription. A playlist
    // that is not loaded counts as an empty object, which itemRights takes for an unshared and
    // therefore owned one.
    const { hasDetails, mayEditCaption, mayRemove } = itemRights(item, playlist ?? {}, getState().user);
    // A row that is not allowed enters the list as false, whereas the two removal rows are always
    // there and turn gray and disabled instead.
    openViewerSheet(navigation, [
      hasDetails && { testID: 'ShowDetails', tl: 'contents.showDetails', onPress: showDetails },
      mayEditCaption && editCaption,
      ...removalRows(item, mayRemove),
    ]);
  }

  return (
    <ContentViewer
      {...overlay}
      items={items}
      index={index}
      onPageChange={setIndex}
      {...(!isViewOnly && pages)}
      snsComment={snsComment}
      isViewOnly={isViewOnly}
      contentOwnerTitle={
        <ContentOwnerTitle
          ownerId={item?.userProfileId}
          playlistId={playlistId}
          playlistType={playlistType}
        />
      }
      changeLikeStatus={request => {
        // The request goes to the likes first; noteLike then runs for every change, a withdrawn
        // like included.
        overlay.changeLikeStatus(request);
        noteLike();
      }}
      mobileOnboarding={params.mobileOnboarding}
      onPressMore={openSheet}
      downloadEvent={DOWNLOAD_FROM_PLAYLIST_ANALYTICS}
    />
  );
}
