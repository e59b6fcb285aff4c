import { StyleSheet, View } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { type ColorName, color as palette } from '@/kit/theme/colorPalette';

/** A word on a coloured ground at the end of a person's row, such as "Owner". */
export function RowLabel({ tl, color }: { tl: TextKey; color: ColorName }) {
  return (
    <View style={[styles.label, { backgroundColor: palette[color] }]}>
      <LegacyTText tl={tl} textStyle="caption1" color="white" />
    </View>
  );
}

const styles = StyleSheet.create({ label: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 4 } });
