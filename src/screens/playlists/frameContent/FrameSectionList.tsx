/*
 * Stacks a frame's playlists in one scroll view and mounts only the sections near the screen.
 * useGridScroll supplies the top row, from which the range from and to is derived; it selects the
 * sections, limits their cells and goes back to useFrameSections through setView. Folding runs
 * from a section's header through toggleSection into the same hook, which supplies the sections to
 * draw.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useGridScroll } from '@/components/contentList/useGridScroll';
import { PageFooter } from '@/components/paging/PageFooter';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { FrameSection } from './FrameSection';
import { COLUMNS, heightOf } from './frameSections';
import { PaginationLoading } from './PaginationLoading';
import { useFrameSections } from './useFrameSections';

/** Rows beyond each edge that are ready when a finger brings them in. */
const SPARE_ROWS = 4;

/** The playlists of a frame one under the other; only what is around the screen exists. */
export function FrameSectionList({ frameId }: { frameId: number }) {
  const { width, height } = useSafeAreaFrame();
  // The height of the safe area frame stands in until onLayout reports the list's own.
  const [viewHeight, setViewHeight] = useState(height);
  const cellSize = width / COLUMNS;
  const shape = useMemo(() => ({ columns: COLUMNS, cellWidth: cellSize, cellHeight: cellSize }), [cellSize]);
  const { sections, hasMore, hasFailed, retry, toggle, refreshing, refresh, setView } = useFrameSections(
    frameId,
    cellSize,
  );
  const gridHeight = heightOf(sections);
  const list = useAnimatedRef<Animated.ScrollView>();
  const scroll = useSharedValue(0);
  const header = useSharedValue(0);
  const { topRow, onScroll } = useGridScroll({
    scroll,
    header,
    endHeight: gridHeight,
    viewHeight,
    cellHeight: cellSize,
    threshold: 0,
  });
  // With cells of 100, a view of 800 and topRow 10, the range is 600 to 2300. The extra + 1 makes
  // up for a top row that is partly scrolled away, so four full rows remain spare below.
  const from = (topRow - SPARE_ROWS) * cellSize;
  const to = (topRow + 1 + SPARE_ROWS) * cellSize + viewHeight;
  // The range moves in whole rows, so the hook hears of a new row or size and not of every scroll
  // event.
  useEffect(() => setView({ from, to }), [setView, from, to]);

  function toggleSection(playlistId: number) {
    // A header that is pressed where it sticks stays under the finger.
    const top = sections.find(section => section.playlistId === playlistId)?.top ?? 0;
    // Folding a section with top 500 from offset 2000 goes back to 500 first; otherwise the list
    // would shrink above the offset and later playlists would slide under the finger.
    if (scroll.value > top) list.current?.scrollTo({ y: top, animated: false });
    toggle(playlistId);
  }

  // The sections are absolutely placed and give their parent no height, so the inner view is set
  // to the full gridHeight; without it there would be nothing to scroll.
  return (
    <Animated.ScrollView
      ref={list}
      testID="frameSections"
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      onScroll={onScroll}
      scrollEventThrottle={1}
      onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
    >
      <View style={{ height: gridHeight }}>
        {sections
          .filter(section => section.top <= to && section.top + section.height >= from)
          .map(section => (
            <FrameSection
              key={section.playlistId}
              frameId={frameId}
              section={section}
              shape={shape}
              from={from}
              to={to}
              scroll={scroll}
              onToggleHide={toggleSection}
            />
          ))}
      </View>
      <View style={hasMore ? styles.loading : styles.end}>
        {hasMore && (hasFailed ? <PageFooter status="failed" onRetry={retry} /> : <PaginationLoading />)}
      </View>
    </Animated.ScrollView>
  );
}

/**
 * With nothing more to load the footer is empty room, which lets the last rows be scrolled well up
 * from the bottom edge.
 */
const styles = StyleSheet.create({ loading: { height: 150 }, end: { height: 300 } });
