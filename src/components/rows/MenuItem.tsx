/*
 * Renders a pressable line of a menu, with its text at the start and an arrow at the end. The row
 * sets no background of its own, so its white text and arrow rely on the dark one of the menu
 * around it.
 */
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { Text } from '@/kit/text/Text';
import { color } from '@/kit/theme/colorPalette';
import { fontSizes } from '@/kit/theme/fontSizes';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';

/** A row of a dark menu. */
export function MenuItem({ children, onClick }: { children: string; onClick: () => void }) {
  // TouchableHighlight accepts exactly one child, so the text and the arrow share a View, which
  // also sets them apart.
  return (
    <TouchableHighlight
      accessibilityRole="menuitem"
      underlayColor={color.menuBlueHighlight}
      onPress={onClick}
      style={styles.li}
    >
      <View style={styles.item}>
        <Text style={styles.liText}>{children}</Text>
        <LumoraIcon name="ios-arrow-forward" color="white" size={fontSizes.xlarge} />
      </View>
    </TouchableHighlight>
  );
}

/** For menus that render rows of another kind beside these. */
const styles = StyleSheet.create({
  li: { paddingVertical: 10, paddingHorizontal: 15 },
  item: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  liText: { fontFamily: FONT_FAMILY_BODY, fontSize: fontSizes.large, color: color.white },
});
