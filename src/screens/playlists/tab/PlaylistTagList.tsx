import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { PlusButtonState } from '@/components/plusButtonState';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { PlaylistFilter, type PlaylistTag } from '@/screens/playlists/shared/playlistFilters';
import { COVER_ROW_HEIGHT } from '@/screens/playlists/shared/thumbnailStyles';
import { EmptyPage } from './EmptyPage';
import { EmptyPlaylist } from './EmptyPlaylist';

/** The space under the last card, where the plus button floats. */
export const listBottomPadding = 80;
/** How far the cards move until the line under the header is all there. */
export const LINE_SHOWN = 30;

interface PlaylistTagListProps<Item> {
  tag: PlaylistTag;
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  keyOf: (item: Item) => string;
  /** How far the open page is scrolled. */
  scroll: SharedValue<number>;
  refreshing: boolean;
  onRefresh: () => void;
  /** The plus button adds to these albums. */
  canAdd?: boolean;
}

/** One page of the Photos tab. */
export function PlaylistTagList<Item>(props: PlaylistTagListProps<Item>) {
  const { tag, data, renderItem, keyOf, scroll, refreshing, onRefresh, canAdd = true } = props;
  const isActive = useContext(PlaylistFilter).filter === tag;
  const { setIsShowPlusButton } = useContext(PlusButtonState);
  const hasPlus = canAdd && data.length > 0;
  useEffect(() => {
    if (isActive) setIsShowPlusButton(hasPlus);
  }, [isActive, hasPlus, setIsShowPlusButton]);

  const onScroll = useAnimatedScrollHandler(event => {
    // Further down the line stays as it is, and nothing needs to be drawn anew.
    if (isActive) scroll.value = Math.min(Math.max(event.contentOffset.y, 0), LINE_SHOWN);
  });
  return (
    // The pages beside the open one exist for swiping only.
    <View aria-hidden={!isActive} style={styles.page}>
      <Animated.FlatList
        data={data as Item[]}
        renderItem={({ item }) => <>{renderItem(item)}</>}
        keyExtractor={keyOf}
        getItemLayout={(_, index) => ({
          length: COVER_ROW_HEIGHT,
          offset: COVER_ROW_HEIGHT * index,
          index,
        })}
        initialNumToRender={4}
        maxToRenderPerBatch={10}
        windowSize={7}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={color.blue} />
        }
      />
      {data.length === 0 && (tag === 'all' ? <EmptyPlaylist /> : <EmptyPage tag={tag} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: listBottomPadding },
});
