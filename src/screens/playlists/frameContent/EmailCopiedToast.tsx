import { type Ref, useImperativeHandle } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { LegacyTText } from '@/components/text/LegacyTText';
import i18n from '@/i18n/i18n';
import { color, transparentize } from '@/kit/theme/colorPalette';

export interface EmailCopiedToastHandle {
  show: () => void;
}

const SHOWN_MS = 1200;

/** Appears for a moment at the top of the view that it stands in. */
export function EmailCopiedToast({ ref }: { ref: Ref<EmailCopiedToastHandle> }) {
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  useImperativeHandle(ref, () => ({
    show() {
      const fadeOut = withTiming(0, { duration: 500, easing: Easing.inOut(Easing.ease) });
      opacity.value = withSequence(
        // With reduced motion the pause for reading would be skipped, too.
        ReduceMotion.Never,
        withTiming(1, { duration: 100 }),
        withDelay(SHOWN_MS, fadeOut),
      );
      AccessibilityInfo.announceForAccessibility(i18n.t('emailShield.emailCopied'));
    },
  }));
  return (
    <Animated.View aria-hidden style={[styles.toast, fading]}>
      <LegacyTText tl="emailShield.emailCopied" textStyle="subhead" color="white" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    alignSelf: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    backgroundColor: `${color.grey05}F0`,
    boxShadow: `0px 20px 20px ${transparentize(color.grayDark, 80)}`,
    pointerEvents: 'none',
  },
});
