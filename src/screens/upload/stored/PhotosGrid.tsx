/*
 * Lays out an album's pictures as tappable cells and leaves the loading to the pager that the
 * caller passes in. The pager supplies the next page at the list's end, the restart on a pull and
 * the footer. Picks are not handed down: each cell looks itself up in the store, while a press
 * goes back to the caller, which decides what it means. In select mode the cells act as
 * checkboxes, otherwise as buttons.
 */
import { type ReactElement, useCallback, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ContentList } from '@/components/contentList/ContentList';
import { VideoDuration } from '@/components/contentList/thumbnailMarks';
import { useLargeText } from '@/components/shownState';
import { decodeText } from '@/core/decodeText';
import type { AlbumPicture } from '@/core/records/albumRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import type { useAlbumPager } from '@/screens/albums/shared/useAlbumPager';
import type { RootState } from '@/state/rootState';

const HOUR_S = 3600;

/**
 * Picks the address for a cell. The Dropbox test comes first, so such a picture never uses its
 * micro thumbnail.
 */
function gridThumbnail({ thumbnailUrl, microThumbnailUrl = '' }: AlbumPicture) {
  // Dropbox URLs reach us escaped once too often.
  if (thumbnailUrl?.includes('dropbox')) return decodeText(thumbnailUrl);
  // The marker has to stand after the first character. A missing micro address became an empty
  // string above, gives -1 here and falls back to `thumbnailUrl`.
  return microThumbnailUrl.indexOf('MICRO_THUMBNAIL') > 0 ? microThumbnailUrl : thumbnailUrl;
}

interface CellProps {
  picture: AlbumPicture;
  index: number;
  selectMode: boolean;
  onPress: (picture: AlbumPicture) => void;
}

/** Reads its mark from the pick list itself, so that a tap re-renders one cell. */
function Cell({ picture, index, selectMode, onPress }: CellProps) {
  const t = useTranslate();
  const { id, caption, filename, rotation = 0, videoUrl, videoDuration = 0 } = picture;
  // The selector returns a boolean, so a change to the pick list re-renders just the cells whose
  // answer flips. Returning the list or the pick would lose that.
  const isPicked = useSelector(({ albums }: RootState) =>
    albums.tempSelectedContents.some(pick => pick.id === id),
  );
  const largeText = useLargeText();
  const press = useGuardedPress(() => onPress(picture), { wait: 600, restarts: true });
  return (
    <TouchableOpacity
      accessibilityRole={selectMode ? 'checkbox' : 'button'}
      aria-checked={selectMode ? isPicked : undefined}
      accessibilityLabel={caption || filename || t('contents.Photo')}
      testID={`thumb${index}`}
      activeOpacity={0.7}
      onPress={press}
      onLongPress={press}
      style={styles.cell}
    >
      <KitImage
        source={{ uri: gridThumbnail(picture) }}
        withProgress
        resizeMode="cover"
        priority="low"
        transform={[{ rotate: `${rotation}deg` }]}
        style={styles.picture}
      />
      {!!videoUrl && (
        <VideoDuration
          videoDuration={videoDuration % HOUR_S}
          textStyle={largeText ? 'callout' : 'caption2'}
        />
      )}
      {selectMode && isPicked && (
        <View style={styles.mark}>
          <LumoraIcon name="checkbox-circle-on" testID="Selected" color="blue" size={24} />
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * List keys are strings, and ids must be unique within the album or cells would be mixed up.
 */
const keyOf = ({ id }: AlbumPicture) => String(id);

interface PhotosGridProps {
  data: AlbumPicture[];
  pager: ReturnType<typeof useAlbumPager>;
  selectMode: boolean;
  /** The cells keep the first one, so it has to look up the state when it runs. */
  onPressContent: (picture: AlbumPicture) => void;
  ListEmptyComponent: ReactElement | null;
}

/** Three columns of an album's pictures that load page after page. */
export function PhotosGrid(props: PhotosGridProps) {
  const { data, pager, selectMode, ListEmptyComponent } = props;
  // Set by a pull and not cleared, as `isStartingOver` ends the spinner. Until the first pull it
  // keeps the spinner away while the screen loads by itself.
  const [isPulled, setIsPulled] = useState(false);
  // The arrow is needed because `useState` calls a function that it is given; the bare handler
  // would run during render. Holding the first handler keeps `renderItem` stable when the parent
  // renders again.
  const [onPress] = useState(() => props.onPressContent);
  const renderItem = useCallback(
    ({ item, index }: { item: AlbumPicture; index: number }) => (
      <Cell picture={item} index={index} selectMode={selectMode} onPress={onPress} />
    ),
    [selectMode, onPress],
  );
  function refresh() {
    setIsPulled(true);
    pager.startOver();
  }
  return (
    <ContentList
      data={data}
      keyExtractor={keyOf}
      renderItem={renderItem}
      outdated={pager.pages.outdated}
      onEndReached={pager.loadMore}
      onEndReachedThreshold={pager.nearness(2)}
      refreshControl={<RefreshControl refreshing={isPulled && pager.isStartingOver} onRefresh={refresh} />}
      ListEmptyComponent={ListEmptyComponent}
      ListFooterComponent={pager.footer}
    />
  );
}

/**
 * A padding of 1 around each picture leaves a gap of 2 between neighbours.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, padding: 1 },
  picture: { flex: 1, backgroundColor: color.mistBlue03 },
  mark: { position: 'absolute', top: 4, right: 4, borderRadius: 12, backgroundColor: color.white },
});
