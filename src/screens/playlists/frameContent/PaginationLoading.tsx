import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { Spinner } from '@/kit/display/Spinner';

/** The end of a list of which there is more to come. */
export function PaginationLoading() {
  const largeText = useLargeText();
  return (
    <View style={styles.column}>
      <Spinner />
      <LegacyTText tl="common.loading" textStyle={largeText ? 'callout' : 'caption2'} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { minHeight: 40, margin: 16, alignItems: 'center', justifyContent: 'space-between' },
});
