import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';

/** Marks its parent as selected; the colour is a value, not a palette name. */
export const SelectedMark = memo(function SelectedMark({ themeColor }: { themeColor?: string }) {
  return (
    <View style={[styles.mark, { backgroundColor: themeColor }]}>
      <NIcon name="check-thick" size={12} color={color.white} />
    </View>
  );
});

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: 8,
    right: 10,
    width: 21,
    height: 21,
    borderRadius: 10.5,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
