/*
 * Shows one playlist of a frame as a grid under a title that moves with the scrolling. The first
 * page is fetched through load on mount and on pull to refresh, later ones through the pager, and
 * the slides are read back from the store. A failed load also refetches the frames and the frame's
 * playlists, the two lists that the useCloseWhenGone calls watch. The shared value scroll links
 * the grid to the header.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { ContentList } from '@/components/contentList/ContentList';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import { GET_FRAMES, GET_PLAYLIST_CONTENT, GET_SHARED_FRAME_PLAYLISTS } from '@/core/actionTypes';
import { kindOf } from '@/core/failure';
import { CONTENT_PAGE_SIZE, EMAIL_PLAYLIST } from '@/core/playlists/playlistConstants';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useShownPlaylist } from '@/screens/playlists/shared/contentScreen';
import { usePlaylistPager } from '@/screens/playlists/shared/usePlaylistPager';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectFrame, selectFramePlaylist, useCreateSelectFramePlaylistById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { keyOfEntry, renderEntry } from './ContentThumbnail';
import { FramePlaylistHeader } from './FramePlaylistHeader';
import { PaginationLoading } from './PaginationLoading';

/**
 * Serves both as the room above the grid and as the offset of the refresh spinner, so the two stay
 * in step.
 */
const TITLE_ROOM = 100;

/**
 * A slide with neither id is keyed by its position.
 */
const keyExtractor = (item: PlaylistSlide, index: number) => keyOfEntry(item) ?? String(index);

/** One playlist as it plays on a frame; it is somebody else's, to be looked at only. */
export function FramePlaylistContent() {
  const { playlistId = -1, frameId = -1 } = useRouteParams<'FramePlaylistContent'>();
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  // The empty page stands in until the store has one; the title is then an empty string, unless
  // the type says otherwise, and no loading footer shows.
  const { page = {}, slides } = useShownPlaylist(playlistId);
  const record = useSelector(useCreateSelectFramePlaylistById({ frameId, playlistId }));
  const hasFrame = useSelector((state: RootState) => !!selectFrame(state)[frameId]);
  // The record may come from the user's own list, which tells nothing about the frame.
  const isOnFrame = useSelector((state: RootState) => !!selectFramePlaylist(state)[frameId]?.[playlistId]);
  const { hasNext, type } = page;
  const [refreshing, setRefreshing] = useState(false);
  const scroll = useSharedValue(0);
  const titleRoom = useSharedValue(TITLE_ROOM);

  // Fetches from offset 0. Called without arguments, as on mount, it reports a failure only by the
  // refetches; refresh passes settle to stop its spinner and onFailure to raise a toast.
  const load = useCallback(
    (settle?: () => void, onFailure?: (reason: unknown) => void) => {
      // settle runs here as well as on resolve, so the spinner stops whichever way the request
      // ends.
      function reject(reason: unknown) {
        settle?.();
        onFailure?.(reason);
        // The album or the frame may have been taken away; the page closes when its list lacks it.
        dispatch({ type: GET_FRAMES });
        dispatch({ type: GET_SHARED_FRAME_PLAYLISTS, payload: { framePk: frameId } });
      }
      dispatch({
        type: GET_PLAYLIST_CONTENT,
        payload: { frameId, playlistId, offset: 0, size: CONTENT_PAGE_SIZE, resolve: settle, reject },
      });
    },
    [dispatch, frameId, playlistId],
  );
  // load keeps its identity until an id changes, so ordinary re-renders do not fetch again, while
  // another playlist or frame does.
  useEffect(() => load(), [load]);
  const pager = usePlaylistPager({ playlistId, frameId, page, size: CONTENT_PAGE_SIZE });
  // Each with its own list: a notification may open the page before the frames have come.
  useCloseWhenGone(hasFrame, { type: GET_FRAMES });
  useCloseWhenGone(
    isOnFrame,
    { type: GET_SHARED_FRAME_PLAYLISTS, payload: { framePk: frameId } },
    'playlists.playlistNoLongerExists',
  );

  function refresh() {
    setRefreshing(true);
    const settle = () => setRefreshing(false);
    // A refused request raises no toast, as the refetches in reject can close the page with its
    // own message.
    load(settle, reason => kindOf(reason) !== 'refused' && toast.fail(reason));
  }
  function openViewer(initialIndex: number) {
    // A slide that is not loaded has nothing to open. The focus check drops a second tap made
    // while the viewer is already being pushed.
    if (!keyOfEntry(slides[initialIndex]) || !navigation.isFocused()) return;
    navigation.push('FramePlaylistContentViewer', { playlistId, initialIndex, frameId });
  }

  // The pager's failure footer comes before the loading one, so a failed page does not look as if
  // it were still on its way.
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <FramePlaylistHeader
        playlistId={playlistId}
        frameId={frameId}
        title={
          type === EMAIL_PLAYLIST ? t('emailShield.emailedPhotos') : (page.playlist_name ?? page.name ?? '')
        }
        owner={record?.friendName || record?.firstLastName || ''}
        type={type}
        scroll={scroll}
      />
      <ContentList
        data={slides}
        renderItem={renderEntry}
        keyExtractor={keyExtractor}
        scroll={scroll}
        listHeaderHeight={titleRoom}
        onPress={openViewer}
        outdated={page.outdated}
        onEndReached={pager.loadMore}
        onEndReachedThreshold={pager.nearness(3)}
        refreshControl={
          <RefreshControl refreshing={refreshing} onRefresh={refresh} progressViewOffset={TITLE_ROOM} />
        }
        ListFooterComponent={pager.hasFailed ? pager.footer : hasNext ? <PaginationLoading /> : null}
      />
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
