/*
 * Plays three bundled vector animations side by side in endless loops, so that they can be watched
 * without the actions that normally trigger them. One is shown large and two small, the last of
 * them on a dark rounded ground to make it stand out.
 */
import { StyleSheet, View } from 'react-native';
import done from '@/assets/animations/done.json';
import like from '@/assets/animations/like.json';
import unarchive from '@/assets/animations/unarchive.json';
import { VectorAnimation } from '@/kit/animation/VectorAnimation';
import { color } from '@/kit/theme/colorPalette';

export function AnimationSamples() {
  return (
    <View style={styles.row}>
      <VectorAnimation source={unarchive} loop style={styles.large} />
      <VectorAnimation source={done} loop style={styles.small} />
      <VectorAnimation source={like} loop style={[styles.small, styles.dark]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  large: { width: 200, height: 200 },
  small: { width: 64, height: 64 },
  dark: { backgroundColor: color.grey900, borderRadius: 12 },
});
