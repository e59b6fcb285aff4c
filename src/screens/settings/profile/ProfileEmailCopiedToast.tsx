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
import { NText } from '@/components/text/NText';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

export interface CopiedToastHandle {
  show: () => void;
}

/** The bubble above the address that was just copied. */
export function ProfileEmailCopiedToast({ ref }: { ref: Ref<CopiedToastHandle> }) {
  const opacity = useSharedValue(0);
  useImperativeHandle(ref, () => ({
    show() {
      opacity.value = withSequence(
        // With reduced motion the pause for reading would be skipped, too.
        ReduceMotion.Never,
        withTiming(1, { duration: 100 }),
        withDelay(1200, withTiming(0, { duration: 500, easing: Easing.inOut(Easing.ease) })),
      );
      AccessibilityInfo.announceForAccessibility(i18n.t('users.emailCopied'));
    },
  }));
  return (
    <Animated.View
      aria-hidden
      testID="emailCopied"
      style={[styles.bubble, useAnimatedStyle(() => ({ opacity: opacity.value }))]}
    >
      <NText tl="users.emailCopied" color="white" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: -80,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: color.grey700,
    backgroundColor: color.grey800,
    boxShadow: '0 2px 5px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
});
