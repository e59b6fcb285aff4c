import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/kit/screenFrame/useKeyboardHeight';

const sliding = { transitionProperty: 'height', transitionDuration: 250 } as object;

/** Stands beneath a bar of buttons, which keeps off the screen's edge itself, and lifts it above the keyboard. */
export function KeyboardSpace() {
  const { bottom } = useSafeAreaInsets();
  const height = Math.max(0, useKeyboardHeight() - bottom);
  return <Animated.View style={[sliding, { height }]} />;
}
