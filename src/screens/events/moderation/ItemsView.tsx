/*
 * Lays out a guest's pictures in one list component, either as a grid or as a single column. The
 * view mode settles columns, margin and height first, and the cell size is derived from these. The
 * list and the pictures share those numbers, so they must be changed together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContentList } from '@/components/contentList/ContentList';
import type { CensoredContent } from '@/core/records/eventRecords';
import { color } from '@/kit/theme/colorPalette';
import { ContributorItemEmpty } from './ContributorItemEmpty';
import { GuestPicture } from './GuestPicture';

const GAP = 1;
const LIST_HEIGHT = 327;

interface ItemsViewProps<Item> {
  items: readonly Item[];
  isGrid: boolean;
  /**
   * Counts in grid mode; the list view always has one column. The count in use is also the list's
   * key, so a different one mounts the list afresh.
   */
  gridColumns: number;
  /** Cells of the grid are squares without it. */
  gridHeight?: number;
  gridMargin?: number;
  /** Lies over a picture. */
  renderControls?: (item: Item) => ReactNode;
  onPress?: (index: number) => void;
  onError?: (item: Item) => void;
}

/** A guest's pictures as a grid, or one under the other. */
export function ItemsView<Item extends CensoredContent>(props: ItemsViewProps<Item>) {
  const { items, isGrid, gridColumns, gridHeight, gridMargin = 0, renderControls, onPress, onError } = props;
  const { bottom } = useSafeAreaInsets();
  const window = useWindowDimensions();
  if (items.length === 0) return <ContributorItemEmpty />;
  const columns = isGrid ? gridColumns : 1;
  const margin = isGrid ? gridMargin : 0;
  // Each cell has a gap on both sides, which is taken off after the division: a window of 390 with
  // three columns and no margin gives 390 / 3 - 2 = 128. The height handed to the list adds the
  // gap back, so a square cell counts as 130.
  const width = (window.width - 2 * margin) / columns - 2 * GAP;
  const height = isGrid ? (gridHeight ?? width) : LIST_HEIGHT;
  return (
    <ContentList
      key={columns}
      data={items}
      numColumns={columns}
      margin={margin}
      cellHeight={height + 2 * GAP}
      keyExtractor={item => String(item.eventCensoredContentId)}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <GuestPicture item={item} width={width} height={height} onError={() => onError?.(item)} />
          {renderControls?.(item)}
        </View>
      )}
      onPress={onPress}
      ListFooterComponent={<View style={{ height: bottom }} />}
    />
  );
}

const styles = StyleSheet.create({ cell: { margin: GAP, backgroundColor: color.grey100 } });
