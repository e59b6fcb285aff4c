import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { NText } from '@/components/text/NText';
import { type CopiedToastHandle, useCopiedFade } from '@/components/useCopiedFade';
import { color } from '@/kit/theme/colorPalette';

/** The bubble above the address that was just copied. */
export function ProfileEmailCopiedToast({ ref }: { ref: Ref<CopiedToastHandle> }) {
  const fading = useCopiedFade(ref, 'users.emailCopied');
  return (
    <Animated.View aria-hidden testID="emailCopied" style={[styles.bubble, fading]}>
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
