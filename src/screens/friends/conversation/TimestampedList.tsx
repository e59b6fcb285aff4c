import { memo, useCallback, useRef, useState } from 'react';
import { FlatList, PixelRatio, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { FriendActivity } from '@/core/records/friendRecords';
import { Spinner } from '@/kit/display/Spinner';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { connectivity } from '@/platform/connectivity';
import { screenHeight } from '@/platform/screenSize';
import { selectLanguageCode } from '@/state/selectors';
import { ActivityListItem, type ActivityListItemProps } from './ActivityListItem';

interface TimestampedListProps
  extends Pick<ActivityListItemProps, 'fullName' | 'avatarUrl' | 'onMediaItemPress'> {
  /** Newest first */
  data: FriendActivity[];
  /** Settles when the request has ended, however it did. */
  loadOlder: () => Promise<void>;
}

const BATCH = PixelRatio.get() === 1 ? 10 : 19;

const keyOf = ({ timestamp }: FriendActivity) => String(timestamp);

/** A conversation, which opens at its newest entry and reaches back as far as the user drags it. */
export const TimestampedList = memo(function TimestampedList(props: TimestampedListProps) {
  const { data, loadOlder, fullName, avatarUrl, onMediaItemPress } = props;
  const languageCode = useSelector(selectLanguageCode) ?? '';
  const largeText = useLargeText();
  const [refreshing, setRefreshing] = useState(false);
  const isAsking = useRef(false);
  const isScrolling = useRef(false);

  async function refreshData() {
    if (isAsking.current) return;
    isAsking.current = true;
    if (await connectivity.isInternetReachable()) {
      setRefreshing(true);
      await loadOlder();
      setRefreshing(false);
    }
    isAsking.current = false;
  }

  const renderItem = useCallback(
    ({ item }: { item: FriendActivity }) => (
      <ActivityListItem
        activity={item}
        {...{ fullName, avatarUrl, languageCode, largeText, onMediaItemPress }}
      />
    ),
    [fullName, avatarUrl, languageCode, largeText, onMediaItemPress],
  );
  // Nothing but the user moves this list, and a wheel begins no drag.
  const noteScrolling = (isOn: boolean) => () => {
    isScrolling.current = isOn;
  };

  return (
    <FlatList
      inverted
      testID="conversation"
      data={data}
      keyExtractor={keyOf}
      renderItem={renderItem}
      initialNumToRender={BATCH}
      // Few rows at a time, so that no frame waits for them.
      maxToRenderPerBatch={3}
      updateCellsBatchingPeriod={16}
      windowSize={7}
      showsVerticalScrollIndicator={false}
      onScroll={noteScrolling(true)}
      onMomentumScrollEnd={noteScrolling(false)}
      onEndReachedThreshold={0.5}
      onEndReached={() => isScrolling.current && void refreshData()}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refreshData()} />}
      ListFooterComponent={
        // Of one height in both states: a list that grew would report its end again.
        <View style={styles.footer}>
          {refreshing && <LegacyTText tl="common.loading" textStyle="subhead" color="textGrey" />}
          {refreshing && <Spinner size="small" />}
        </View>
      }
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The list stands on its head: its start is at the bottom.
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: screenHeight * 0.09 },
  footer: { height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
