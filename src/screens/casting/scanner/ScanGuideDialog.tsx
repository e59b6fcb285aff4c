/*
 * Explains scanning with a looping picture in a dialog, whose button reports back through onOk.
 * One shared value runs from 0 to 1 every 3.6 seconds, and both the phone's position and the mark
 * over the code are derived from it, so they cannot drift apart.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  FadeIn,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { CodeReadPicture, ScanningPhonePicture, TvCodePicture } from '@/assets/pictures/castPictures';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { DialogBox } from '@/components/dialogs/DialogBox';
import { color } from '@/kit/theme/colorPalette';

const START_MS = 1000;
const round = { duration: 3600, easing: Easing.linear };

/** A phone rises to the TV's code, reads it and sinks again. */
function ScanGuideAnimation() {
  const moment = useSharedValue(0);
  useEffect(() => {
    // The delay sits outside the repeat and so happens just once. Each round jumps from 1 back to
    // 0, which stays invisible because phone and mark have the same values at both ends.
    moment.value = withDelay(START_MS, withRepeat(withTiming(1, round), -1));
    return () => cancelAnimation(moment);
  }, [moment]);

  const phone = useAnimatedStyle(() => {
    // Distance from the code: 1 is fully away, 0 is on it, held from 0.3 to 0.8 of the round.
    const straight = interpolate(moment.value, [0, 0.3, 0.8, 1], [1, 0, 0, 1]);
    // Smooths the linear path so the phone starts and stops gently. At moment 0.15, straight and
    // away are both 0.5, giving a shift of 26 by 15 and a turn of 6 degrees.
    const away = straight * straight * (3 - 2 * straight);
    return {
      transform: [{ translateX: 52 * away }, { translateY: 30 * away }, { rotate: `${12 * away}deg` }],
    };
  });
  // The mark appears only once the phone rests on the code, about 1.5 to 1.7 seconds into the
  // round, and is gone by 0.82, just after the phone starts to leave at 0.8.
  const mark = useAnimatedStyle(() => ({
    opacity: interpolate(moment.value, [0, 0.42, 0.48, 0.76, 0.82, 1], [0, 0, 1, 1, 0, 0]),
  }));
  return (
    <View style={styles.animation}>
      <TvCodePicture />
      <Animated.View style={[StyleSheet.absoluteFill, phone]}>
        <ScanningPhonePicture />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, mark]}>
        <CodeReadPicture />
      </Animated.View>
    </View>
  );
}

export function ScanGuideDialog({ onOk }: { onOk: () => void }) {
  return (
    <View style={styles.area}>
      <Animated.View entering={FadeIn.duration(500)} style={styles.backdrop} />
      <DialogBox style={styles.box}>
        <ScanGuideAnimation />
        <ButtonCTA type="filled-rounded" tl="common.ok" onPress={onOk} />
      </DialogBox>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: color.black },
  box: { gap: 20, padding: 20 },
  animation: { alignSelf: 'center' },
});
