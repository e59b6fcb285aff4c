import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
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
  const { top, bottom } = useSafeAreaInsets();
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
    <ModalLayer {...layer} containerKey={containerKey} shown={shown}>
      <Animated.View style={[styles.frame, { paddingTop: top, paddingBottom: bottom }, style]}>
        {children}
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ frame: { maxHeight: '100%', flexShrink: 1, pointerEvents: 'box-none' } });
