import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

/** Takes the place of a dialog's question while its answer is carried out. */
export function BusyContent() {
  return (
    <View style={styles.busy}>
      <ActivityIndicator accessibilityLabel={i18n.t('common.loading')} size="large" color={color.blue} />
      <NText tl="common.loading" />
    </View>
  );
}

const styles = StyleSheet.create({ busy: { alignItems: 'center', gap: 12, padding: 32 } });
