import { useContext, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isRealIPhone } from '@/platform/os';

/** How far up the screen the keyboard reaches, from its lower edge; 0 without one. */
export function useKeyboardHeight(): number {
  const { bottom } = useContext(SafeAreaInsetsContext) ?? { bottom: 0 };
  const [height, setHeight] = useState(() => (Keyboard.isVisible() ? (Keyboard.metrics()?.height ?? 0) : 0));
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(isRealIPhone ? 'keyboardWillShow' : 'keyboardDidShow', ({ endCoordinates }) =>
        setHeight(endCoordinates.height),
      ),
      Keyboard.addListener(isRealIPhone ? 'keyboardWillHide' : 'keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  // Android does not count the system's bar beneath its keyboard.
  return height > 0 && !isRealIPhone ? height + bottom : height;
}
