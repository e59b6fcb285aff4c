import { deepEqual } from 'fast-equals';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  SectionList,
  type SectionListData,
  type SectionListProps,
} from 'react-native';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { connectivity } from '@/platform/connectivity';

interface PageResponse {
  content?: readonly unknown[];
}

/** Without arguments: the first page, or the whole list. The callback says that the page has arrived. */
export type LoadPage = (
  page?: number,
  numPerPage?: number,
  callback?: (response?: PageResponse) => void,
) => void;

interface OwnProps {
  getData: LoadPage;
  /** The host is loading. */
  loading: boolean;
  /** The host loads page after page as the end comes near. */
  asyncData?: boolean;
  hasMore?: boolean;
  numPerPage?: number;
  onRefresh?: () => void;
}

type Fixed = 'onRefresh' | 'refreshing' | 'refreshControl' | 'onEndReached' | 'sections' | 'data';

export type PaginationScrollProps<Item> = OwnProps &
  (
    | (Omit<FlatListProps<Item>, Fixed> & { hasSections?: false; data?: readonly Item[] })
    | (Omit<SectionListProps<Item>, Fixed> & {
        hasSections: true;
        sections?: readonly SectionListData<Item>[];
      })
  );

/** Handlers are new at every render of the host and always do the same; rows may show what their host knows. */
function showTheSame(before: object, after: object): boolean {
  const values = new Map(Object.entries(before));
  return Object.entries(after).every(([name, value]) => {
    if (name === 'renderItem') return value === values.get(name);
    return typeof value === 'function' || deepEqual(value, values.get(name));
  });
}

// Wrapped, the lists forget that they can hold any type of row.
const Rows = memo(FlatList, showTheSame) as unknown as typeof FlatList;
const Sections = memo(SectionList, showTheSame) as unknown as typeof SectionList;

/** A long list that loads itself, again when it is pulled down, and more of it near its end. */
export function PaginationScroll<Item>(props: PaginationScrollProps<Item>) {
  const { getData, loading, asyncData = false, hasMore = false, numPerPage = 20, onRefresh, ...rest } = props;
  const [refreshing, setRefreshing] = useState(false);
  const isRefreshing = useRef(false);
  const page = useRef(1);
  const lacksNext = useRef(false);
  const content = 'sections' in rest ? rest.sections : 'data' in rest ? rest.data : undefined;

  const loadFirst = useEffectEvent(() => getData());
  useEffect(() => loadFirst(), []);
  const showRefreshing = (isRunning: boolean) => {
    isRefreshing.current = isRunning;
    setRefreshing(isRunning);
  };
  const refresh = useLastingCallback(async () => {
    if (isRefreshing.current) return;
    showRefreshing(true);
    if (!(await connectivity.isInternetReachable())) {
      showRefreshing(false);
      return;
    }
    page.current = 1;
    if (onRefresh) onRefresh();
    else getData(1, numPerPage);
  });
  const loadNext = useLastingCallback(() => {
    lacksNext.current = true;
    if (!asyncData || !hasMore || isRefreshing.current) return;
    const next = page.current + 1;
    getData(next, numPerPage, () => {
      page.current = next;
      lacksNext.current = false;
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a host may answer at once and never say that it loads
  useEffect(() => {
    if (loading) return;
    const wasRefreshing = isRefreshing.current;
    showRefreshing(false);
    // The list reports its end once for each length, so a page that never came would not be asked for again.
    if (wasRefreshing && lacksNext.current) loadNext();
  }, [loading, content]);

  const shared = {
    onEndReached: loadNext,
    refreshControl: <RefreshControl refreshing={refreshing} onRefresh={refresh} />,
    onEndReachedThreshold: 2,
    initialNumToRender: 8,
    maxToRenderPerBatch: 3,
    scrollIndicatorInsets: { right: 1 },
  };
  if (rest.hasSections) return <Sections {...rest} {...shared} sections={rest.sections ?? []} />;
  return <Rows {...rest} {...shared} data={rest.data ?? []} />;
}
