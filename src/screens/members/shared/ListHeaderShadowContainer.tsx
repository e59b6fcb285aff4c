import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';

interface ListHeaderShadowContainerProps {
  /** How far the list beneath is scrolled; without it there is no shadow. */
  scroll?: SharedValue<number> | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const FULL_SHADOW_OFFSET = 30;

/** Stands above a list and casts a shadow on the rows that pass beneath it. */
export function ListHeaderShadowContainer({ scroll, style, children }: ListHeaderShadowContainerProps) {
  const shadow = useAnimatedStyle(
    () => ({
      opacity: Math.min(1, Math.max(0, (scroll?.value ?? 0) / FULL_SHADOW_OFFSET)),
    }),
    [scroll],
  );
  return (
    <Animated.View style={[styles.header, style]}>
      <Animated.View style={[styles.shadow, shadow]} />
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: color.white },
  shadow: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    boxShadow: `0 3px 3px ${isIOS ? color.mistBlue03 : 'rgba(0, 0, 0, 0.2)'}`,
  },
});
