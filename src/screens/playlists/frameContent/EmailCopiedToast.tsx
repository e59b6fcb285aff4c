/*
 * A short notice that an e-mail address was copied. The parent triggers it through the ref, which
 * goes to useCopiedFade; the style that comes back does the fading, so no state is kept here.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { LegacyTText } from '@/components/text/LegacyTText';
import { type CopiedToastHandle, useCopiedFade } from '@/components/useCopiedFade';
import { color, transparentize } from '@/kit/theme/colorPalette';

/** Appears for a moment at the top of the view that it stands in. */
export function EmailCopiedToast({ ref }: { ref: Ref<CopiedToastHandle> }) {
  const fading = useCopiedFade(ref, 'emailShield.emailCopied');
  return (
    <Animated.View aria-hidden style={[styles.toast, fading]}>
      <LegacyTText tl="emailShield.emailCopied" textStyle="subhead" color="white" />
    </Animated.View>
  );
}

/**
 * Absolute placement keeps the toast out of the layout, and pointerEvents none lets presses
 * through to what lies beneath.
 */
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
