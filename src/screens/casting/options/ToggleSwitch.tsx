/*
 * Draws an animated switch that keeps its own state. A press flips isOn at once, which serves
 * accessibility and the next press, while the shared value movement runs between 0 and 1 and
 * drives the handle's place, its colour and the fade between the two icons. The parent hears of
 * the new value after the movement; to impose another value it has to create the switch anew, for
 * instance with a different key.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

interface ToggleSwitchProps {
  /** Its spoken name. */
  label: string;
  /** Read once; from then on the switch keeps its own value. */
  initialValue?: boolean;
  disabled?: boolean | undefined;
  /** Called when the handle has come to rest. */
  onValueChange?: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

const WIDTH = 56;
const HANDLE = 28;
const MARGIN = 2;
/**
 * The track leaves 56 - 2 * 2 = 52 inside its padding, and a handle of 28 can travel the remaining
 * 24. The formula uses half the width in place of the handle, so it holds only while HANDLE is
 * half of WIDTH.
 */
const WAY = WIDTH / 2 - 2 * MARGIN;
const MOVE_MS = 300;

export function ToggleSwitch(props: ToggleSwitchProps) {
  const { label, initialValue = false, disabled = false, onValueChange, style } = props;
  const [isOn, setIsOn] = useState(initialValue);
  // 0 is off and 1 is on. Starting at the initial value puts the handle in its place without a
  // movement.
  const movement = useSharedValue(Number(initialValue));

  function flip() {
    const next = !isOn;
    setIsOn(next);
    // A press during the movement starts a new animation, and the interrupted one ends with
    // isFinished false and reports nothing. Two quick presses on a switch that is off thus give a
    // single call, with false. The callback runs on the UI thread, so the parent's function has to
    // be scheduled on the React Native thread.
    movement.value = withTiming(Number(next), { duration: MOVE_MS }, isFinished => {
      if (isFinished && onValueChange) scheduleOnRN(onValueChange, next);
    });
  }

  // The colours for 0 and 1; between them the handle takes a blend.
  const handleColors = [color.white, disabled ? color.grey400 : color.teal700];
  const handle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(movement.value, [0, 1], handleColors),
    transform: [{ translateX: movement.value * WAY }],
  }));
  // The two opacities add up to 1: with the movement at 0.25, the cross stands at 0.75 and the
  // check mark at 0.25.
  const cross = useAnimatedStyle(() => ({ opacity: 1 - movement.value }));
  const check = useAnimatedStyle(() => ({ opacity: movement.value }));
  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={isOn}
      disabled={disabled}
      hitSlop={25}
      pressRetentionOffset={0}
      onPress={flip}
      style={[styles.track, disabled && styles.disabled, style]}
    >
      <Animated.View style={[styles.handle, handle]}>
        <Animated.View style={[styles.glyph, cross]}>
          <LumoraIcon name="close-thick-small" size={16} color={disabled ? 'grey400' : 'neutralLight'} />
        </Animated.View>
        <Animated.View style={[styles.glyph, check]}>
          <LumoraIcon name="check" size={16} color="white" />
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: WIDTH, padding: MARGIN, borderRadius: WIDTH, backgroundColor: color.grey200 },
  disabled: { backgroundColor: color.grey100 },
  handle: { width: HANDLE, height: HANDLE, borderRadius: HANDLE / 2 },
  glyph: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
