import { memo, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { ViewPager, type ViewPagerHandle } from '@/components/paging/ViewPager';
import { Spinner } from '@/kit/display/Spinner';
import { useRouteParams } from '@/navigation/navigation';
import { screenWidth } from '@/platform/screenSize';
import {
  PlaylistFilter,
  type PlaylistTag,
  playlistFilters,
} from '@/screens/playlists/shared/playlistFilters';
import { selectIsShowAddPhotoTutorialOverlay, selectIsShowPlusButton } from '@/state/selectors';
import type { PlaylistHandlers } from '../cards/playlistCardProps';
import { AddPhoto } from './AddPhoto';
import { AlbumTagList } from './AlbumTagList';
import { PhotosHeader } from './PhotosHeader';
import { PlaylistItem } from './PlaylistItem';
import { PlaylistTagList } from './PlaylistTagList';
import { selectPlaylistPages } from './playlistPages';
import { useRefresh } from './useRefresh';

interface PageProps extends PlaylistHandlers {
  tag: PlaylistTag;
  scroll: SharedValue<number>;
}

const keyOf = String;

const PlaylistPage = memo(function PlaylistPage({ tag, scroll, ...handlers }: PageProps) {
  const { onPressMore, onPressPlaylist } = handlers;
  const ids = useSelector(selectPlaylistPages)?.[tag === 'legacy' ? 'all' : tag] ?? [];
  const { refreshing, refresh } = useRefresh();
  const renderItem = useCallback(
    (id: number) => <PlaylistItem id={id} onPressMore={onPressMore} onPressPlaylist={onPressPlaylist} />,
    [onPressMore, onPressPlaylist],
  );
  return (
    <PlaylistTagList
      tag={tag}
      data={ids}
      renderItem={renderItem}
      keyOf={keyOf}
      scroll={scroll}
      refreshing={refreshing}
      onRefresh={refresh}
    />
  );
});

/** The chips of the Photos tab and the pages that they open. */
export function PlaylistList(handlers: PlaylistHandlers) {
  const isLoaded = useSelector(selectPlaylistPages) !== undefined;
  // The bubble about the first photos needs the button to point at.
  const isPointedAt = useSelector(selectIsShowAddPhotoTutorialOverlay);
  const hasPlusButton = useSelector(selectIsShowPlusButton) || isPointedAt;

  const pager = useRef<ViewPagerHandle>(null);
  const scroll = useSharedValue(0);
  const [filter, setTag] = useState<PlaylistTag>('all');
  const [size, setSize] = useState<{ width: number; height: number }>();

  const show = useCallback(
    (tag: PlaylistTag | undefined) => {
      if (!tag) return;
      setTag(tag);
      scroll.value = 0;
    },
    [scroll],
  );
  const setFilter = useCallback(
    (tag: PlaylistTag) => {
      const index = playlistFilters.indexOf(tag);
      if (index < 0) return;
      show(tag);
      pager.current?.scrollToIndex(index);
    },
    [show],
  );
  const context = useMemo(() => ({ filter, setFilter }), [filter, setFilter]);

  // The time behind the bar makes a repeated wish for the same page a new one.
  const wish = useRouteParams<'Photos'>().redirectFilter;
  useEffect(() => {
    if (wish) setFilter(wish.split('|')[0] as PlaylistTag);
  }, [wish, setFilter]);

  if (!isLoaded) {
    return (
      <View style={styles.loading}>
        <Spinner />
      </View>
    );
  }
  return (
    <PlaylistFilter value={context}>
      <PhotosHeader scroll={scroll} />
      <View
        testID="playlistPages"
        style={styles.pages}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      >
        <ViewPager
          // Another width moves all pages; the open one is found again by its place.
          key={size?.width ?? screenWidth}
          ref={pager}
          initialRenderIndex={playlistFilters.indexOf(filter)}
          data={playlistFilters}
          keyExtractor={tag => tag}
          pageSize={size}
          onPageSelected={index => show(playlistFilters[index])}
          renderPage={tag => {
            if (tag === 'legacy') return <AlbumTagList scroll={scroll} />;
            return <PlaylistPage tag={tag} scroll={scroll} {...handlers} />;
          }}
        />
        {hasPlusButton && <AddPhoto />}
      </View>
    </PlaylistFilter>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pages: { flex: 1 },
});
