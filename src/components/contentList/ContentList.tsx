import { type ReactElement, useDeferredValue, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type RefreshControlProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { isBrowser } from '@/platform/os';
import { DragOverlay } from './DragOverlay';
import { ComingCell, GridCell } from './GridCell';
import { drawnRows, rowCount } from './gridRows';
import { useHoldScroll } from './holdScroll';
import { useGridScroll } from './useGridScroll';
import { useGridSwipe } from './useGridSwipe';

export interface ContentListProps<Item> {
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  numColumns?: number;
  /** Cells are squares unless this is given. */
  cellHeight?: number;
  /** On either side of the grid. */
  margin?: number;
  style?: StyleProp<ViewStyle>;
  /** Another value re-renders every cell. */
  extraData?: unknown;
  ListEmptyComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  refreshControl?: ReactElement<RefreshControlProps>;
  onMomentumScrollEnd?: () => void;
  /** May come again and again while the end is near. */
  onEndReached?: () => void;
  /** How near, in heights of the list. */
  onEndReachedThreshold?: number;
  /** So many items at the end are shown already, but do not count: the list ends before them. */
  outdated?: number;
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

const FIRST_ROWS = 2;

/** A grid of cells of one size, of which only those around the screen exist. */
export function ContentList<Item>(props: ContentListProps<Item>) {
  const {
    data,
    renderItem,
    keyExtractor,
    numColumns = 3,
    extraData,
    selectMode = false,
    dragMode = false,
  } = props;
  const { onPress, onSelectStart, onSelect, onSelectEnd, onDragStart, onDragEnd } = props;
  const { width, height } = useSafeAreaFrame();
  const [viewHeight, setViewHeight] = useState(height);
  const { margin = 0 } = props;
  const cellWidth = (width - 2 * margin) / numColumns;
  const cellHeight = props.cellHeight ?? cellWidth;
  const shape = useMemo(
    () => ({ columns: numColumns, cellWidth, cellHeight }),
    [numColumns, cellWidth, cellHeight],
  );
  const gridHeight = rowCount(data.length, shape) * cellHeight;
  const endHeight = rowCount(data.length - (props.outdated ?? 0), shape) * cellHeight;

  // The first pictures go to the screen before the rows beneath them are rendered, or more is asked for.
  const isFilled = useDeferredValue(data.length > 0, false);

  const ownScroll = useSharedValue(0);
  const ownHeader = useSharedValue(0);
  const scroll = props.scroll ?? ownScroll;
  const header = props.listHeaderHeight ?? ownHeader;
  const headerRoom = useAnimatedStyle(() => ({ height: header.value }));
  const list = useAnimatedRef<Animated.ScrollView>();
  const { topRow, onScroll, onMomentumScrollEnd } = useGridScroll({
    scroll,
    header,
    endHeight,
    viewHeight,
    cellHeight,
    onEndReached: isFilled ? props.onEndReached : undefined,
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

  const [carried, setCarried] = useState<Item>();
  const { gesture, isHeld, ...swipe } = useGridSwipe({
    selectMode,
    dragMode,
    count: data.length,
    shape,
    scroll,
    header,
    viewHeight,
    list,
    onSelectStart,
    onSelect,
    onSelectEnd,
    onDragStart(index) {
      setCarried(data[index]);
      onDragStart?.(index);
    },
    onDragEnd,
  });
  const grid = useRef<View>(null);
  useHoldScroll(grid, isHeld);

  // The cells keep one handler for good, or each change of the screen would render them all.
  const press = useLastingCallback((index: number) => {
    if (!selectMode) return onPress?.(index);
    onSelectStart?.(index, -1, [index]);
    onSelectEnd?.();
  });
  const isPressable = selectMode ? !!onSelectStart : !dragMode && !!onPress;

  const { first, end } = drawnRows(topRow, viewHeight, data.length, shape);
  const last = isFilled ? end : Math.min(end, first + FIRST_ROWS);
  const cellViews = data.slice(first * numColumns, last * numColumns).map((item, place) => {
    const index = first * numColumns + place;
    const key = keyExtractor(item, index);
    return (
      <GridCell
        key={key}
        id={key}
        item={item}
        index={index}
        total={data.length}
        shape={shape}
        renderItem={renderItem}
        extraData={extraData}
        onPress={isPressable ? press : undefined}
        isChoice={selectMode && !!onSelectStart}
        onMove={dragMode && !isBrowser ? onDragEnd : undefined}
        isPlain={!onPress && !onSelectStart && !onDragStart}
      />
    );
  });
  const comingCells = data.slice(last * numColumns, end * numColumns).map((item, place) => {
    const index = last * numColumns + place;
    return <ComingCell key={keyExtractor(item, index)} index={index} shape={shape} />;
  });
  return (
    <View style={[styles.frame, props.style]}>
      <Animated.ScrollView
        ref={list}
        testID="contentList"
        refreshControl={props.refreshControl}
        onScroll={onScroll}
        scrollEventThrottle={1}
        onMomentumScrollEnd={onMomentumScrollEnd}
        // In a browser a covered page has no height.
        onLayout={({ nativeEvent }) => setViewHeight(held => nativeEvent.layout.height || held)}
      >
        <Animated.View style={headerRoom} />
        {data.length === 0 && props.ListEmptyComponent}
        <GestureDetector gesture={gesture} touchAction="pan-y">
          <View ref={grid} collapsable={false} style={{ height: gridHeight, marginHorizontal: margin }}>
            {cellViews}
            {comingCells}
          </View>
        </GestureDetector>
        {props.ListFooterComponent}
      </Animated.ScrollView>
      {dragMode && (
        <DragOverlay swipe={swipe} shape={shape} scroll={scroll} header={header}>
          {carried !== undefined && renderItem({ item: carried, index: data.indexOf(carried) })}
        </DragOverlay>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
