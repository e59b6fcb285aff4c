import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Shimmer } from '@/components/image/Shimmer';
import { PageFooter } from '@/components/paging/PageFooter';
import { color } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';
import { feedRowStyles } from './feedRowStyles';

const colors = [color.mistBlue02, color.white, color.mistBlue02] as const;

/** The shape of the row that is still to come; after the last page only its room remains. */
export function ActivityListLoading({ onRetry }: { onRetry: () => void }) {
  const hasMore = useSelector((state: RootState) => !!state.activityFeed.lastKey);
  const hasFailed = useSelector((state: RootState) => !!state.activityFeed.meta.error);
  if (hasMore && hasFailed) return <PageFooter status="failed" onRetry={onRetry} />;
  const light = hasMore && <Shimmer colors={colors} />;
  return (
    <View aria-hidden testID={hasMore ? 'feedPlaceholder' : undefined} style={feedRowStyles.row}>
      <View style={feedRowStyles.avatar}>{light}</View>
      <View style={[feedRowStyles.sentence, styles.lines]}>
        <View style={[styles.bar, styles.long]}>{light}</View>
        <View style={[styles.bar, styles.short]}>{light}</View>
      </View>
      <View style={feedRowStyles.thumbnail} />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  bar: { height: 10, borderRadius: 5, overflow: 'hidden' },
  long: { width: '90%' },
  short: { width: '60%' },
});
