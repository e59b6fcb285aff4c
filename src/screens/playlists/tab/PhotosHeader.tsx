/*
 * Draws the fixed top of the Photos tab: the title with two icon buttons, the row of filter chips,
 * the system message and a thin line at the bottom edge. The chips take the open filter from the
 * context and bring its chip to the middle whenever it changes, whether by a tap or by a swipe.
 * The line follows the shared scroll value that the open page writes, without rendering the header
 * again.
 */
import { useContext, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TipsIcon } from '@/assets/pictures/smallPictures';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { HeaderText } from '@/components/text/HeaderText';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { PlaylistFilterTag } from './PlaylistFilterTag';
import { LINE_SHOWN } from './PlaylistTagList';
import { PlaylistFilter, playlistFilters } from './playlistFilters';
import { SystemMessage } from './SystemMessage';

/** Sideways the two icons share the gap between them. */
const reach = { top: 20, right: 14, bottom: 20, left: 14 };

/**
 * Shows a chip for every entry of `playlistFilters`, also for a newcomer who has fewer pages; the
 * context's `setFilter` ignores a tap on a chip whose page is not there.
 */
function FilterChips() {
  const { filter } = useContext(PlaylistFilter);
  const list = useRef<FlatList>(null);
  // Runs after mounting and after each change of filter. The filter has to be a member of
  // `playlistFilters`, as `indexOf` would otherwise give -1, which `scrollToIndex` rejects.
  useEffect(() => {
    list.current?.scrollToIndex({
      index: playlistFilters.indexOf(filter),
      viewPosition: 0.5,
      animated: true,
    });
  }, [filter]);
  // Two chips are rendered at first and no `getItemLayout` is given, so the wanted chip may not be
  // measured yet. A `FlatList` throws in that case unless `onScrollToIndexFailed` is set; the
  // empty handler leaves the row where it is.
  return (
    <FlatList
      ref={list}
      role="tablist"
      data={playlistFilters}
      renderItem={({ item }) => <PlaylistFilterTag tag={item} />}
      keyExtractor={tag => tag}
      horizontal
      initialNumToRender={2}
      showsHorizontalScrollIndicator={false}
      onScrollToIndexFailed={() => {}}
      style={styles.chips}
      contentContainerStyle={styles.chipRow}
    />
  );
}

/** The title, the chips and the service's message; a line parts them from cards that have moved beneath. */
export function PhotosHeader({ scroll }: { scroll: SharedValue<number> }) {
  const t = useTranslate();
  const { returnTo } = useAppNavigation();
  // The pages keep the value between 0 and `LINE_SHOWN`, so the opacity stays between 0 and 1: a
  // page moved by 15 of 30 gives 0.5.
  const line = useAnimatedStyle(() => ({ opacity: scroll.value / LINE_SHOWN }));
  return (
    <View>
      <View style={styles.titleRow}>
        <View style={styles.title}>
          <HeaderText
            tl="playlists.playlists"
            typeScale="heading2NotoSans"
            accessibilityRole="header"
            numberOfLines={1}
          />
        </View>

        <GuardedButton
          testID="Offers"
          hitSlop={reach}
          aria-label={t('playlists.tag.offer')}
          onPress={() => returnTo('OfferTagList')}
          style={styles.offers}
        >
          <LumoraIcon name="discount" testID="Discount" size={26} color="grey700" />
        </GuardedButton>

        <GuardedButton
          testID="Tips"
          hitSlop={reach}
          aria-label={t('common.tips')}
          onPress={() => returnTo('Tips')}
        >
          <TipsIcon width={24} height={24} />
        </GuardedButton>
      </View>
      <FilterChips />
      <SystemMessage />
      <Animated.View style={[styles.line, line]} />
    </View>
  );
}

/**
 * The 28 between the icons is twice the sideways 14 of `reach`, so the touch areas meet without
 * overlapping; change them together. The line is positioned absolutely and takes no height from
 * the header.
 */
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingTop: 12 },
  title: { flex: 1 },
  offers: { marginRight: 28 },
  chips: { flexGrow: 0 },
  chipRow: { paddingLeft: 16, paddingRight: 6, paddingVertical: 12 },
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: color.grey300,
  },
});
