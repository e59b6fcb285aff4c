import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useTabBottomParameter } from '@/components/useTabBottomParameter';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

interface PlusButtonProps {
  label: string;
  /** What it opened is on the screen: the plus has turned into a cross. */
  isOpen: boolean;
  onPress: () => void;
}

/** Floats in the lower right corner of a tab, above the strip that tells of an upload or a lost connection. */
export function PlusButton({ label, isOpen, onPress }: PlusButtonProps) {
  const { offsetStyle, enabledBottomNotification: isBusy } = useTabBottomParameter();
  const turn = useSharedValue(0);
  useEffect(() => {
    turn.value = withSpring(isOpen ? 1 : 0);
  }, [isOpen, turn]);
  const glyph = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value * 135}deg` }] }));
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID="plusButton"
      disabled={isBusy}
      onPress={onPress}
      style={({ pressed }) => [styles.button, offsetStyle, isBusy && styles.busy, pressed && styles.pressed]}
    >
      <Animated.View style={glyph}>
        <LumoraIcon name="plus-thick" size={24} color="white" />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.textBlue,
    boxShadow: '0 5px 5px rgba(0, 0, 0, 0.3)',
  },
  busy: { backgroundColor: color.grey02 },
  pressed: { opacity: 0.8 },
});
