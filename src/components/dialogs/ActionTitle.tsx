import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';

export const ActionTitle = memo(function ActionTitle({ tl }: { tl?: TextKey | undefined }) {
  return (
    <LegacyTText
      tl={tl}
      color="black"
      textStyle="headline"
      textAlign="center"
      accessibilityRole="header"
      style={styles.title}
    />
  );
});

const styles = StyleSheet.create({ title: { marginBottom: 12 } });
