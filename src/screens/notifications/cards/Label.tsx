/*
 * Draws a short text over a gradient, pinned to the left edge of its card. The tag is positioned
 * absolutely and takes no room in the layout, so the content beneath must leave space for it.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/components/gradients/Gradient';
import { NText } from '@/components/text/NText';

/** The tag at the left edge of a card. */
export function Label({ text = '' }: { text?: string }) {
  return (
    <View style={styles.tag}>
      <Gradient gradientColor="plus" />
      <NText text={text} typeScale="bodyxs" color="textDark" />
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 16,
    left: 0,
    zIndex: 1,
    maxWidth: '85%',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
  },
});
