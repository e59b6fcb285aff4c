/*
 * Draws an icon inside an animated box and turns that box by a shared angle. An effect drives the
 * angle from 360 down to 0 over and over, and the animated style reads it, so the turning needs no
 * React render.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';

interface AnimatedIconProps {
  name: GlyphName;
  /** Of one turn, in milliseconds. */
  duration?: number;
  color?: ColorValueOrName | undefined;
  size?: number;
}

/** An icon that turns to the left without end. */
export function AnimatedIcon({ name, duration = 3000, color = 'black', size = 40 }: AnimatedIconProps) {
  const angle = useSharedValue(360);
  useEffect(() => {
    // A new duration runs the effect again; without this reset the next turn would start from
    // wherever the old one stopped.
    angle.value = 360;
    // The count of -1 repeats without end. Each round jumps from 0 back to 360, which looks the
    // same, so no seam shows; at 3000 ms the icon stands at 180 degrees after 1500.
    angle.value = withRepeat(withTiming(0, { duration, easing: Easing.linear }), -1);
    return () => cancelAnimation(angle);
  }, [angle, duration]);
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));
  return (
    <Animated.View style={[styles.box, { width: size, height: size }, turn]}>
      <LumoraIcon name={name} testID={name} size={size} color={color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ box: { marginRight: 2 } });
