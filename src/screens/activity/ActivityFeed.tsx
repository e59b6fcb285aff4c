import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { TimeInterval } from '@/components/clock/TimeInterval';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { seenNotificationFeed } from '@/core/notifications/badgeDocuments';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useTabPress } from '@/navigation/useTabPress';
import { analytics } from '@/platform/analytics';
import { markSeen } from '@/platform/graphqlClient';
import { dispatchPromise } from '@/state/dispatchPromise';
import { selectIsConnected, selectUnseenNotificationFeed } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { ActivityList } from './ActivityList';

/** The Activity tab: what others have sent, said and shared. */
export function ActivityFeed() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isConnected = useSelector(selectIsConnected);
  const unseen = useSelector(selectUnseenNotificationFeed);
  useTabPress(() => analytics.logAction('activity_feed'));

  const isRead = useRef(false);
  const badge = useRef(unseen);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what failed is tried again with the tab and the connection
  useEffect(() => {
    const hasTurned = badge.current !== unseen;
    badge.current = unseen;
    // The badge goes on with something new, and off when that has been seen.
    if (hasTurned ? !unseen : isRead.current) return;
    isRead.current = false;
    const note = () => {
      isRead.current = true;
    };
    dispatchPromise({ type: types.GET_ACTIVITY_FEED }, dispatch).then(note, () => undefined);
  }, [dispatch, unseen, isFocused, isConnected]);
  useEffect(() => {
    if (isFocused && unseen) markSeen(seenNotificationFeed());
  }, [isFocused, unseen]);

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <NText tl="common.activity" typeScale="heading2NotoSans" role="heading" style={styles.title} />
      <TimeInterval active={isFocused}>
        <ActivityList />
      </TimeInterval>
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  // The title stands on one line with those of the other tabs.
  title: { minHeight: 56, paddingTop: 12, paddingHorizontal: 16 },
});
