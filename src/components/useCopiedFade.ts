import { type Ref, useImperativeHandle } from 'react';
import {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import i18n, { type TextKey } from '@/i18n/i18n';
import { announce } from '@/kit/spoken/announce';

export interface CopiedToastHandle {
  show: () => void;
}

const SHOWN_MS = 1200;

/** The style of a bubble that appears for a moment at each `show`; its text is spoken as well. */
export function useCopiedFade(ref: Ref<CopiedToastHandle>, tl: TextKey) {
  const opacity = useSharedValue(0);
  useImperativeHandle(ref, () => ({
    show() {
      opacity.value = withSequence(
        // With reduced motion the pause for reading would be skipped, too.
        ReduceMotion.Never,
        withTiming(1, { duration: 100 }),
        withDelay(SHOWN_MS, withTiming(0, { duration: 500, easing: Easing.inOut(Easing.ease) })),
      );
      announce(i18n.t(tl));
    },
  }));
  return useAnimatedStyle(() => ({ opacity: opacity.value }));
}
