import { StyleSheet, View } from 'react-native';
import { useLargeText, useTextsVersion } from '@/components/shownState';
import i18n, { type TextKey } from '@/i18n/i18n';
import { SectionLabel } from '@/kit/forms/SectionLabel';

export function SectionLabelBar({ tl }: { tl: TextKey }) {
  useTextsVersion();
  return (
    <View style={styles.bar}>
      <SectionLabel text={i18n.t(tl)} mobileLegibilityDisabled={!useLargeText()} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { marginBottom: 12 } });
