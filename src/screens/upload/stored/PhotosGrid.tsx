import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { VideoDuration } from '@/components/contentList/thumbnailMarks';
import { type LoadPage, PaginationScroll } from '@/components/paging/PaginationScroll';
import { useLargeText } from '@/components/shownState';
import { decodeText } from '@/core/decodeText';
import type { AlbumPicture } from '@/core/records/albumRecords';
import i18n from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { color } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';

const COLUMNS = 3;
const CONTENT_PAGE_SIZE = 50;
const HOUR_S = 3600;

function gridThumbnail({ thumbnailUrl, microThumbnailUrl = '' }: AlbumPicture) {
  // Dropbox URLs reach us escaped once too often.
  if (thumbnailUrl?.includes('dropbox')) return decodeText(thumbnailUrl);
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
  const { id, caption, filename, rotation = 0, videoUrl, videoDuration = 0 } = picture;
  const isPicked = useSelector(({ albums }: RootState) =>
    albums.tempSelectedContents.some(pick => pick.id === id),
  );
  const largeText = useLargeText();
  const side = useWindowDimensions().width / COLUMNS;
  const press = useGuardedPress(() => onPress(picture), { wait: 600, restarts: true });
  return (
    <TouchableOpacity
      accessibilityRole={selectMode ? 'checkbox' : 'button'}
      aria-checked={selectMode ? isPicked : undefined}
      accessibilityLabel={caption || filename || i18n.t('contents.Photo')}
      testID={`thumb${index}`}
      activeOpacity={0.7}
      onPress={press}
      onLongPress={press}
      style={[styles.cell, { width: side, height: side }]}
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

interface PhotosGridProps {
  data: AlbumPicture[];
  getData: LoadPage;
  hasMore: boolean;
  loading: boolean;
  selectMode: boolean;
  /** Cells keep the function that they were rendered with, so it has to look up the state when it runs. */
  onPressContent: (picture: AlbumPicture) => void;
  ListEmptyComponent: ReactElement;
}

/** Three columns of an album's pictures that load page after page. */
export function PhotosGrid({ selectMode, onPressContent, ...list }: PhotosGridProps) {
  const side = useWindowDimensions().width / COLUMNS;
  return (
    <PaginationScroll<AlbumPicture>
      {...list}
      asyncData
      numPerPage={CONTENT_PAGE_SIZE}
      numColumns={COLUMNS}
      keyExtractor={({ id }) => String(id)}
      getItemLayout={(_, row) => ({ length: side, offset: row * side, index: row })}
      renderItem={({ item, index }) => (
        <Cell picture={item} index={index} selectMode={selectMode} onPress={onPressContent} />
      )}
      contentContainerStyle={styles.grid}
    />
  );
}

const styles = StyleSheet.create({
  grid: { paddingBottom: 40 },
  cell: { padding: 1 },
  picture: { width: '100%', height: '100%', backgroundColor: color.mistBlue03 },
  mark: { position: 'absolute', top: 4, right: 4, borderRadius: 12, backgroundColor: color.white },
});
