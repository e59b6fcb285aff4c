/*
 * Shifts the header by the distance scrolled past `top`, held between 0 and `travel`, so that it
 * stays within its section.
 */
import { StyleSheet } from 'react-native';
import Animated, { clamp, useAnimatedStyle } from 'react-native-reanimated';
import type { StickyHeaderProps } from './stickyHeaderProps';

export function StickyHeader({ scroll, top, travel, children }: StickyHeaderProps) {
  const following = useAnimatedStyle(() => ({
    transform: [{ translateY: clamp(scroll.value - top, 0, travel) }],
  }));
  return <Animated.View style={[styles.above, following]}>{children}</Animated.View>;
}

/**
 * Lifts the header over the items that pass beneath it.
 */
const styles = StyleSheet.create({ above: { zIndex: 1 } });
