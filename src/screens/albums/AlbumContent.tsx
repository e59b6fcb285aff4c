/*
 * Shows an album's pictures in a collapsible list with paging, selection and deletion. The album
 * comes from the store by id, while `useAlbumPages` supplies the loading, refreshing and footer.
 * Selection is shared through a context, so thumbnails and the delete button read it without
 * props. Both the album sheet and the delete button work through the one handle of
 * `AlbumActionsComponent`, which asks for confirmation and sends the request.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { SelectContext } from '@/components/contentList/selectContext';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import { DELETE_ALBUM_CONTENT, GET_ALBUMS } from '@/core/actionTypes';
import type { AlbumPicture } from '@/core/records/albumRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { screenWidth } from '@/platform/screenSize';
import { UploadStrip } from '@/screens/upload/shared/UploadStrip';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { selectAlbum } from '@/state/viewer/contentViewerSelectors';
import { AlbumAddButton } from './AlbumAddButton';
import { AlbumCountLine } from './AlbumCountLine';
import { AlbumDeleteButton } from './AlbumDeleteButton';
import { AlbumActionsComponent, type AlbumActionsHandle } from './shared/AlbumActionsComponent';
import { AlbumContentThumbnail } from './shared/AlbumContentThumbnail';
import { AlbumEmpty } from './shared/AlbumEmpty';
import { albumTitle } from './shared/albumTitle';
import { CollapsibleHeader } from './shared/CollapsibleHeader';
import { useAlbumSelection } from './shared/useAlbumSelection';
import { useAlbumSheet } from './shared/useAlbumSheet';
import { useAlbumPages } from './useAlbumPages';

/**
 * One shared array, so that `content` keeps its identity between renders while the album is not
 * there. A literal in the component would look like new data each time.
 */
const noPictures: AlbumPicture[] = [];
/** Three rows. */
const NEAR_TOP = screenWidth;

/** The pictures of one cloud album. A push may turn the open screen to another album, which starts afresh. */
export function AlbumContent() {
  const { albumId = -1 } = useRouteParams<'AlbumContent'>();
  // The key makes React mount a new `OpenAlbum` when the id changes. Going from album 5 to album 7
  // thus drops the selection, scroll position and paging state of album 5.
  return <OpenAlbum key={albumId} albumId={albumId} />;
}

function OpenAlbum({ albumId }: { albumId: number }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const toast = useToast();
  const album = useSelector((state: RootState) => selectAlbum(state, albumId));
  useCloseWhenGone(!!album, { type: GET_ALBUMS }, 'playlists.playlistNoLongerExists');
  const isConnected = useSelector(selectIsConnected);
  // `count` is the album's own total and may exceed `content.length` while later pages are still
  // to come.
  const { content = noPictures, count = 0 } = album ?? {};
  const scroll = useSharedValue(0);
  const { selection, selectMode, ...select } = useAlbumSelection();
  // Passed as a function because `scroll` changes without a render, so the value must be read when
  // asked for. On a screen 390 wide, an offset of 400 answers true and one of 300 false, unless
  // pictures are being selected.
  const pages = useAlbumPages(albumId, () => selectMode || scroll.value > NEAR_TOP);
  const host = useRef<AlbumActionsHandle>(null);
  const openSheet = useAlbumSheet(host);

  function openViewer(index: number) {
    // Drops a tap that arrives when another screen already has the focus, such as the second of a
    // quick double tap.
    if (!navigation.isFocused()) return;
    navigation.navigate('AlbumContentViewer', {
      index,
      contentGroupId: albumId,
      feature: album?.feature,
    });
  }
  function deleteChosen() {
    // The ids are taken once, before the confirmation, so the toast counts exactly what was sent.
    // With three chosen it reports three, whatever the selection is by then.
    const itemIds = select.chosenIds();
    // Select mode ends only on success. After a refusal the selection stays, and the user can try
    // again without choosing anew.
    const onSuccess = () => {
      toast.say(t('contents.itemDeleted', { count: itemIds.length }));
      select.leave();
    };
    host.current?.doAction({ type: DELETE_ALBUM_CONTENT, albumId, itemIds }, { onSuccess });
  }
  // Keeps the same function until select mode changes. Which pictures are chosen is left out on
  // purpose: it reaches the cells through the context.
  const renderItem = useCallback(
    ({ item }: { item: AlbumPicture }) => (
      <AlbumContentThumbnail item={item} selectMode={selectMode} withLiking />
    ),
    [selectMode],
  );

  // After a failed load with a connection the empty notice is withheld, as the album may well have
  // pictures. Offline it still shows and is told the reason.
  const canRetry = pages.hasFailed && isConnected;
  // The context must enclose both the list and the bottom button. Until the album is in the store,
  // the title and count line are left out, the empty notice counts as loading, and the right icon
  // does nothing.
  return (
    <SelectContext value={selection}>
      <SafeAreaViewFixed edges={['top']} style={styles.page}>
        <CollapsibleHeader
          title={album && albumTitle(t, album)}
          subtitle={() => album && <AlbumCountLine count={count} />}
          count={count}
          data={content}
          renderItem={renderItem}
          scroll={scroll}
          fetchData={pages.startOver}
          onRefresh={pages.refresh}
          loadMoreData={pages.loadMore}
          hasMore={pages.pages.hasNext}
          outdated={pages.pages.outdated}
          onEndReachedThreshold={pages.nearness(3)}
          selectMode={selectMode}
          toggleSelectModePressed={select.leave}
          rightIconPress={() => album && openSheet(album, select.enter)}
          onPress={openViewer}
          onSelectStart={index => content[index] && select.toggle(content[index].id)}
          ListEmptyComponent={
            canRetry ? null : (
              <AlbumEmpty isConnected={isConnected} loading={!album || !!album.meta?.loading} count={count} />
            )
          }
          ListFooterComponent={pages.footer}
        >
          <AlbumActionsComponent ref={host} route="AlbumtContentV2" />
          <UploadStrip hasButton />
          {selectMode ? <AlbumDeleteButton onPress={deleteChosen} /> : <AlbumAddButton albumId={albumId} />}
        </CollapsibleHeader>
      </SafeAreaViewFixed>
    </SelectContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
