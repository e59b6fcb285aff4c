import { useFocusEffect } from '@react-navigation/native';
import { Children, type ReactElement, type ReactNode, useCallback, useEffectEvent } from 'react';
import { FlatList, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useDispatchRefreshControl } from '@/components/loader/useDispatchRefreshControl';
import type { Action } from '@/core/action';
import { screenHeight } from '@/platform/screenSize';

const REFRESH_AFTER_FOCUS_MS = 1500;

interface PeopleListProps extends Pick<ScrollViewProps, 'onScroll'> {
  /** One child for each row: there may be hundreds, and those far away are not rendered. */
  children: ReactNode;
  /** Loads the people: on a pull, and a moment after each time the screen comes to the front. */
  request: Action;
  /** Stays above the rows while they scroll. */
  header?: ReactNode;
  /** Keeps the list in its place, unseen and untouched. */
  hide?: boolean;
  spaceBelow?: number;
}

const renderRow = ({ item }: { item: ReactElement }) => item;

/** The scrolling column of the members of an album, a frame, a gift or an event. */
export function PeopleList(props: PeopleListProps) {
  const { request, header, hide = false, spaceBelow = 0, onScroll, children } = props;
  const [refreshControl, refresh] = useDispatchRefreshControl(request);
  const refreshNow = useEffectEvent(() => refresh());
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(refreshNow, REFRESH_AFTER_FOCUS_MS);
      return () => clearTimeout(timer);
    }, []),
  );
  return (
    <View aria-hidden={hide} style={[styles.fill, hide && styles.hidden]}>
      {header}
      <FlatList
        data={Children.toArray(children) as ReactElement[]}
        keyExtractor={({ key }) => String(key)}
        renderItem={renderRow}
        initialNumToRender={15}
        windowSize={7}
        refreshControl={refreshControl}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={styles.fill}
        contentContainerStyle={[styles.content, { paddingBottom: spaceBelow }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  content: { minHeight: screenHeight / 2 },
});
