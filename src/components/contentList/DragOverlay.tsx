import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { color } from '@/kit/theme/colorPalette';
import type { GridShape } from './gridRows';
import { DragContext } from './selectContext';
import type { useGridSwipe } from './useGridSwipe';
import { ViewState } from './viewState';

interface DragOverlayProps {
  swipe: Omit<ReturnType<typeof useGridSwipe>, 'gesture' | 'isHeld'>;
  shape: GridShape;
  scroll: SharedValue<number>;
  header: SharedValue<number>;
  /** The cell that is carried. */
  children: ReactNode;
}

const BAR = 4;

/** What lies over a grid while one of its cells is carried: the cell itself, and a bar where it would land. */
export function DragOverlay({ swipe, shape, scroll, header, children }: DragOverlayProps) {
  const { finger, from, over, isDown, lifting, landing } = swipe;
  const { columns, cellWidth, cellHeight } = shape;
  // The carried cell leaves its place in the grid empty, but is not empty itself.
  const [nobody] = useState(() => new ViewState<string | undefined>(undefined));
  const cellSize = { width: cellWidth, height: cellHeight };

  const placeOf = (index: number) => {
    'worklet';
    return {
      x: (index % columns) * cellWidth,
      y: Math.floor(index / columns) * cellHeight - scroll.value + header.value,
    };
  };
  const carried = useAnimatedStyle(() => {
    const hand = { x: finger.value.x - cellWidth / 2, y: finger.value.y - cellHeight / 2 };
    const rest = placeOf(isDown.value ? from.value : over.value);
    const away = isDown.value ? lifting.value : 1 - landing.value;
    return {
      opacity: isDown.value || landing.value < 1 ? 1 : 0,
      transform: [
        { translateX: rest.x + (hand.x - rest.x) * away },
        { translateY: rest.y + (hand.y - rest.y) * away },
      ],
    };
  });
  const landingPlace = useAnimatedStyle(() => {
    const { x, y } = placeOf(over.value);
    return {
      opacity: !isDown.value && landing.value < 1 ? 1 : 0,
      transform: [{ translateX: x }, { translateY: y }],
    };
  });
  const bar = useAnimatedStyle(() => {
    const { x, y } = placeOf(over.value);
    // Moved forward it lands behind the cell under the finger, moved back before it.
    const side = over.value > from.value ? cellWidth - BAR : 0;
    return { opacity: isDown.value ? 1 : 0, transform: [{ translateX: x + side }, { translateY: y }] };
  });
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.piece, styles.cover, cellSize, landingPlace]} />
      <Animated.View style={[styles.bar, { height: cellHeight }, bar]} />
      <Animated.View style={[styles.piece, cellSize, carried]}>
        <View style={styles.shadow} />
        <DragContext value={nobody}>{children}</DragContext>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, left: 0 },
  cover: { backgroundColor: color.white },
  shadow: { position: 'absolute', inset: '5%', boxShadow: '0px 5px 6.27px rgba(0, 0, 0, 0.34)' },
  bar: { position: 'absolute', top: 0, left: 0, width: BAR, backgroundColor: color.blue700 },
});
