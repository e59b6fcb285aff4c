/*
 * Holds which page of the Photos tab is open and keeps the chips, the pager and the route's wishes
 * in step. Taps and wishes go through `setFilter`, which stores the tag and moves the pager; a
 * swipe comes back through `onPageSelected` and stores the tag alone. The header and the pages
 * share one scroll value, and the header learns the filter from the context. Until the playlists
 * are loaded a spinner takes the place of everything.
 */
import { memo, useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { ViewPager, type ViewPagerHandle } from '@/components/paging/ViewPager';
import { useIsPastFirstRender } from '@/components/useIsPastFirstRender';
import { Spinner } from '@/kit/display/Spinner';
import { useRouteParams } from '@/navigation/navigation';
import { screenWidth } from '@/platform/screenSize';
import { selectIsShowAddPhotoTutorialOverlay, selectIsShowPlusButton } from '@/state/selectors';
import type { PlaylistHandlers } from '../cards/playlistCardProps';
import { AddPhoto } from './AddPhoto';
import { AlbumTagList } from './AlbumTagList';
import { PhotosHeader } from './PhotosHeader';
import { PlaylistItem } from './PlaylistItem';
import { PlaylistTagList } from './PlaylistTagList';
import { PlaylistFilter, type PlaylistTag, playlistFilters } from './playlistFilters';
import { selectIsNewcomer, selectPlaylistPages } from './playlistPages';
import { useRefresh } from './useRefresh';

interface PageProps extends PlaylistHandlers {
  tag: PlaylistTag;
  scroll: SharedValue<number>;
}

const keyOf = String;
/** Somebody without any album has nothing to filter. */
const newcomerPages: readonly PlaylistTag[] = ['all', 'legacy'];

/**
 * `memo` compares the handlers one by one, as they are spread into props, so they have to be
 * stable for a page to be spared.
 */
const PlaylistPage = memo(function PlaylistPage({ tag, scroll, ...handlers }: PageProps) {
  const { onPressMore, onPressPlaylist } = handlers;
  // The pages hold ids, not records, and each card selects its own record. "legacy" is mapped to
  // "all" for the lookup only: `PlaylistList` draws that page with `AlbumTagList`.
  const ids = useSelector(selectPlaylistPages)?.[tag === 'legacy' ? 'all' : tag] ?? [];
  const pull = useRefresh();
  const renderItem = useCallback(
    (id: number) => <PlaylistItem id={id} onPressMore={onPressMore} onPressPlaylist={onPressPlaylist} />,
    [onPressMore, onPressPlaylist],
  );
  return (
    <PlaylistTagList tag={tag} data={ids} renderItem={renderItem} keyOf={keyOf} scroll={scroll} {...pull} />
  );
});

/** The chips of the Photos tab and the pages that they open. */
export function PlaylistList(handlers: PlaylistHandlers) {
  const isLoaded = useSelector(selectPlaylistPages) !== undefined;
  const pages = useSelector(selectIsNewcomer) ? newcomerPages : playlistFilters;
  // The bubble about the first photos needs the button to point at.
  const isPointedAt = useSelector(selectIsShowAddPhotoTutorialOverlay);
  const hasPlusButton = useSelector(selectIsShowPlusButton) || isPointedAt;
  const areAlbumsShown = useIsPastFirstRender();

  const pager = useRef<ViewPagerHandle>(null);
  const scroll = useSharedValue(0);
  const [chosen, setTag] = useState<PlaylistTag>('all');
  // The choice is checked against the pages of this render. If "shared" was chosen and the person
  // becomes a newcomer, `filter` is "all" at once, without an effect or a second render.
  const filter = pages.includes(chosen) ? chosen : 'all';
  const [size, setSize] = useState<{ width: number; height: number }>();

  /** A browser gives a hidden page no size; taking that for a new one would build the lists anew. */
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.width > 0) setSize({ width: layout.width, height: layout.height });
  }
  // Accepts undefined, as the pager's index may have no entry in `pages`. Setting the scroll value
  // to 0 hides the line under the header for the page that opens.
  const show = useCallback(
    (tag: PlaylistTag | undefined) => {
      if (!tag) return;
      setTag(tag);
      scroll.value = 0;
    },
    [scroll],
  );
  // A tag without a page is dropped before anything changes. The tag is stored before the pager
  // moves, so the chip does not wait for the animation; without a mounted pager, it is stored
  // alone and decides the initial page later.
  const setFilter = useCallback(
    (tag: PlaylistTag, animated?: boolean) => {
      const index = pages.indexOf(tag);
      if (index < 0) return;
      show(tag);
      pager.current?.scrollToIndex(index, animated);
    },
    [show, pages],
  );
  // Without the memo, each render here would hand the chips and pages a new context value and
  // render them again.
  const context = useMemo(() => ({ filter, setFilter }), [filter, setFilter]);

  // The time behind the bar makes a repeated wish for the same page a new one.
  const wish = useRouteParams<'Photos'>().redirectFilter;
  // An effect event sees the current `pages` and `setFilter` without making the effect depend on
  // them; otherwise a change of pages would repeat an old wish. An unknown name finds no page and
  // does nothing.
  const jumpTo = useEffectEvent((name: string | undefined) => {
    const tag = pages.find(page => page === name);
    if (tag) setFilter(tag, false);
  });
  // A wish such as "shared|17" opens "shared". The dependency is the whole string, so "shared|18"
  // runs the effect again.
  useEffect(() => jumpTo(wish?.split('|')[0]), [wish]);

  // This return has to stay below all hooks, which React needs in the same order at every render.
  if (!isLoaded) {
    return (
      <View style={styles.loading}>
        <Spinner />
      </View>
    );
  }
  // Before the first layout the key uses the screen's width, so a measured width equal to it keeps
  // the pager. Going from 390 to 844 builds a new one, which starts at the place of `filter`. A
  // change of height alone passes a new `pageSize` and keeps the key.
  return (
    <PlaylistFilter value={context}>
      <PhotosHeader scroll={scroll} />
      <View testID="playlistPages" style={styles.pages} onLayout={measure}>
        <ViewPager
          // Another width or other pages move the open one; it is found again by its place.
          key={`${size?.width ?? screenWidth} ${pages.length}`}
          ref={pager}
          initialRenderIndex={pages.indexOf(filter)}
          data={pages}
          keyExtractor={tag => tag}
          pageSize={size}
          onPageSelected={index => show(pages[index])}
          renderPage={tag => {
            // These albums come from a selector of their own as whole records and open another
            // screen, so the playlist handlers are not passed on.
            if (tag === 'legacy') return <AlbumTagList scroll={scroll} />;
            return <PlaylistPage tag={tag} scroll={scroll} {...handlers} />;
          }}
        />
        {hasPlusButton && areAlbumsShown && <AddPhoto />}
      </View>
    </PlaylistFilter>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pages: { flex: 1 },
});
