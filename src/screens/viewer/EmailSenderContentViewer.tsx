/*
 * Shows the slides that one sender has mailed, picked from the store by the address in the route.
 * On opening it asks for the playlists, this sender's requests and the social names, and renders
 * again as the store fills. Likes depend on the email playlist: until the store has it, the like
 * button is hidden and no loader for likes is passed on.
 */
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { DOWNLOAD_FROM_PLAYLIST_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { ownEntry } from '@/core/ownEntry';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { useRouteParams } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { selectEmailPlaylist } from '@/state/viewer/contentViewerSelectors';
import { ContentViewer } from './ContentViewer';
import { useLikeWindow } from './likes/useLikeWindow';
import { usePlaylistLikes } from './likes/usePlaylistLikes';
import { isShared } from './playlist/itemRights';
import { useOnceOpen } from './useOnceOpen';
import { useViewerPosition } from './useViewerPosition';

/**
 * One array for the whole module: a new one on each render would look like changed items to hooks
 * that compare by reference.
 */
const noSlides: PlaylistSlide[] = [];

/** What one sender has mailed to the user's frames: to look at, like and save. */
export function EmailSenderContentViewer() {
  const { index: initialIndex = 0, email = '' } = useRouteParams<'EmailSenderContentViewer'>();
  const dispatch = useAppDispatch();
  const items =
    useSelector((state: RootState) => ownEntry(state.emailShield.requestsByUser, email)?.slides) ?? noSlides;
  const playlist = useSelector(selectEmailPlaylist);
  const { index, item, setIndex } = useViewerPosition(items, initialIndex);

  const reload = () => dispatch({ type: types.GET_PLAYLISTS });
  // Hooks can't be called conditionally, so -1 takes the place of the id while there is no
  // playlist.
  const { overlay, loadLikes } = usePlaylistLikes({
    playlistId: playlist?.id ?? -1,
    playlistType: playlist?.type,
    item,
    eventPrefix: isShared(playlist) ? 'shared_' : '',
    reload,
  });
  useLikeWindow({ items, index, load: playlist && loadLikes });
  useOnceOpen(() => {
    reload();
    dispatch({ type: types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER, payload: { email } });
    dispatch({ type: types.GET_SOCIAL_NAMES });
  });

  return (
    <ContentViewer
      {...overlay}
      items={items}
      index={index}
      onPageChange={setIndex}
      isMoreButtonHidden
      isLikeButtonHidden={!playlist}
      downloadEvent={DOWNLOAD_FROM_PLAYLIST_ANALYTICS}
    />
  );
}
