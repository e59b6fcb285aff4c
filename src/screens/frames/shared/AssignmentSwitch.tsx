/*
 * Draws an animated switch that moves at once on a press and reports the new value to its parent.
 * The position is kept locally and follows `value` whenever that changes, so a parent can take a
 * change back. By default the report waits for the length of the slide, and quick presses merge
 * into one; `isImmediate` reports each of them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useLatest } from '@/kit/useLatest';

export interface AssignmentSwitchProps {
  /** Where it stands; a later change moves it there, whatever was pressed meanwhile. */
  value?: boolean;
  withEye?: boolean;
  disabled?: boolean;
  /** Reports each press at once, not only where the thumb comes to rest. */
  isImmediate?: boolean;
  onValueChange?: ((value: boolean) => void) | undefined;
  label?: string | undefined;
  testID?: string | undefined;
  style?: StyleProp<ViewStyle>;
}

/**
 * Both the length of the animation and the delay of the report.
 */
const SLIDE_MS = 300;
/**
 * The thumb travels the difference between the two sizes, 60 - 30 = 30 points.
 */
const WIDTH = 60;
const THUMB = 30;

const blue = [color.blueGradientStart, color.blueGradientEnd] as const;
const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

/** Shows whether an album is seen on a frame: an open eye on blue, or a crossed one on white. */
export function AssignmentSwitch(props: AssignmentSwitchProps) {
  const { value = false, withEye = false, disabled = false, isImmediate = false } = props;
  const [isOn, setIsOn] = useState(value);
  // Read when the report is made, so a delayed one reaches the callback of the latest render and
  // not that of the press.
  const report = useLatest(props.onValueChange);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Runs when `value` changes, not on every render; otherwise a render during the delay would push
  // the thumb back before the parent has heard of the press.
  useEffect(() => setIsOn(value), [value]);

  function press() {
    const next = !isOn;
    setIsOn(next);
    // Only the last press within the delay is reported. On at 0 ms and off again at 200 ms gives a
    // single false at 500 ms, so a parent may receive the value it already has.
    clearTimeout(timer.current);
    if (isImmediate) report.current?.(next);
    // Not tied to the animation: a change counts even when its screen closes before the thumb arrives.
    else timer.current = setTimeout(() => report.current?.(next), SLIDE_MS);
  }

  // The thumb rests at the right edge when on and moves by 30 - 60 = -30 when off. It covers the
  // crossed eye in the first case and the open one in the second, so both icons can stay in place.
  // The blue fill fades and slides along, clipped by the track.
  return (
    <Pressable
      testID={props.testID}
      role="switch"
      aria-label={props.label}
      aria-checked={isOn}
      disabled={disabled}
      hitSlop={8}
      onPress={press}
      style={[styles.area, disabled && styles.disabled, props.style]}
    >
      <View style={styles.track}>
        <Animated.View
          style={[
            styles.fill,
            styles.sliding,
            { opacity: isOn ? 1 : 0, transform: [{ translateX: isOn ? 0 : -THUMB }] },
          ]}
        >
          <LinearGradient colors={blue} start={left} end={right} style={StyleSheet.absoluteFill} />
        </Animated.View>
        {withEye && (
          <View style={styles.eyes}>
            <LumoraIcon name="eye" size={18} color="white" />
            <LumoraIcon name="eye-slash" size={18} color="grey02" />
          </View>
        )}
      </View>
      <Animated.View
        style={[styles.thumb, styles.sliding, { transform: [{ translateX: isOn ? 0 : THUMB - WIDTH }] }]}
      />
    </Pressable>
  );
}

/**
 * The `right: 0` of the thumb is the on position that its transform starts from, and `sliding`
 * gives thumb and fill the same timing so that they move as one.
 */
const styles = StyleSheet.create({
  area: { width: WIDTH, height: THUMB, borderRadius: THUMB / 2 },
  disabled: { opacity: 0.5 },
  track: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: color.grey02,
    borderRadius: THUMB / 2,
    backgroundColor: color.white,
  },
  fill: StyleSheet.absoluteFill,
  sliding: { transitionProperty: ['opacity', 'transform'], transitionDuration: SLIDE_MS } as object,
  eyes: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  thumb: {
    position: 'absolute',
    right: 0,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.grey02,
    backgroundColor: color.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
});
