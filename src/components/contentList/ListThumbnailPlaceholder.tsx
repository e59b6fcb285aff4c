import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { color } from '@/kit/theme/colorPalette';

const COLUMNS = 3;
const start = { x: 0, y: 0 };
const end = { x: 1, y: 0 };

const light = {
  flex: 1,
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationDuration: '1200ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/** Stands in for a grid of `count` photos, one screen high at most, until the photos are there. */
export function ListThumbnailPlaceholder({ count = 0 }: { count?: number }) {
  const { width, height } = useWindowDimensions();
  const cell = width / COLUMNS;
  const rows = Math.min(Math.ceil(count / COLUMNS), height / cell);
  return (
    <View style={[styles.area, { height: rows * cell }]}>
      <View style={styles.tilted}>
        <Animated.View style={light}>
          <LinearGradient
            colors={[color.mistBlue03, color.mistBlue02, color.mistBlue03]}
            locations={[0.3, 0.5, 0.7]}
            start={start}
            end={end}
            style={styles.fill}
          />
        </Animated.View>
      </View>
      {Array.from({ length: Math.ceil(rows) * COLUMNS }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the squares are all alike
          key={index}
          style={[
            styles.cell,
            { width: cell, height: cell },
            { left: (index % COLUMNS) * cell, top: Math.floor(index / COLUMNS) * cell },
            index >= count && styles.blank,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden', backgroundColor: color.mistBlue03 },
  tilted: {
    position: 'absolute',
    top: -200,
    bottom: -200,
    left: 0,
    right: 0,
    transform: [{ rotate: '10deg' }],
  },
  fill: { flex: 1 },
  cell: { position: 'absolute', borderWidth: 1, borderColor: color.white },
  blank: { backgroundColor: color.white },
});
