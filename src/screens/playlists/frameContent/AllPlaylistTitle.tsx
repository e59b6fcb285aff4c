/*
 * Shows the title for a frame's combined playlists with the number of items in them. The sum is
 * computed inside the selector, so useSelector compares plain numbers and re-renders only when the
 * total changes.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { RootState } from '@/state/rootState';
import { selectFramePlaylistIds, selectPlaylistContentCount } from '@/state/selectors';
import { IconCount } from '../shared/IconCount';

/**
 * A frame without a list gives 0 and a playlist without a known count adds 0: counts of 12,
 * unknown and 5 make 17.
 */
const selectItemTotal = (state: RootState, frameId: number) =>
  (selectFramePlaylistIds(state)[frameId] ?? []).reduce(
    (sum, id) => sum + (selectPlaylistContentCount(state)[id] ?? 0),
    0,
  );

export function AllPlaylistTitle({ frameId }: { frameId: number }) {
  const total = useSelector((state: RootState) => selectItemTotal(state, frameId));
  return (
    <View testID="allPlaylistTitle">
      <NText tl="playlists.allPlaylists" typeScale="heading4" accessibilityRole="header" numberOfLines={1} />
      <IconCount
        iconName="photo-small"
        iconSize={24}
        count={total}
        color="textGrey"
        countStyle={styles.count}
      />
    </View>
  );
}

const styles = StyleSheet.create({ count: { fontSize: 16, lineHeight: 20 } });
