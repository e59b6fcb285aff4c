import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { UploadingMonitorCounter } from '@/components/upload/UploadingMonitorCounter';

/** The counter stands in the middle: an unseen copy of the button balances the row. */
export function HeaderUploadMonitor({ route }: { route: { params?: object } }) {
  const { width } = useWindowDimensions();
  const { onPressCancelAll } = (route.params ?? {}) as { onPressCancelAll?: () => void };
  return (
    <View style={[styles.row, { width: width - 32 }]}>
      <NText tl="common.cancelAll" style={styles.balance} aria-hidden />
      <View style={styles.counter}>
        <UploadingMonitorCounter />
      </View>
      <GuardedButton hitSlop={15} disabled={!onPressCancelAll} onPress={onPressCancelAll} testID="cancelAll">
        <NText tl="common.cancelAll" color="blue" />
      </GuardedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { left: -30, flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  balance: { opacity: 0, pointerEvents: 'none' },
  counter: { flex: 1, alignItems: 'center', pointerEvents: 'none' },
});
