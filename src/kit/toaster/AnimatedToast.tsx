import { isValidElement, useEffect } from 'react';
import {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useLatest } from '@/kit/useLatest';
import { Toast, ToastText } from './Toast';
import type { QueuedToast } from './toasterQueue';

interface AnimatedToastProps extends Omit<QueuedToast, 'key'> {
  doneAnimation: () => void;
}

const fade = { duration: 500 };

/** A toast that fades in, stays and fades out; a new timestamp starts it again from where it stands. */
export function AnimatedToast(props: AnimatedToastProps) {
  const { time = 3000, doneAnimation, icon, text, action, timestamp, theme } = props;
  const card = useSharedValue(0);
  const content = useSharedValue(0);
  const latest = useLatest({ time, doneAnimation });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new toast of this key restarts the sequence
  useEffect(() => {
    const done = () => latest.current.doneAnimation();
    card.value = withSequence(
      // With reduced motion the pause for reading would be skipped, too.
      ReduceMotion.Never,

      withTiming(1, fade),
      withDelay(latest.current.time, withTiming(1)),
      withTiming(0, fade, finished => {
        if (finished) scheduleOnRN(done);
      }),
    );
  }, [timestamp]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text fades in afresh
  useEffect(() => {
    content.value = 0;
    content.value = withTiming(1, fade);
  }, [text]);

  return (
    <Toast
      theme={theme}
      style={{ maxWidth: '100%', marginBottom: 4 }}
      containerAnimStyle={useAnimatedStyle(() => ({ opacity: card.value }))}
      contentAnimStyle={useAnimatedStyle(() => ({ opacity: content.value }))}
    >
      {icon ? <LumoraIcon name={icon as GlyphName} testID="Toast" style={{ pointerEvents: 'none' }} /> : null}
      {text ? <ToastText text={text} /> : null}
      {isValidElement(action) ? action : null}
    </Toast>
  );
}
