/*
 * Draws a tinted, full-padded strip with a translated title; its heading role lets screen reader
 * users jump from one section to the next.
 */
import { StyleSheet } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

/** The band above a list of people. */
export function SectionTitle({ tl }: { tl: TextKey }) {
  return <LegacyTText tl={tl} role="heading" textStyle="subhead" color="mistBlue05" style={styles.band} />;
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: color.mistBlue01 },
});
