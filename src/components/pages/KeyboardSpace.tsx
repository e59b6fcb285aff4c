import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const isIPhone = Platform.OS === 'ios';
const sliding = { transitionProperty: 'height', transitionDuration: 250 } as object;

/** Stands beneath a bar of buttons, which keeps off the screen's edge itself, and lifts it above the keyboard. */
export function KeyboardSpace() {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(isIPhone ? 'keyboardWillShow' : 'keyboardDidShow', ({ endCoordinates }) =>
        setHeight(endCoordinates.height),
      ),
      Keyboard.addListener(isIPhone ? 'keyboardWillHide' : 'keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  // Only an iPhone counts the screen's edge as part of the keyboard.
  return <Animated.View style={[sliding, { height: Math.max(0, isIPhone ? height - bottom : height) }]} />;
}
