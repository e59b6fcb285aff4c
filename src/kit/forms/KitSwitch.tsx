import { useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { steadyNow } from '@/core/steadyNow';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { setTestID } from '@/kit/testIdentifier';
import { color } from '@/kit/theme/colorPalette';
import { useLatest } from '@/kit/useLatest';

export interface KitSwitchProps<Value = boolean> {
  value?: Value | undefined;
  /** The values that mean on and off; true and false unless told otherwise. */
  onValue?: Value | undefined;
  offValue?: Value | undefined;
  /** Hears of a press once the knob has arrived. */
  onValueChange?: ((value: Value) => void) | undefined;
  disabled?: boolean | undefined;
  withEye?: boolean | undefined;
  /** Drops a press that follows another one within this time. */
  debounce?: number | undefined;
  name?: string | undefined;
  accessibilityLabel?: string | undefined;
  testID?: string | undefined;
  style?: StyleProp<ViewStyle>;
}

const SLIDE = 300;
const KNOB = 30;

export function KitSwitch<Value = boolean>(props: KitSwitchProps<Value>) {
  const { value, disabled = false, withEye = false, debounce = 0, testID = '' } = props;
  const onValue = props.onValue ?? (true as Value);
  const offValue = props.offValue ?? (false as Value);
  const [held, setHeld] = useState(value);
  const latest = useLatest(props.onValueChange);
  useEffect(() => {
    if (value !== undefined) setHeld(value);
  }, [value]);

  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  function press() {
    const pause = steadyNow() - pressedAt.current;
    pressedAt.current = steadyNow();
    if (pause < debounce) return;
    const next = held === onValue ? offValue : onValue;
    setHeld(next);
    // By the clock and not by the animation: the change counts even if the screen goes before the knob arrives.
    setTimeout(() => latest.current?.(next), SLIDE);
  }

  const isOn = held === onValue;
  const width = withEye ? 61 : 51;
  return (
    <Pressable
      {...setTestID(`swt${testID}`)}
      accessibilityLabel={props.accessibilityLabel}
      role="switch"
      aria-checked={isOn}
      disabled={disabled}
      onPress={press}
      style={[styles.area, props.style]}
    >
      <View style={[styles.track, { width }]}>
        <View style={styles.outline} />
        {withEye && (
          <LumoraIcon name="eye-slash" testID="EyeSlash" size={18} color="grey02" style={styles.eyeOff} />
        )}
        <Animated.View style={[styles.fill, styles.sliding, { opacity: isOn ? 1 : 0 }]}>
          {withEye && <LumoraIcon name="eye" testID="Eye" size={18} color="white" style={styles.eyeOn} />}
        </Animated.View>
        <Animated.View
          style={[styles.knob, styles.sliding, { transform: [{ translateX: isOn ? width - KNOB : 0 }] }]}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 44, padding: 4, borderRadius: 22, justifyContent: 'center', alignSelf: 'flex-start' },
  track: { height: KNOB, borderRadius: 15.5, backgroundColor: color.white },
  // Borders, since Android draws no shadows before version 9, and a switch that is off is white on white.
  outline: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1.5,
    borderColor: color.mistBlue03,
    borderRadius: 15.5,
  },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 15.5, backgroundColor: color.blueGradientStart },
  sliding: { transitionProperty: ['opacity', 'transform'], transitionDuration: SLIDE } as object,
  eyeOff: { position: 'absolute', top: 6, right: 7 },
  eyeOn: { position: 'absolute', top: 6, left: 7 },
  knob: {
    width: 28,
    height: 28,
    margin: 1,
    borderRadius: 14,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.1)',
    backgroundColor: color.white,
    boxShadow: '0 3px 1px rgba(0, 0, 0, 0.1)',
  },
});
