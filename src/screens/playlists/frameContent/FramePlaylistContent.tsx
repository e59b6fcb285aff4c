import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { ContentList } from '@/components/contentList/ContentList';
import { useShownPlaylist } from '@/components/contentList/contentScreen';
import { useTextsVersion } from '@/components/shownState';
import { GET_PLAYLIST_CONTENT } from '@/core/actionTypes';
import { EMAIL_PLAYLIST } from '@/core/playlists/playlistConstants';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import i18n from '@/i18n/i18n';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCreateSelectFramePlaylistById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { keyOfEntry, renderEntry } from './ContentThumbnail';
import { FramePlaylistHeader } from './FramePlaylistHeader';
import { PaginationLoading } from './PaginationLoading';

const PAGE_SIZE = 50;
const TITLE_ROOM = 100;

const keyExtractor = (item: PlaylistSlide, index: number) => keyOfEntry(item) ?? String(index);

/** One playlist as it plays on a frame; it is somebody else's, to be looked at only. */
export function FramePlaylistContent() {
  const { playlistId = -1, frameId = -1 } = useRouteParams<'FramePlaylistContent'>();
  useTextsVersion();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { page = {}, slides } = useShownPlaylist(playlistId);
  const record = useSelector(useCreateSelectFramePlaylistById({ frameId, playlistId }));
  const { offset = 0, hasNext = false, type } = page;
  const [refreshing, setRefreshing] = useState(false);
  const scroll = useSharedValue(0);
  const titleRoom = useSharedValue(TITLE_ROOM);

  const load = useCallback(
    (from: number, size: number, settle?: () => void) =>
      dispatch({
        type: GET_PLAYLIST_CONTENT,
        payload: { frameId, playlistId, offset: from, size, resolve: settle, reject: settle },
      }),
    [dispatch, frameId, playlistId],
  );
  const loadWhatIsHeld = useEffectEvent(() => load(0, offset || PAGE_SIZE));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a push may turn the screen to another playlist
  useEffect(() => void loadWhatIsHeld(), [load]);

  const held = slides.length;
  // A list that does not hold what came before its offset is read anew, or a stretch would be missing.
  const loadMore = useCallback(
    () => (held === offset ? load(offset, PAGE_SIZE) : load(0, held + PAGE_SIZE)),
    [load, held, offset],
  );
  function refresh() {
    setRefreshing(true);
    load(0, PAGE_SIZE, () => setRefreshing(false));
  }
  function openViewer(initialIndex: number) {
    if (!keyOfEntry(slides[initialIndex]) || !navigation.isFocused()) return;
    navigation.push('FramePlaylistContentViewer', { playlistId, initialIndex, frameId });
  }

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <FramePlaylistHeader
        playlistId={playlistId}
        frameId={frameId}
        title={
          type === EMAIL_PLAYLIST
            ? i18n.t('emailShield.emailedPhotos')
            : (page.playlist_name ?? page.name ?? '')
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
        onEndReached={hasNext ? loadMore : undefined}
        onEndReachedThreshold={3}
        refreshControl={
          <RefreshControl refreshing={refreshing} onRefresh={refresh} progressViewOffset={TITLE_ROOM} />
        }
        ListFooterComponent={hasNext ? <PaginationLoading /> : null}
      />
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
