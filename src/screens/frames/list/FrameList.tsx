/*
 * Lists the ids that selectFrameListIds returns, under a header that stays in place. Only ids are
 * handed on, and each FrameItem reads its own data from the store, so a change to one entry need
 * not pass through the list.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { LegacyTText } from '@/components/text/LegacyTText';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { selectFrameListIds } from '@/state/selectors';
import { FrameItem } from './FrameItem';
import { HeaderContent } from './HeaderContent';

const EmptyFrameItem = () => (
  <View style={styles.empty}>
    <LumoraIcon name="frame" size={45} color="mistBlue03" />
    <LegacyTText tl="frames.noFrameAvailable" textStyle="title3" color="gray" />
  </View>
);

/** Everything that the Frames tab can show, to choose from. */
export function FrameList() {
  // The inset pads the content and not the list itself, so rows scroll beneath the bottom edge
  // while the last one can still be brought clear of it.
  const { bottom } = useSafeAreaInsets();
  // The header counts as child 0 of the scrolled content, which is why index 0 is the sticky one.
  return (
    <FlatList
      testID="framesList"
      data={useSelector(selectFrameListIds)}
      // A gift and a frame can have the same id.
      keyExtractor={(id, index) => `${index}-${id}`}
      renderItem={({ item }) => <FrameItem item={item} />}
      ListHeaderComponent={HeaderContent}
      stickyHeaderIndices={[0]}
      ListEmptyComponent={EmptyFrameItem}
      bounces={false}
      contentContainerStyle={{ paddingBottom: bottom }}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.white },
  empty: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 28 },
});
