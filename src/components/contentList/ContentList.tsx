import { type ReactElement, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type RefreshControlProps, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { GridCell } from './GridCell';
import { drawnRows, rowCount } from './gridRows';
import { useGridScroll } from './useGridScroll';

export interface ContentListProps<Item> {
  data: readonly Item[];
  renderItem: (info: { item: Item }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  numColumns?: number;
  /** Cells are squares unless this is given. */
  cellHeight?: number;
  style?: StyleProp<ViewStyle>;
  /** Another value redraws every cell. */
  extraData?: unknown;
  ListEmptyComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  refreshControl?: ReactElement<RefreshControlProps>;
  onMomentumScrollEnd?: () => void;
  /** May come again and again while the end is near. */
  onEndReached?: () => void;
  /** How near, in heights of the list. */
  onEndReachedThreshold?: number;
  /** Set to where the list is, on the UI thread. */
  scroll?: SharedValue<number>;
  /** The room above the first row, for a header that lies over the list. */
  listHeaderHeight?: SharedValue<number>;
  selectMode?: boolean;
  dragMode?: boolean;
  /** A tap outside both modes. */
  onPress?: (index: number) => void;
  /** A swipe begins; outside the select mode, too. */
  onSelectStart?: (index: number, previous: number, indices: number[]) => void;
  /** `indices` are the cells passed since `previous`, the one under the finger first. */
  onSelect?: (index: number, previous: number, indices: number[]) => void;
  onSelectEnd?: () => void;
  onDragStart?: (index: number) => void;
  onDragEnd?: (from: number, to: number) => void;
}

/** A grid of cells of one size, of which only those around the screen exist. */
export function ContentList<Item>(props: ContentListProps<Item>) {
  const { data, renderItem, keyExtractor, numColumns = 3, extraData, onPress, selectMode, dragMode } = props;
  const { width, height } = useSafeAreaFrame();
  const [viewHeight, setViewHeight] = useState(height);
  const cellWidth = width / numColumns;
  const cellHeight = props.cellHeight ?? cellWidth;
  const shape = useMemo(
    () => ({ columns: numColumns, cellWidth, cellHeight }),
    [numColumns, cellWidth, cellHeight],
  );
  const gridHeight = rowCount(data.length, shape) * cellHeight;

  const ownScroll = useSharedValue(0);
  const ownHeader = useSharedValue(0);
  const scroll = props.scroll ?? ownScroll;
  const header = props.listHeaderHeight ?? ownHeader;
  const headerRoom = useAnimatedStyle(() => ({ height: header.value }));
  const list = useAnimatedRef<Animated.ScrollView>();
  const { topRow, onScroll, onMomentumScrollEnd } = useGridScroll({
    scroll,
    header,
    gridHeight,
    viewHeight,
    cellHeight,
    onEndReached: props.onEndReached,
    threshold: props.onEndReachedThreshold ?? 0.5,
    onRest: props.onMomentumScrollEnd,
  });

  // New items at the top push the rows down; the list goes with them, and the photos on the screen stay.
  const before = useRef({ data, topRow });
  useLayoutEffect(() => {
    const { data: old, topRow: oldRow } = before.current;
    before.current = { data, topRow };
    const [oldFirst] = old;
    if (old === data || oldRow <= 0 || oldFirst === undefined) return;
    const key = keyExtractor(oldFirst, 0);
    const added = data.findIndex((item, index) => keyExtractor(item, index) === key);
    const rows = Math.floor(added / numColumns);
    if (rows > 0) list.current?.scrollTo({ y: scroll.value + rows * cellHeight, animated: false });
  });

  const { first, end } = drawnRows(topRow, viewHeight, data.length, shape);
  const cells = data.slice(first * numColumns, end * numColumns);
  return (
    <Animated.ScrollView
      ref={list}
      testID="contentList"
      style={props.style}
      refreshControl={props.refreshControl}
      onScroll={onScroll}
      scrollEventThrottle={1}
      onMomentumScrollEnd={onMomentumScrollEnd}
      onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
    >
      <Animated.View style={headerRoom} />
      {data.length === 0 ? (
        props.ListEmptyComponent
      ) : (
        <View style={{ height: gridHeight }}>
          {cells.map((item, place) => {
            const index = first * numColumns + place;
            return (
              <GridCell
                key={keyExtractor(item, index)}
                item={item}
                index={index}
                shape={shape}
                renderItem={renderItem}
                extraData={extraData}
                onPress={selectMode || dragMode ? undefined : onPress}
              />
            );
          })}
        </View>
      )}
      {props.ListFooterComponent}
    </Animated.ScrollView>
  );
}
