import { type ReactNode, useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ModalLayer } from './ModalLayer';

interface DialogContainerProps {
  label: string;
  onDismiss: () => void;
  dismissable?: boolean | undefined;
  /** Names what is shown at the moment; another name fades in. */
  containerKey?: string | undefined;
  children: ReactNode;
}

const rise = { duration: 180, easing: Easing.out(Easing.cubic) };

/** A card in the middle of the screen. */
export function DialogContainer({ containerKey, children, ...layer }: DialogContainerProps) {
  const shown = useSharedValue(0);
  const content = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(1, rise);
  }, [shown]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new content fades in
  useEffect(() => {
    content.value = 0;
    content.value = withTiming(1, rise);
  }, [containerKey]);

  const style = useAnimatedStyle(() => ({
    opacity: content.value,
    transform: [{ scale: 0.92 + 0.08 * shown.value }],
  }));
  return (
    <ModalLayer {...layer} shown={shown}>
      <Animated.View style={[{ maxHeight: '100%' }, style]}>{children}</Animated.View>
    </ModalLayer>
  );
}
