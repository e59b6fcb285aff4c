import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { Spinner } from '@/kit/display/Spinner';

/** Takes the place of a dialog's question while its answer is carried out. */
export function BusyContent() {
  return (
    <View style={styles.busy}>
      <Spinner />
      <NText tl="common.loading" />
    </View>
  );
}

const styles = StyleSheet.create({ busy: { alignItems: 'center', gap: 12, padding: 32 } });
