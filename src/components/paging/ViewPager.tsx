import { deepEqual } from 'fast-equals';
import {
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { FlatList, type FlatListProps, useWindowDimensions, View } from 'react-native';
import { isBrowser } from '@/platform/os';

export interface ViewPagerHandle {
  /** Unless told otherwise, only the way to a neighbouring page is animated. */
  scrollToIndex(index: number, animated?: boolean): void;
}

type OwnProps =
  'data' | 'renderItem' | 'horizontal' | 'pagingEnabled' | 'getItemLayout' | 'initialScrollIndex';

interface ViewPagerProps<Item> extends Omit<FlatListProps<Item>, OwnProps> {
  data: readonly Item[];
  renderPage: (item: Item, index: number) => ReactElement;
  /** Told the page after each swipe, jump and change of the list, even when it is the same page. */
  onPageSelected?: (index: number) => void;
  initialRenderIndex?: number;
  pageSize?: { width: number; height: number };
  ref?: Ref<ViewPagerHandle>;
}

/** A browser does not say when a swipe has come to rest. */
const RESTING = 100;

/** One item a page, swiped sideways; only the pages around the shown one exist. */
export function ViewPager<Item>(props: ViewPagerProps<Item>) {
  const { data, renderPage, onPageSelected, initialRenderIndex = 0, pageSize, ref, ...rest } = props;
  const window = useWindowDimensions();
  const { width, height } = pageSize ?? window;
  const list = useRef<FlatList<Item>>(null);
  const index = useRef(initialRenderIndex);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  // An emptied list leaves the pages as they were until its holder goes away.
  const [pages, setPages] = useState(data);
  if (data !== pages && data.length > 0 && !deepEqual(data, pages)) setPages(data);

  function select(next: number) {
    index.current = next;
    onPageSelected?.(next);
  }

  function scrollToIndex(next: number, animated = Math.abs(next - index.current) < 2) {
    list.current?.scrollToOffset({ offset: next * width, animated });
    select(next);
  }
  useImperativeHandle(ref, () => ({ scrollToIndex }));

  const first = useRef({ pages, width });
  const keepPage = useEffectEvent(() => scrollToIndex(Math.min(index.current, pages.length - 1), false));
  useEffect(() => {
    if (first.current.pages !== pages || first.current.width !== width) keepPage();
  }, [pages, width]);
  useEffect(() => () => clearTimeout(pause.current), []);

  const settle = (offset: number) => select(Math.round(offset / width));
  return (
    <FlatList
      showsHorizontalScrollIndicator={false}
      // A page's dialog with a field lies within the list, too, which would take the first press on its buttons.
      keyboardShouldPersistTaps="handled"
      windowSize={3}
      initialNumToRender={1}
      maxToRenderPerBatch={2}
      {...rest}
      ref={list}
      data={pages}
      horizontal
      pagingEnabled
      initialScrollIndex={initialRenderIndex}
      getItemLayout={(_, place) => ({ length: width, offset: width * place, index: place })}
      renderItem={({ item, index: place }) => (
        <View style={{ width, height }}>{renderPage(item, place)}</View>
      )}
      onMomentumScrollEnd={({ nativeEvent }) => settle(nativeEvent.contentOffset.x)}
      scrollEventThrottle={16}
      onScroll={event => {
        rest.onScroll?.(event);
        if (!isBrowser) return;
        const offset = event.nativeEvent.contentOffset.x;
        clearTimeout(pause.current);
        pause.current = setTimeout(() => settle(offset), RESTING);
      }}
    />
  );
}
