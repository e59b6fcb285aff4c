/*
 * Draws a circle's outline in SVG as a single dash, whose length shows the progress or, without
 * one, a fixed arc. In the second case an effect turns the view around the drawing through a
 * shared angle. The same distinction decides what screen readers get: a busy state or a value.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { TextService } from '@/kit/text/textService';

interface ProgressRingProps {
  size: number;
  thickness?: number;
  color: string;
  /** From 0 to 1; without one an arc turns. */
  progress?: number | undefined;
}

const turn = { duration: 800, easing: Easing.linear };
/**
 * The share of the circle that the turning arc covers.
 */
const ARC = 0.7;

export function ProgressRing({ size, thickness = 2, color, progress }: ProgressRingProps) {
  const isTurning = progress === undefined;
  const angle = useSharedValue(0);
  useEffect(() => {
    // Only a missing progress starts the animation; a progress of 0 is a known fraction and keeps
    // the ring still.
    if (!isTurning) return;
    angle.value = 0;
    // Each round starts again from 0 instead of running backwards, and 360 looks like 0, so the
    // turn is seamless. ReduceMotion.Never keeps the arc turning even when the system asks for
    // less motion.
    angle.value = withRepeat(withTiming(360, turn), -1, false, undefined, ReduceMotion.Never);
    // Stops the endless animation when a fraction arrives or the component goes away.
    return () => cancelAnimation(angle);
  }, [isTurning, angle]);

  // A stroke is centred on its path, so the radius gives up half the thickness and the line stays
  // inside the drawing: size 48 and thickness 2 give 23.
  const radius = (size - thickness) / 2;
  const length = 2 * Math.PI * radius;
  // With radius 23 the whole outline is about 144.5 long and the turning arc about 101.2. The gap
  // in the dash pattern is a full outline long, so a second dash cannot appear.
  const shown = Math.min(1, Math.max(0, progress ?? ARC)) * length;
  // The animated style is a hook called within the markup, so this element must be rendered on
  // every pass and cannot move behind a condition.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={TextService.texts.loading}
      aria-busy={isTurning}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={isTurning ? undefined : Math.round(progress * 100)}
      style={{ width: size, height: size }}
    >
      <Animated.View
        style={[styles.fill, useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }))]}
      >
        <Svg width={size} height={size}>
          {!isTurning && (
            <Circle
              cx={size / 2}
              cy={size / 2}
              r={radius}
              fill="none"
              stroke={color}
              strokeOpacity={0.2}
              strokeWidth={thickness}
            />
          )}
          {/* A round end would leave a dot where nothing is done yet. */}
          {shown > 0 && (
            <Circle
              cx={size / 2}
              cy={size / 2}
              r={radius}
              fill="none"
              stroke={color}
              strokeWidth={thickness}
              strokeLinecap="round"
              strokeDasharray={[shown, length]}
              transform={`rotate(-90 ${size / 2} ${size / 2})`}
            />
          )}
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
