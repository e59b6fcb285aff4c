import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';

interface TabBarIconProps {
  name: GlyphName;
  focusedName?: GlyphName;
  /** Rendered in place of a glyph while the tab is open. */
  FocusedPicture?: ComponentType;
  size?: number;
  focused: boolean;
  hasBadge?: boolean;
}

/** A tab's glyph, filled while its tab is open, with a red dot while something new waits behind another one. */
export function TabBarIcon(props: TabBarIconProps) {
  const t = useTranslate();
  const { name, focusedName = name, FocusedPicture, focused, hasBadge = false } = props;
  const textSize = useLargeText() ? 26 : 24;
  const { size = textSize } = props;
  return (
    <View style={styles.icon}>
      {focused && FocusedPicture ? (
        <FocusedPicture />
      ) : (
        <NIcon
          name={focused ? focusedName : name}
          size={size}
          color={focused ? color.blue : color.mistBlue04}
        />
      )}
      {hasBadge && !focused && (
        <View role="img" aria-label={t('common.new')} style={styles.badge} testID="tabBadge" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { marginTop: 8 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: 'white',
    backgroundColor: color.red,
  },
});
