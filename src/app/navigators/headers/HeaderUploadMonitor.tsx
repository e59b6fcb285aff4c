import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { isBrowser } from '@/platform/os';
import { UploadingMonitorCounter } from '@/screens/upload/shared/UploadingMonitorCounter';

/** From where the toolkit puts a title to where the row begins. */
const TITLE_EDGE = isBrowser ? -16 : -30;
/** The room that the back button takes. */
const BACK = 32;

/** The counter stands in the middle, balanced by an unseen copy of the button, which gives way to long words. */
export function HeaderUploadMonitor({ route }: { route: { params?: object } }) {
  const { width } = useWindowDimensions();
  const { onPressCancelAll } = (route.params ?? {}) as { onPressCancelAll?: () => void };
  return (
    <View style={[styles.row, { width: width - 32 }]}>
      <NText tl="common.cancelAll" numberOfLines={1} style={styles.balance} aria-hidden />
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
  row: { left: TITLE_EDGE, flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  balance: { opacity: 0, minWidth: BACK, flexShrink: 1000, pointerEvents: 'none' },
  counter: { flexGrow: 1, flexShrink: 1, alignItems: 'center', paddingHorizontal: 8, pointerEvents: 'none' },
});
