/*
 * Closes a paged list with a spinner while a page loads, or with a retry button once loading has
 * failed.
 */
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { Spinner } from '@/kit/display/Spinner';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

/** The end of a grid that comes in pages; it leaves room for a button over the list. */
export function PageFooter({
  status,
  onRetry,
}: {
  /**
   * `idle` shows neither, yet the footer is still rendered.
   */
  status: 'idle' | 'loading' | 'failed';
  onRetry: () => void;
}) {
  return (
    <View style={styles.footer}>
      {status === 'loading' && <Spinner color={color.mistBlue04} />}
      {status === 'failed' && (
        <GuardedButton onPress={onRetry} hitSlop={15} style={styles.retry}>
          <LumoraIcon name="refresh" testID="Refresh" size={21} color="grey700" />
          <NText tl="common.retry" color="grey700" />
        </GuardedButton>
      )}
    </View>
  );
}

/**
 * The fixed height is the same in all three states, so the list doesn't change its length when the
 * status does.
 */
const styles = StyleSheet.create({
  footer: { height: 200, paddingTop: 50, alignItems: 'center' },
  retry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
