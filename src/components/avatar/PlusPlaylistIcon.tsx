/*
 * Draws a plus and a user glyph in a white, outlined pill, and hands its view props on to the
 * outer view.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { AppIcon } from '@/kit/icons/AppIcon';
import { color } from '@/kit/theme/colorPalette';

/** A pill that offers to add a member. */
export function PlusPlaylistIcon({ style, ...rest }: ViewProps) {
  // The caller's style comes last, so it can replace single values of the pill, such as its
  // margin.
  return (
    <View {...rest} style={[styles.pill, style]}>
      <AppIcon name="plus" size={16} color={color.teal700} />
      <AppIcon name="user" size={16} color={color.teal700} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 34,
    marginLeft: 3,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: color.mistBlue03,
    backgroundColor: color.white,
  },
});
