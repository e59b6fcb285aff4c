import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { SectionLabel } from '@/kit/forms/SectionLabel';

export function SectionLabelBar({ tl }: { tl: TextKey }) {
  const t = useTranslate();
  return (
    <View style={styles.bar}>
      <SectionLabel text={t(tl)} mobileLegibilityDisabled={!useLargeText()} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { marginBottom: 12 } });
