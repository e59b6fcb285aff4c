/*
 * Shows one pressable line of text with a chevron at its far end and hands the press to its
 * caller.
 */
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { fontSizes } from '@/kit/theme/fontSizes';

/** A row of a dark menu. */
export function MenuItem({ children, onClick }: { children: string; onClick: () => void }) {
  // TouchableHighlight takes a single child, so the text and the icon share one inner View, which
  // also sets them side by side.
  return (
    <TouchableHighlight
      accessibilityRole="menuitem"
      underlayColor={color.menuBlueHighlight}
      onPress={onClick}
      style={styles.row}
    >
      <View style={styles.item}>
        <Text style={styles.text}>{children}</Text>
        <LumoraIcon name="chevron-right" color="white" size={fontSizes.xlarge} />
      </View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 10, paddingHorizontal: 15 },
  item: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: fontSizes.large, color: color.white },
});
