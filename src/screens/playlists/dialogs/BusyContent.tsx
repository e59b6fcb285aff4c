import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';

/** Takes the place of a dialog's question while its answer is carried out. */
export function BusyContent() {
  return (
    <View style={styles.busy}>
      <ActivityIndicator size="large" color={color.blue} />
      <NText tl="common.loading" />
    </View>
  );
}

const styles = StyleSheet.create({ busy: { alignItems: 'center', gap: 12, padding: 32 } });
