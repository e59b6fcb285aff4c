/*
 * Hides the starting camera behind a black disc and a spinner until the parent calls close through
 * the ref. The disc then shrinks to nothing, and only afterwards does the whole layer fade, so the
 * spinner is the last thing to go. The callback comes at the very end, after which the parent can
 * unmount the layer.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Spinner } from '@/kit/display/Spinner';
import { color } from '@/kit/theme/colorPalette';

export interface InitializerHandle {
  close(onClosed: () => void): void;
}

const DISC = 50;
const SHRINK_MS = 1000;
const FADE_MS = 200;

/** Covers the camera while it starts, and uncovers it from the edges inward. */
export function Initializer({ ref }: { ref: Ref<InitializerHandle> }) {
  // The disc is 50 across, so a scale of 50 makes it 2500 wide, larger than the area it hides.
  const scale = useSharedValue(50);
  const opacity = useSharedValue(1);
  useImperativeHandle(ref, () => ({
    close(onClosed) {
      scale.value = withTiming(0, { duration: SHRINK_MS });
      // Both animations start at once; the delay holds the fade back until the disc is gone, so
      // closing takes 1000 + 200 = 1200 ms.
      opacity.value = withDelay(
        SHRINK_MS,
        withTiming(0, { duration: FADE_MS }, isFinished => {
          // An interrupted fade reports false and leaves onClosed uncalled. The callback runs on
          // the UI thread, so the call has to be scheduled onto the React Native one.
          if (isFinished) scheduleOnRN(onClosed);
        }),
      );
    },
  }));
  const curtain = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const disc = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return (
    <Animated.View style={[styles.curtain, curtain]}>
      <Animated.View style={[styles.disc, disc]} />
      <Spinner color={color.white} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  curtain: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: color.black,
  },
});
