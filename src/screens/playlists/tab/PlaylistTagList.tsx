import { type ReactElement, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  LinearTransition,
  type SharedValue,
  useAnimatedScrollHandler,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { PlusButtonState } from '@/components/plusButtonState';
import { useIsPastFirstRender } from '@/components/useIsPastFirstRender';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { COVER_ROW_HEIGHT } from '@/screens/playlists/shared/thumbnailStyles';
import { BrazeFooterCards } from '../banners/BrazeFooterCards';
import { ListHeaderComponent } from '../banners/ListHeaderComponent';
import { hasCards, useContentCards } from '../banners/useContentCards';
import { EmptyPage } from './EmptyPage';
import { EmptyPlaylist } from './EmptyPlaylist';
import { PlaylistFilter, type PlaylistTag } from './playlistFilters';
import { selectIsNewcomer } from './playlistPages';

/** The space under the last card, where the plus button floats. */
const listBottomPadding = 80;
/** How far the cards move until the line under the header is all there. */
export const LINE_SHOWN = 30;

const rowMove = LinearTransition.delay(120);

interface PlaylistTagListProps<Item> {
  tag: PlaylistTag;
  data: readonly Item[];
  renderItem: (item: Item) => ReactElement;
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
  const isNewcomer = useSelector(selectIsNewcomer) && tag === 'all';
  // Cards stand in for albums on an empty page, but not for the first steps or the word about older albums.
  const takesCards = !isNewcomer && (tag !== 'legacy' || data.length > 0);
  const showsCards = hasCards(useContentCards(tag)) && takesCards;
  const [hadCards, setHadCards] = useState(showsCards);
  if (showsCards && !hadCards) setHadCards(true);
  // The header stays behind its last card, to close in its own time.
  const hasCardRows = hadCards && takesCards;
  const isEmpty = data.length === 0 && !showsCards;
  const hasPlus = canAdd && !isEmpty;
  useEffect(() => {
    if (isActive) setIsShowPlusButton(hasPlus);
  }, [isActive, hasPlus, setIsShowPlusButton]);

  // The first card goes to the screen before the others are rendered, or any is measured for its moves.
  const isFilled = useIsPastFirstRender();
  const onScroll = useAnimatedScrollHandler(event => {
    // Further down the line stays as it is, and nothing needs to be re-rendered.
    if (isActive) scroll.value = Math.min(Math.max(event.contentOffset.y, 0), LINE_SHOWN);
  });
  return (
    // The pages beside the open one exist for swiping only.
    <View aria-hidden={!isActive} style={styles.page}>
      <Animated.FlatList
        data={data as Item[]}
        renderItem={({ item, index }) =>
          isFilled || index === 0 ? renderItem(item) : <View style={styles.gap} />
        }
        keyExtractor={keyOf}
        getItemLayout={(_, index) => ({
          length: COVER_ROW_HEIGHT,
          offset: COVER_ROW_HEIGHT * index,
          index,
        })}
        ListHeaderComponent={hasCardRows ? <ListHeaderComponent filter={tag} /> : null}
        ListFooterComponent={hasCardRows ? <BrazeFooterCards filter={tag} /> : null}
        initialNumToRender={4}
        maxToRenderPerBatch={10}
        windowSize={7}
        itemLayoutAnimation={isFilled ? rowMove : undefined}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={color.blue} />
        }
      />
      {/* By the second render the page has its own size, in which these words have their place. */}
      {isEmpty && isFilled && (isNewcomer ? <EmptyPlaylist /> : <EmptyPage tag={tag} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  gap: { height: COVER_ROW_HEIGHT },
  content: { paddingBottom: listBottomPadding },
});
