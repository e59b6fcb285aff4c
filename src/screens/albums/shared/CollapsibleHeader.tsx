import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ContentList, type ContentListProps } from '@/components/contentList/ContentList';
import { ListThumbnailPlaceholder } from '@/components/contentList/ListThumbnailPlaceholder';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { useIsTransitionOver } from '@/components/useIsTransitionOver';
import { useTranslate } from '@/i18n/useTranslate';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { BAR_HEIGHT, CollapsibleTitle, TITLE_HEIGHT } from './CollapsibleTitle';

type OwnGridProps = 'keyExtractor' | 'refreshControl' | 'onEndReached' | 'listHeaderHeight' | 'dragMode';

interface CollapsibleHeaderProps<Item> extends Omit<ContentListProps<Item>, OwnGridProps> {
  title?: string;
  subtitle: () => ReactNode;
  /** How many items are expected. */
  count?: number;
  /** The close button of the select mode. */
  toggleSelectModePressed?: () => void;
  rightIconPress?: () => void;
  noRightIcon?: boolean;
  /** The first load; it waits for the page to have slid in. */
  fetchData?: () => void;
  /** Another function is called at once while the end is near. */
  loadMoreData?: () => void;
  hasMore?: boolean;
  onRefresh?: () => void;
  refreshing?: boolean;
  /** Lie over everything. */
  children?: ReactNode;
}

const GRID_TOP = 25;
const FADE_MS = 100;
const MOST_PLACEHOLDERS = 12;

const keyExtractor = ({ id }: { id?: string | number }, index: number) => String(id ?? `place ${index}`);

/** A screen of three columns of pictures, under a title that shrinks into the bar. */
export function CollapsibleHeader<Item extends { id?: string | number }>(
  props: CollapsibleHeaderProps<Item>,
) {
  const {
    title = '',
    subtitle,
    count = 1,
    toggleSelectModePressed,
    rightIconPress,
    noRightIcon,
    ...rest
  } = props;
  const { fetchData, loadMoreData, hasMore = false, onRefresh, refreshing = false, children, ...grid } = rest;
  const t = useTranslate();
  const close = useCloseScreen();
  const [isLeaving, setIsLeaving] = useState(false);
  const isDoneAnimating = useIsTransitionOver() && !isLeaving;
  const ownScroll = useSharedValue(0);
  const scroll = grid.scroll ?? ownScroll;
  const titleRoom = useSharedValue(TITLE_HEIGHT);
  const opacity = useSharedValue(0.5);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));

  const loadFirst = useEffectEvent(() => fetchData?.());
  useEffect(() => {
    if (!isDoneAnimating) return;
    opacity.value = withTiming(1, { duration: FADE_MS });
    const timer = setTimeout(loadFirst, FADE_MS);
    return () => clearTimeout(timer);
  }, [isDoneAnimating, opacity]);

  function goBack() {
    // A screen without its pictures slides out smoothly.
    setIsLeaving(true);
    close();
  }

  return (
    <View style={styles.page}>
      {isDoneAnimating ? (
        <Animated.View style={[styles.grid, fading]}>
          <ContentList
            onEndReachedThreshold={3}
            {...grid}
            scroll={scroll}
            listHeaderHeight={titleRoom}
            keyExtractor={keyExtractor}
            onEndReached={hasMore ? loadMoreData : undefined}
            refreshControl={
              <RefreshControl
                refreshing={refreshing}
                onRefresh={onRefresh}
                progressViewOffset={TITLE_HEIGHT}
              />
            }
            ListFooterComponent={<View style={styles.end}>{grid.ListFooterComponent}</View>}
          />
        </Animated.View>
      ) : (
        <View style={styles.placeholder}>
          <ListThumbnailPlaceholder count={Math.min(count, MOST_PLACEHOLDERS)} />
        </View>
      )}
      <View style={styles.bar}>
        {grid.selectMode ? (
          <HeaderButton
            icon="close"
            label={t('common.close')}
            testID="navBtnxclose"
            onPress={() => toggleSelectModePressed?.()}
            style={styles.button}
          />
        ) : (
          <HeaderButton
            icon="arrow-left-thick-small"
            label={t('common.goBack')}
            testID="navBtnarrow-left-thick"
            onPress={goBack}
            style={styles.button}
          />
        )}
        {!grid.selectMode && !noRightIcon && (
          <HeaderButton
            icon="more-solid"
            label={t('common.more')}
            testID="navBtnmore"
            onPress={() => rightIconPress?.()}
            style={styles.button}
          />
        )}
      </View>
      <CollapsibleTitle title={title} scroll={scroll}>
        {subtitle()}
      </CollapsibleTitle>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  grid: { flex: 1, marginTop: GRID_TOP },
  placeholder: { marginTop: GRID_TOP + TITLE_HEIGHT },
  end: { paddingBottom: 30 },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.white,
  },
  button: { padding: 12 },
});
