/*
 * Renders one playlist of the frame's list: a header that sticks while its section passes, and
 * only those grid cells that lie between from and to. The section arrives measured, with top in
 * the same coordinates as that range. A press on a loaded cell opens one of two viewers, depending
 * on whose playlist it is.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useStore } from 'react-redux';
import { GridCell } from '@/components/contentList/GridCell';
import type { GridShape } from '@/components/contentList/gridRows';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectPlaylist } from '@/state/selectors';
import { keyOfEntry, renderSectionEntry } from './ContentThumbnail';
import { FramePlaylistEmpty } from './FramePlaylistEmpty';
import { FramePlaylistSectionHeader } from './FramePlaylistSectionHeader';
import type { Section } from './frameSections';
import { isAnotherUsers } from './isAnotherUsers';
import { StickyHeader } from './StickyHeader';

interface FrameSectionProps {
  frameId: number;
  section: Section;
  shape: GridShape;
  /** Only the cells between these two heights of the list exist. */
  from: number;
  to: number;
  scroll: SharedValue<number>;
  onToggleHide: (playlistId: number) => void;
}

export function FrameSection({ frameId, section, shape, from, to, scroll, onToggleHide }: FrameSectionProps) {
  const { playlistId, page, count, length, top, height, headerHeight, isHidden } = section;
  const navigation = useAppNavigation();
  const { getState } = useStore<RootState>();
  // The store is read at the moment of the press, so the handler stays the same when the state
  // changes and cells do not get a new onPress.
  const openViewer = useCallback(
    (index: number) => {
      if (!navigation.isFocused()) return;
      if (isAnotherUsers(getState(), frameId, playlistId)) {
        return navigation.push('FramePlaylistContentViewer', { playlistId, initialIndex: index, frameId });
      }
      const playlistType = selectPlaylist(getState())[playlistId]?.type;
      navigation.push('PlaylistContentViewer', { index, contentGroupId: playlistId, playlistType });
    },
    [navigation, getState, frameId, playlistId],
  );

  // Row at a height of the list, negative above the first one. With top 500, a header of 60 and
  // cells of 100, a y of 790 gives 2.3 and so row 2.
  const rowAt = (y: number) => Math.floor((y - top - headerHeight) / shape.cellHeight);
  const first = Math.max(0, rowAt(from) * shape.columns);
  // The + 1 takes in the whole last row: with 3 columns and to in row 4, end is 15, or length if
  // that is less.
  const end = isHidden ? 0 : Math.min(length, (rowAt(to) + 1) * shape.columns);
  // A folded section, or one out of range, yields no cells.
  const cells = Array.from({ length: Math.max(0, end - first) }, (_, place) => {
    const index = first + place;
    const item = page?.slides?.[index];
    // An item that is only counted has no key yet; its cell goes by index and cannot be pressed.
    const key = keyOfEntry(item);
    return (
      <GridCell
        key={key ?? index}
        item={item}
        index={index}
        total={length}
        shape={shape}
        renderItem={renderSectionEntry}
        onPress={key ? openViewer : undefined}
      />
    );
  });
  // travel is the furthest the header can move without leaving its section. The hint needs a count
  // of exactly 0, so an unknown count does not pass for an empty playlist.
  return (
    <View style={[styles.section, { top, height }]}>
      <StickyHeader scroll={scroll} top={top} travel={height - headerHeight}>
        <FramePlaylistSectionHeader
          playlistId={playlistId}
          frameId={frameId}
          height={headerHeight}
          isHidden={isHidden}
          onToggleHide={onToggleHide}
        />
      </StickyHeader>
      <View style={styles.body}>
        {count === 0 && !isHidden ? <FramePlaylistEmpty playlistId={playlistId} /> : cells}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ section: { position: 'absolute', left: 0, right: 0 }, body: { flex: 1 } });
