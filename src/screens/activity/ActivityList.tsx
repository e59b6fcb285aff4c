import { memo, useCallback, useContext, useMemo, useState } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { TimeIntervalContext } from '@/components/clock/TimeInterval';
import { useDispatchRefreshControl } from '@/components/loader/useDispatchRefreshControl';
import * as types from '@/core/actionTypes';
import type { ActivityFeedItem } from '@/core/records/activityRecords';
import { selectActivityFeedData } from '@/state/activity/activityFeedHooks';
import type { RootState } from '@/state/rootState';
import { ActivityEmpty } from './ActivityEmpty';
import { ActivityListLoading } from './ActivityListLoading';
import { NotificationItem } from './NotificationItem';
import { TimeGroupHeader } from './TimeGroupHeader';
import { sectionHeaders } from './timeSections';
import { useFeedPaging } from './useFeedPaging';
import { useOpenFeedItem } from './useOpenFeedItem';
import { useSteadyTop } from './useSteadyTop';

const keyOf = ({ notificationId }: ActivityFeedItem) => notificationId;
/** Two rows. */
const AWAY = 140;

export const ActivityList = memo(function ActivityList() {
  const [isAway, setIsAway] = useState(false);
  const items = useSteadyTop(useSelector(selectActivityFeedData), isAway);
  const { now } = useContext(TimeIntervalContext);
  const headers = useMemo(() => sectionHeaders(items, now), [items, now]);
  const openFeedItem = useOpenFeedItem();
  const loadMore = useFeedPaging();
  const hasFailed = useSelector((state: RootState) => !!state.activityFeed.meta.error);
  const footer = useMemo(() => <ActivityListLoading onRetry={loadMore} />, [loadMore]);
  const [refreshControl] = useDispatchRefreshControl({ type: types.GET_ACTIVITY_FEED_WITH_RESOLVE });

  const renderItem = useCallback<ListRenderItem<ActivityFeedItem>>(
    ({ item, index }) => {
      const section = headers.get(index);
      return (
        <>
          {section !== undefined && <TimeGroupHeader section={section} isFirst={index === 0} />}
          <NotificationItem item={item} onPressItem={openFeedItem} />
        </>
      );
    },
    [headers, openFeedItem],
  );
  return (
    <View style={styles.fill}>
      <FlatList
        // Rows that come into an empty list are rendered bit by bit, and it forgets to ask for more after the last.
        key={items.length === 0 ? 'empty' : 'filled'}
        testID="activityFeed"
        data={items}
        keyExtractor={keyOf}
        renderItem={renderItem}
        refreshControl={refreshControl}
        // The footer changes its height with a failure, which the list takes for a new end.
        onEndReached={() => hasFailed || loadMore()}
        onEndReachedThreshold={0.2}
        ListFooterComponent={footer}
        onScroll={({ nativeEvent }) => setIsAway(nativeEvent.contentOffset.y > AWAY)}
        scrollEventThrottle={100}
        windowSize={11}
        maxToRenderPerBatch={8}
        updateCellsBatchingPeriod={45}
      />
      {items.length === 0 && <ActivityEmpty />}
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
