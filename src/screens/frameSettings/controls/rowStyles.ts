/*
 * Styles shared by the setting controls, so that rows, titles and bars keep the same margins and
 * text size across the sections.
 */
import { StyleSheet } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

export const rowStyles = StyleSheet.create({
  row: { marginHorizontal: 16, marginBottom: 12 },
  title: { fontSize: 20, lineHeight: 27, color: color.black },
  bar: { minHeight: 44 },
  /** Around the controls that a switch reveals. */
  revealed: { marginBottom: 12, borderBottomWidth: 1, borderBottomColor: color.mistBlue03 },
});
